/*
 * Paints the bar with the points written below its zones, and puts the running mark over it on
 * every frame. Play hands over the round, whose Mark and Rests are read while drawing; before that
 * the bar shows without a mark. PaintMiddle draws a cut-out of the same bar for the hints.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Smithy;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>The bar with its zones and the mark that runs along it.</summary>
sealed class HammerBar : Node
{
    public const float Length = 1120, Thickness = 56;

    static readonly StillPicture Mark = new("smithy/mark", SmithyBar.Mark);

    /// <summary>While it rests.</summary>
    static readonly SKColor Grey = Colors.Hex(0x9C8CA8);

    HammerRound? _round;

    public HammerBar()
    {
        (Width, Height) = (Length, Thickness);
        Content =
        [
            new Painting(PaintBar, 14) { Fills = true },
            Worth("100", Style.TitleLight with { Color = Colors.Hex(0xC8FFDC) }, 0),
            Worth("10", Style.HeadingLight with { Color = Colors.Hex(0xFFE2A0) }, -1),
            Worth("10", Style.HeadingLight with { Color = Colors.Hex(0xFFE2A0) }, 1),
        ];
    }

    public void Play(HammerRound round) => _round = round;

    public void Prepare()
    {
        // DrawOver asks for the mark both in its own colours and in Grey, so both are made ready.
        Mark.On(Scene.Pictures, Density);
        Mark.On(Scene.Pictures, Density, Grey);
    }

    /// <summary>The middle of the bar with the mark on it, around 0, 0.</summary>
    public static void PaintMiddle(Ink ink)
    {
        const float Seen = 240;
        ink.Canvas.Save();
        // Clipped before the shift, so the window is centred on 0, 0. Its 120 to each side take in
        // the whole perfect zone (67) and part of the good one (190).
        ink.Canvas.ClipRect(new(-Seen / 2, -80, Seen / 2, 80));
        ink.Canvas.Translate(-Length / 2, -Thickness / 2);
        PaintBar(ink, new(Length, Thickness));
        ink.Canvas.Restore();
        // Painted after Restore, so it is neither cut nor shifted.
        SmithyBar.Mark.Paint(ink.Canvas);
    }

    protected override void OnFrame() => Repaint();

    protected override void DrawOver(SKCanvas canvas)
    {
        if (_round is null) return;
        using var stamps = new Stamps(canvas);
        // Mark is a share of the bar: .5 lands at 560.
        stamps.Put(Mark.On(Scene.Pictures, Density, _round.Rests ? Grey : default), _round.Mark * Length, Thickness / 2);
    }

    static Label Worth(string points, TextStyle style, int side)
    {
        // The middle of the good zone on one side: (.06 + .17) / 2 * 1120 is about 129 from the
        // centre.
        const float BesidePerfect = (HammerRound.PerfectHalf + HammerRound.GoodHalf) / 2 * Length;
        return new Label(points, style, Align.Center) { Plain = true, Width = 100, Pin = new(.5f, 0, side * BesidePerfect, Thickness + 12) };
    }

    static void PaintBar(Ink ink, SKSize size) => SmithyBar.Paint(ink, size, HammerRound.PerfectHalf, HammerRound.GoodHalf);
}
