namespace Tarnwick.Engine;

/// <summary>Shows the tip of what the mouse rests on, beside it and inside the window.</summary>
public sealed class TipLayer : Node
{
    const float Delay = .45f, Gap = 8, Margin = 12;

    Node? _explained;
    float _rested;

    public TipLayer()
    {
        Fills = true;
        Order = int.MaxValue - 1;
    }

    protected internal override void OnFrame()
    {
        var now = Scene.Input.IsPressed ? null : WithTip(Scene.Input.Hovered);
        if (now != null && IsCovered) now = null;
        if (now != _explained)
        {
            DestroyKids();
            _explained = now;
            _rested = 0;
        }
        if (_explained is null || Kids.Count > 0) return;
        _rested += Scene.Clock.RealDelta;
        if (_rested >= Delay) Explain(_explained);
    }

    /// <summary>Something has opened below a mouse that rests.</summary>
    bool IsCovered => Scene.Input.HitTest(Scene.Input.Pointer) != Scene.Input.Hovered;

    protected override void OnHidden() => DestroyKids();

    void Explain(Node node)
    {
        var tip = Add(node.Tip!());
        Scene.Settle();
        var box = node.BoundsOnCanvas;
        bool fitsAbove = box.Top - Gap - tip.Size.Height >= Margin;
        float y = fitsAbove ? box.Top - Gap - tip.Size.Height : box.Bottom + Gap;
        float most = Size.Width - Margin - tip.Size.Width;
        tip.X = Math.Clamp(box.MidX - tip.Size.Width / 2, Margin, Math.Max(Margin, most));
        tip.Y = y;
        tip.Alpha = 0;
        tip.FadeTo(1, .1f, Ease.Linear);
    }

    Node? WithTip(Node? node)
    {
        if (node?.Parent is { } parent) node = node.HitTest(parent.FromCanvas(Scene.Input.Pointer), forTip: true);
        while (node is { Tip: null }) node = node.Parent;
        return node;
    }
}
