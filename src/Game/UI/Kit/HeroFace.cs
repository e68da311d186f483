using Tarnwick.Art.Heroines;

namespace Tarnwick.Game.UI;

/// <summary>A heroine's face in a round frame; a gauge may run around it.</summary>
public sealed class HeroFace : Control, IFilled
{
    const float Thick = 7;

    readonly Sprite _face = new() { Fills = true };

    public HeroFace(float size, SKColor ring)
    {
        Width = Height = size;
        Keeps = true;
        Ring = ring;
        Add(new Node { Fills = true, Pad = new(Thick / 2), Content = [_face] });
    }

    /// <summary>Whose face; none shows an empty place.</summary>
    public int Index
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            _face.Picture = value < 0 ? "" : $"{value}_Sub";
            Refresh();
        }
    } = -1;

    public SKColor Ring { get; set => Show(ref field, value); }

    /// <summary>How far the ring runs around.</summary>
    public float Fill { get; set => Show(ref field, value); } = 1;

    protected override SKRect Painted => SKRect.Inflate(Bounds, 3, 3);

    protected override void Paint(SKCanvas canvas)
    {
        canvas.DrawCircle(Size.Width / 2, Size.Height / 2, Size.Width / 2 + 2, Pens.Fill(Style.PlumDeep));
        if (Index < 0) return;
        var team = TeamPalette.For(HeroineBook.All[Index].Team);
        canvas.DrawCircle(Size.Width / 2, Size.Height / 2, Size.Width / 2 - Thick / 2, Pens.Ramp(team.Gem.Lit(.55f), team.Main.Lit(.3f), 0, Size.Height));
    }

    protected override void DrawKids(SKCanvas canvas)
    {
        float radius = Size.Width / 2 - Thick / 2;
        var round = SKRect.Create(Thick / 2, Thick / 2, 2 * radius, 2 * radius);
        canvas.Save();
        using var inside = new SKRoundRect(round, radius);
        canvas.ClipRoundRect(inside, antialias: true);
        base.DrawKids(canvas);
        canvas.Restore();
        canvas.DrawOval(round, Pens.Stroke(Style.PlumDeep, Thick + 3));
        canvas.DrawArc(round, -90, 360 * Fill, false, Pens.Stroke(Ring, Thick));
    }
}
