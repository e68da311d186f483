using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Calendar;

/// <summary>The ink of a rubber stamp, a little askew as if set by hand: a paw for a gift, a star for the one after an ad.</summary>
sealed class Stamp : Node
{
    const float LandSeconds = .2f, From = 1.6f, Half = 46;

    const string Star = "M0,-24 L7,-8 L24,-7 L11,4 L15,21 L0,12 L-15,21 L-11,4 L-24,-7 L-7,-8Z";

    static readonly (float X, float Y)[] Toes = [(-19, -3), (-7, -14), (7, -14), (19, -3)];

    readonly SKColor _ink;
    readonly bool _isStar;

    /// <param name="seed">Tells how far it is turned.</param>
    public Stamp(int seed, float size, bool isStar = false)
    {
        (_ink, _isStar) = ((isStar ? Style.Violet : Style.Coral).WithAlpha(225), isStar);
        Width = Height = size;
        Rotation = seed * 37 % 34 - 17;
        Active = false;
        Add(new Painting(Paint, spill: 8) { Fills = true });
    }

    /// <summary>Comes down on the paper when it is new.</summary>
    public void Show(bool isThere)
    {
        bool lands = isThere && !Active && Parent!.IsLive;
        Active = isThere;
        if (!lands) return;
        Scale = From;
        this.ScaleTo(1, LandSeconds, Ease.OutCubic);
    }

    void Paint(Ink ink, SKSize size) => ink.At(size.Width / 2, size.Height / 2, 0, size.Width / 2 / Half, () =>
    {
        ink.Canvas.DrawCircle(0, 0, 42, Pens.Stroke(_ink, 4));
        ink.Dot(0, 0, 35, 35, _ink);
        if (_isStar) ink.Patch(Star, Style.White);
        else PaintPaw(ink);
    });

    static void PaintPaw(Ink ink)
    {
        ink.Dot(0, 9, 15, 12, Style.White);
        foreach (var (x, y) in Toes) ink.Dot(x, y, 5.4f, 7, Style.White);
    }
}
