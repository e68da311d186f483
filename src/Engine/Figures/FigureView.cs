namespace Tarnwick.Engine;

/// <summary>A living figure. It stands with its feet at the node's X, Y and plays its movements by name.</summary>
public sealed class FigureView : Node
{
    PartPose[] _poses = [];
    string[][] _names = [];
    Motion? _motion;
    float _time;
    Action? _ended;
    float _length;

    public Figure? Figure
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Prepare();
        }
    }

    /// <summary>Names the parts on the shelf of pictures; two figures with one key share their images.</summary>
    public required string Key { get; init; }

    public float Speed { get; set; } = 1;
    public string Playing { get; private set; } = "";

    /// <summary>Plays a movement until another one is asked for; the first pose shows at once.</summary>
    public void Play(string motion)
    {
        if (Playing == motion && _ended is null) return;
        Begin(motion);
        _ended = null;
    }

    /// <summary>Plays a movement for its time, then goes on with <paramref name="next"/>.</summary>
    public void PlayOnce(string motion, float seconds, string next = "idle")
    {
        Begin(motion);
        _length = seconds;
        _ended = () => Play(next);
    }

    /// <summary>Asks for images of a size that will soon be needed, and tells whether every part has one.</summary>
    public bool IsReadyFor(float density)
    {
        bool isReady = true;
        for (int i = 0; i < _names.Length; i++)
            if (_names[i].Length > 0)
                isReady &= Scene.Pictures.Get(_names[i][0], Figure!.Model.Parts[i].Variants[0], density) != null;
        return isReady;
    }

    protected internal override void OnFrame()
    {
        if (_motion is null) return;
        _time += (OnGameTime ? Scene.Clock.Delta : Scene.Clock.RealDelta) * Speed;
        if (_ended is { } ended && _time >= _length)
        {
            _ended = null;
            ended();
        }
        Parent?.Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (Figure is not { } figure) return;
        Array.Fill(_poses, PartPose.Rest);
        _motion?.Invoke(_time, _poses);
        for (int i = 0; i < _poses.Length; i++) DrawPart(canvas, figure.Model, i);
    }

    void DrawPart(SKCanvas canvas, FigureModel model, int index)
    {
        var part = model.Parts[index];
        int variant = _poses[index].Variant;
        if (variant < 0 || variant >= part.Variants.Length) return;
        var picture = part.Variants[variant];
        var image = Scene.Pictures.Get(_names[index][variant], picture, Density);
        if (image is null && variant > 0) image = Scene.Pictures.Get(_names[index][0], picture = part.Variants[0], Density);
        if (image is null) return;
        canvas.Save();
        canvas.Concat(FigurePlaces.Of(model, _poses, index));
        canvas.Translate(picture.Pivot.X, picture.Pivot.Y);
        Blit.Draw(canvas, image, Density, Alpha);
        canvas.Restore();
    }

    void Begin(string motion)
    {
        Playing = motion;
        _time = 0;
        _motion = Figure?.Motions.GetValueOrDefault(motion);
    }

    void Prepare()
    {
        int count = Figure?.Model.Parts.Count ?? 0;
        _poses = new PartPose[count];
        _names = [.. (Figure?.Model.Parts ?? []).Select(part => part.Variants.Select((_, i) => $"{Key}/{part.Name}/{i}").ToArray())];
        Begin(Playing == "" ? "idle" : Playing);
    }
}
