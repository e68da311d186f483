using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fight;

/// <summary>Light for a new level, and for a stage that has just opened.</summary>
sealed class Celebrations : Node
{
    const float LevelDown = 300, StageAcross = 810, StageDown = 128, SecondsOfWords = 1.4f;

    readonly FilmShelf _films;
    readonly Label _words = new(Style.DisplayLight, Align.Center) { Term = "Fight/LevelUp", Width = 700, Height = 80, Active = false };
    int _levels = -1, _stages = -1;
    double _levelAt = double.NegativeInfinity, _stageAt = double.NegativeInfinity;

    public Celebrations(FilmShelf films)
    {
        _films = films;
        Fills = true;
        Add(_words);
    }

    /// <summary>The middle of what windows leave free.</summary>
    public float Middle { get; set; }

    public void Follow(double now)
    {
        var hub = GameManager.instance;
        if (Grew(ref _levels, hub.LevelEffects)) _levelAt = now;
        if (Grew(ref _stages, hub.StagesOpened)) _stageAt = now;
        float age = (float)(now - _levelAt);
        _words.Active = age < SecondsOfWords;
        if (!_words.Active) return;
        (_words.X, _words.Y) = (Middle - _words.Width / 2, LevelDown - _words.Height / 2);
        _words.Scale = Ease.OutBack(Math.Min(age / .25f, 1));
        _words.Alpha = Math.Min(1, (SecondsOfWords - age) / .3f);
    }

    protected override void Draw(SKCanvas canvas)
    {
        using var stamps = new Stamps(canvas);
        Draw(stamps, "Prefabs/UI/Levelup_EF", _levelAt, Middle, LevelDown);
        Draw(stamps, "Prefabs/Stage_Up_Effect", _stageAt, StageAcross, StageDown);
    }

    void Draw(in Stamps stamps, string name, double since, float x, float y)
    {
        float age = (float)(Scene.Clock.RealTime - since);
        if (_films.GetLight(name) is { } light && age < light.Seconds) stamps.Put(light.At(age, stamps.Density), x, y);
    }

    /// <summary>What was there before anybody looked is no news.</summary>
    static bool Grew(ref int known, int now)
    {
        bool grew = known >= 0 && now > known;
        known = now;
        return grew;
    }
}
