namespace Tarnwick.Game.UI;

/// <summary>The hand that shows where to click, with a ring that spreads below it. Clicks go through it.</summary>
public sealed class PointerLayer : Node
{
    const float SecondsATap = 1.1f, Widest = 46;

    readonly Hand _hand = new() { Width = 74, Height = 84 };
    Node? _target;

    public PointerLayer()
    {
        Fills = true;
        Add(_hand);
    }

    protected override void OnFrame()
    {
        _target = TutorialManager.instance.bestOrderEndpoint?.Button ?? InTopWindow;
        _hand.Active = _target != null;
        if (_target is null) return;
        Scene.Settle();
        var at = Goal(_target);
        float lift = MathF.Abs(MathF.Sin((float)Scene.Clock.RealTime / SecondsATap * MathF.PI)) * 16;
        (_hand.X, _hand.Y) = (at.X - 16 + lift * .6f, at.Y - 8 + lift);
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (_target is null) return;
        var at = Goal(_target);
        float wave = (float)(Scene.Clock.RealTime / SecondsATap % 1);
        canvas.DrawCircle(at, Widest * wave, Pens.Stroke(Style.White.Faded(1 - wave), 7));
        canvas.DrawCircle(at, Widest * wave, Pens.Stroke(Style.Honey.Faded(1 - wave), 4));
    }

    static Node? InTopWindow => PopupManager.instance is { popupGoStack: [.., var top] } windows ? windows.Find(top)?.GuideTarget : null;

    static SKPoint Goal(Node target)
    {
        var box = target.BoundsOnCanvas;
        return new(box.MidX, box.MidY + box.Height * .12f);
    }

    /// <summary>A finger that points up and to the left.</summary>
    sealed class Hand : Control
    {
        const string Outline = "M14 8C18 4 24 5 27 10L38 30C40 27 45 26 48 29C51 27 56 28 58 31C62 30 66 32 67 37L72 52C75 62 70 72 60 77C49 82 38 80 31 72L12 54C8 50 12 43 18 45L26 49L11 17C9 14 11 10 14 8Z";

        protected override SKRect Painted => SKRect.Inflate(Bounds, 8, 8);

        protected override void Paint(SKCanvas canvas)
        {
            using var hand = SKPath.ParseSvgPathData(Outline);
            canvas.DrawPath(hand, Pens.Stroke(Style.PlumDeep, 8));
            canvas.DrawPath(hand, Pens.Ramp(Style.White, Style.PaperDeep, 8, 80));
            using var fingers = SKPath.ParseSvgPathData("M38 30L43 40M48 29L53 39M58 31L62 40");
            canvas.DrawPath(fingers, Pens.Stroke(Style.PaperLine, 3));
        }
    }
}
