namespace Tarnwick.Game.UI;

/// <summary>Answers every touch with a short light and a sound, and gives the controls their voice.</summary>
public sealed class TouchTraces : Node
{
    /// <summary>What controls call their sounds.</summary>
    static readonly Dictionary<string, string> Sounds = new() { ["click"] = "Sounds/SFX/ButtonClick", ["tab"] = "Sounds/SFX/ChangeTab" };

    readonly FilmReel _light = new("Prefabs/HitEffects/TouchEffect");
    UserInput? _input;

    public TouchTraces()
    {
        Fills = true;
        Order = int.MaxValue;
    }

    protected override void OnWake()
    {
        _input = Scene.Input;
        _input.Touched += Answer;
        Scene.Sounded += Play;
    }

    protected override void OnDestroyed()
    {
        if (_input != null) _input.Touched -= Answer;
        RunningGame.Current.Get<Scene>().Sounded -= Play;
    }

    void Answer(SKPoint at)
    {
        SoundManager.instance.Play("Sounds/SFX/Click (10)", isFishing: true);
        Add(new FilmView(_light) { X = at.X, Y = at.Y });
    }

    static void Play(string sound) => SoundManager.instance.Play(Sounds.GetValueOrDefault(sound, sound), isFishing: true);
}
