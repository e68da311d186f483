using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>A stat that decides: both values as bars that grow away from its name.</summary>
sealed class VersusBar : Node
{
    const float NameWidth = 172, Gap = 3;

    readonly Panel _oldBar = new(Surface.None), _newBar = new(Surface.None);
    readonly Label _name = new(Style.BodyText, Align.Center), _old = new(Style.HeadingText, Align.End) { Name = "worn", Plain = true };
    readonly Label _new = new(Style.HeadingText, Align.End) { Name = "new", Plain = true };
    readonly IconView _arrow = new("", 34);
    float _oldShare, _newShare;

    public VersusBar()
    {
        Height = 48;
        Content = [_oldBar, _newBar, _name, _old, _new, _arrow];
    }

    public void Show(ForgeLine? old, ForgeLine fresh)
    {
        float before = old?.Value ?? 0, most = Math.Max(before, fresh.Value);
        int way = fresh.Value.CompareTo(before);
        (_oldShare, _newShare) = most > 0 ? (before / most, fresh.Value / most) : (0, 0);
        _name.Text = Scene.Terms[fresh.Name];
        _old.Text = old?.Text ?? "";
        _new.Text = fresh.Text;
        _new.Style = way > 0 ? Style.HeadingText with { Color = Style.TextGain } : way < 0 ? Style.HeadingText with { Color = Style.TextLoss } : Style.HeadingText;
        _arrow.Active = way != 0;
        _arrow.Picture = IconPictures.Name(way > 0 ? Icon.Better : Icon.Worse);
        _oldBar.Surface = Style.Well with { Radius = 12 };
        var color = way > 0 ? Style.Mint : way < 0 ? Style.Coral : Style.Idle;
        _newBar.Surface = new(color.Lit(.78f), color.Lit(.6f), 12);
        Relayout();
    }

    protected override void LayOut(SKRect room)
    {
        if (_old.Text == "")
        {
            LayOutAlone(room);
            return;
        }
        // the arrow and the number have to fit on the shortest bar
        const float arrow = 40, shortest = .34f;
        float reach = (room.Width - NameWidth) / 2 - Gap, top = 3, height = room.Height - 6, right = room.MidX + NameWidth / 2;
        float old = reach * Math.Max(shortest, _oldShare), fresh = reach * Math.Max(shortest, _newShare);
        _oldBar.Arrange(room.MidX - NameWidth / 2 - old, top, old, height);
        _newBar.Arrange(right, top, fresh, height);
        _name.Arrange(room.MidX - NameWidth / 2 + 4, top, NameWidth - 8, height);
        _old.Arrange(Gap, top, reach - 8, height);
        _arrow.Arrange(room.Right - arrow, room.MidY - 17, 34, 34);
        _new.Arrange(right + 8, top, reach - 8 - (_arrow.Active ? arrow : 8), height);
    }

    /// <summary>Nothing is worn there: the name stands before the bar.</summary>
    void LayOutAlone(SKRect room)
    {
        const float edge = 14, arrow = 40;
        float left = edge + NameWidth + 20, height = room.Height - 6;
        _name.Arrange(edge, 3, NameWidth, height);
        _oldBar.Arrange(0, 0, 0, 0);
        _newBar.Arrange(left, 3, room.Width - left - Gap, height);
        _new.Arrange(left, 3, room.Width - left - arrow - 4, height);
        _arrow.Arrange(room.Right - arrow, room.MidY - 17, 34, 34);
    }
}
