using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Mail;

/// <summary>A stamp with its postmark. It shows what the letter brings, and how much of it.</summary>
sealed class PostageStamp : Node
{
    const float Hole = 4.6f, Step = 13.2f, Edge = 9, IconSize = 62, LargeSize = 82;

    readonly Painting _paper;
    readonly Sprite _picture = new() { Pin = new(.5f, .5f, 0, -7) };
    readonly Label _count = new(Style.BodyLight, Align.Center) { Name = "count", Plain = true, Pin = new(.5f, 1, 0, -6) };
    SKColor _color;

    public PostageStamp()
    {
        Width = 108;
        Height = 92;
        _paper = Add(new Painting(Paint, 6) { Fills = true });
        Add(_picture);
        Add(_count);
    }

    public void Show(LetterLook look)
    {
        _picture.Picture = look.Picture;
        _picture.Width = _picture.Height = IconPictures.Has(look.Picture) ? IconSize : LargeSize;
        _count.Text = look.Count;
        if (_color == look.Ground) return;
        _color = look.Ground;
        _paper.PaintAnew();
    }

    void Paint(Ink ink, SKSize size)
    {
        var box = SKRect.Create(size);
        using var edge = Perforated(box);
        ink.Canvas.Save();
        ink.Canvas.Translate(0, 3);
        ink.Canvas.DrawPath(edge, Pens.Blur(Colors.Ink.WithAlpha(70), 2.5f));
        ink.Canvas.Restore();
        ink.Canvas.DrawPath(edge, Pens.Fill(Style.White));
        ink.Canvas.DrawPath(edge, Pens.Stroke(Style.PaperLine, 1.6f));
        box.Inflate(-Edge, -Edge);
        ink.Canvas.DrawRoundRect(box, 5, 5, Pens.Ramp(_color.Lit(.74f), _color.Lit(.42f), box.Top, box.Bottom));
        ink.Canvas.DrawRoundRect(box, 5, 5, Pens.Stroke(_color.Lit(.1f), 2));
        Postmark(ink, edge, size.Width);
    }

    static SKPath Perforated(SKRect box)
    {
        var whole = new SKPathBuilder();
        whole.AddRect(box);
        using var sheet = whole.Detach();
        var holes = new SKPathBuilder();
        for (float x = box.Left + Step * .1f; x <= box.Right + 1; x += Step)
            foreach (float y in new[] { box.Top, box.Bottom }) holes.AddCircle(x, y, Hole);
        for (float y = box.Top + Step / 2; y <= box.Bottom; y += Step)
            foreach (float x in new[] { box.Left, box.Right }) holes.AddCircle(x, y, Hole);
        using var punched = holes.Detach();
        return sheet.Op(punched, SKPathOp.Difference);
    }

    static void Postmark(Ink ink, SKPath edge, float right)
    {
        var color = Style.Plum.WithAlpha(90);
        ink.Canvas.Save();
        ink.Canvas.ClipPath(edge, antialias: true);
        ink.At(right - 12, 12, 0, 1, () =>
        {
            ink.Canvas.DrawCircle(0, 0, 22, Pens.Stroke(color, 2.4f));
            ink.Canvas.DrawCircle(0, 0, 15, Pens.Stroke(color, 1.6f));
            ink.Stroke("M-22,-6 q-6,-5 -12,0 q-6,5 -12,0 q-6,-5 -12,0 M-22,1 q-6,-5 -12,0 q-6,5 -12,0 q-6,-5 -12,0 M-22,8 q-6,-5 -12,0 q-6,5 -12,0 q-6,-5 -12,0", color, 2);
        });
        ink.Canvas.Restore();
    }
}
