namespace Tarnwick.Game.UI;

/// <summary>A hand whose finger points up and to the left, or down and to the right.</summary>
sealed class PointingHand : Control
{
    const string Outline = "M14 8C18 4 24 5 27 10L38 30C40 27 45 26 48 29C51 27 56 28 58 31C62 30 66 32 67 37L72 52C75 62 70 72 60 77C49 82 38 80 31 72L12 54C8 50 12 43 18 45L26 49L11 17C9 14 11 10 14 8Z";

    public bool PointsDown { get; set => Show(ref field, value); }

    protected override SKRect Painted => SKRect.Inflate(Bounds, 8, 8);

    protected override void Paint(SKCanvas canvas)
    {
        if (PointsDown) canvas.RotateDegrees(180, Bounds.MidX, Bounds.MidY);
        using var hand = SKPath.ParseSvgPathData(Outline);
        canvas.DrawPath(hand, Pens.Stroke(Style.PlumDeep, 8));
        canvas.DrawPath(hand, PointsDown ? Pens.Ramp(Style.PaperDeep, Style.White, 8, 80) : Pens.Ramp(Style.White, Style.PaperDeep, 8, 80));
        using var fingers = SKPath.ParseSvgPathData("M38 30L43 40M48 29L53 39M58 31L62 40");
        canvas.DrawPath(fingers, Pens.Stroke(Style.PaperLine, 3));
    }
}
