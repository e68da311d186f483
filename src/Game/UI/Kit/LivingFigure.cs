namespace Tarnwick.Game.UI;

/// <summary>
/// A living figure of any size; its feet stand where it is placed or pinned. Another one, or another size, takes over when
/// its images are there, so that the place is never empty.
/// </summary>
public sealed class LivingFigure : Node
{
    readonly Shade _shade = new() { X = -74, Y = -9, Width = 148, Height = 26, Active = false };
    FigureView? _coming;
    float _imagesFor = 1;

    public LivingFigure(string who = "", float zoom = 1)
    {
        Width = Height = 0;
        Add(_shade);
        Who = who;
        Zoom = zoom;
    }

    /// <summary>The figure's name.</summary>
    public string Who
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            _coming?.Destroy();
            _coming = value == "" ? null : Add(new FigureView { Key = value, Figure = GamePictures.Figure(value), Active = false });
        }
    } = "";

    /// <summary>Units of its parent for one of the figure; 0 waits for another one.</summary>
    public float Zoom { get; set; }

    /// <summary>The movement that it goes on with.</summary>
    public string Deed
    {
        get;
        set
        {
            field = value;
            Shown?.Play(value);
        }
    } = "idle";

    public bool CastsShadow { set => _shade.Active = value; }

    /// <summary>Looks the other way.</summary>
    public bool Mirrored { get; init; }

    public FigureView? Shown { get; private set; }

    public override float Density => base.Density * _imagesFor;

    protected override void OnFrame()
    {
        if (Zoom == 0) return;
        float density = base.Density * Zoom;
        if (_coming != null && _coming.IsReadyFor(density))
        {
            Shown?.Destroy();
            (Shown, _coming) = (_coming, null);
            Shown.Active = true;
            Shown.Play(Deed);
        }
        if (_imagesFor == Zoom && ScaleY == Zoom || Shown != null && !Shown.IsReadyFor(density)) return;
        ScaleY = _imagesFor = Zoom;
        ScaleX = Mirrored ? -Zoom : Zoom;
    }

    sealed class Shade : Control
    {
        protected override void Paint(SKCanvas canvas) => canvas.DrawOval(Bounds, Pens.Fill(Colors.Ink.WithAlpha(80)));
    }
}
