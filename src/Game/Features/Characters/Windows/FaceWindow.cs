using Tarnwick.Art.Heroines;

namespace Tarnwick.Game.Features.Characters;

/// <summary>A heroine's face close by, as wide as its frame, before the colours of her team.</summary>
sealed class FaceWindow : Control
{
    const float Radius = 13, Closer = 1.06f, Lift = .2f;

    readonly Sprite _face = new();

    public FaceWindow() => Add(_face);

    public int Index
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            _face.Picture = $"{value}_Sub";
            Refresh();
        }
    } = -1;

    protected override void LayOut(SKRect room)
    {
        float side = Math.Min(room.Width, room.Height * 1.5f) * Closer;
        _face.Arrange(room.MidX - side / 2, room.Height - side * (1 - Lift * .5f), side, side);
    }

    protected override void Paint(SKCanvas canvas)
    {
        if (Index < 0) return;
        var team = TeamPalette.For(HeroineBook.All[Index].Team);
        canvas.DrawRoundRect(Bounds, Radius, Radius, Pens.Ramp(team.Main.Lit(.55f), team.Gem.Lit(.55f), 0, Size.Height));
    }

    protected override void DrawKids(SKCanvas canvas)
    {
        canvas.Save();
        using var inside = new SKRoundRect(Bounds, Radius);
        canvas.ClipRoundRect(inside, antialias: true);
        base.DrawKids(canvas);
        canvas.Restore();
    }
}
