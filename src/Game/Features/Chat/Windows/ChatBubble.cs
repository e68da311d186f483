using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Chat;

/// <summary>Words in the colour of the speaker's place; the tail leads to her face.</summary>
sealed class ChatBubble : Control
{
    const float MostWidth = 470, Radius = 18;

    readonly Label _words;
    readonly SKColor _color;
    readonly bool _isOwn, _isTop;

    public ChatBubble(ChatLine line)
    {
        (_color, _isOwn, _isTop) = (line.Rank.Color, line.IsOwn, line.Rank.IsTop);
        Pad = new(16, 9);
        Pivot = new(_isOwn ? 1 : 0, 0);
        _words = Add(new Label(line.Words, Style.BodyText) { Plain = true, Wraps = true, Name = "words" });
    }

    /// <summary>The pointer is on the line, which can be clicked.</summary>
    public bool IsBright { get; set => Show(ref field, value); }

    protected override SKRect Painted => SKRect.Inflate(Bounds, 24, 12);

    protected override SKSize MeasureContent(SKSize room) => _words.Measure(new(Math.Min(room.Width, MostWidth), room.Height));

    protected override void LayOut(SKRect room) => _words.Arrange(room.Left, room.Top, room.Width, room.Height);

    protected override void Paint(SKCanvas canvas)
    {
        using var outline = Outline();
        float white = _isOwn ? .82f : IsBright ? .97f : .94f;
        canvas.DrawPath(outline, Pens.Stroke(Colors.Mix(_color, Style.White, _isTop ? 0 : .5f), _isTop ? 6 : 4));
        canvas.DrawPath(outline, Pens.Ramp(Colors.Mix(_color, Style.White, white + .03f), Colors.Mix(_color, Style.White, white - .03f), 0, Size.Height));
    }

    SKPath Outline()
    {
        var box = new SKPathBuilder();
        box.AddRoundRect(new SKRoundRect(Bounds, Radius));
        using var body = box.Detach();
        using var tail = SKPath.ParseSvgPathData("M22,8 Q0,8 -14,2 Q-8,20 6,30Z");
        if (_isOwn) tail.Transform(new(-1, 0, Size.Width, 0, 1, 0, 0, 0, 1));
        return body.Op(tail, SKPathOp.Union);
    }
}
