namespace Tarnwick.Game.UI;

/// <summary>Where the hand rests: only its fingertip touches what it means, from the side where it hides the least text.</summary>
/// <param name="canvas">It stays inside.</param>
/// <param name="screen">What floats on the fight.</param>
sealed class HandRest(Node canvas, Node screen, SKSize hand)
{
    const float Edge = 8;

    /// <summary>The fingertip in the hand's picture.</summary>
    const float FingerX = 16, FingerY = 8;

    /// <summary>Of the ring below it, while that is small and bright.</summary>
    const float RingRadius = 23;

    /// <summary>
    /// Where on a box the fingertip may rest, and how much more text it must leave in sight there than at the usual
    /// place. The hand lies below it, or above an upper edge.
    /// </summary>
    static readonly (SKPoint At, float MustSave)[] Touches = [(new(.5f, 1), 0), (new(.5f, 0), 300), (new(1, .25f), 600)];

    SKRect _box;
    SKPoint _touch;

    public bool PointsDown => IsAbove(_touch);

    /// <summary>The hand keeps its side until what it means moves: numbers run all around it.</summary>
    public void Choose(Node target)
    {
        var box = target.BoundsOnCanvas;
        if (box == _box) return;
        _box = box;
        var words = WordsInSight();
        _touch = Touches.Where(touch => touch.At.X < 1 || !HasNext(target)).MinBy(touch => touch.MustSave + Hidden(words, box, touch.At)).At;
    }

    public SKPoint TipOn(SKRect box) => TipOn(box, _touch);

    /// <param name="lift">How far it is away, on its way to the next tap.</param>
    public SKRect PlaceOn(SKRect box, float lift) => PlaceOn(box, _touch, lift);

    /// <summary>In a row of tabs or cards a hand from the right would seem to mean the next one.</summary>
    static bool HasNext(Node target)
    {
        var box = target.BoundsOnCanvas;
        return target.Parent!.Kids.Any(other =>
            other.Active && other.BoundsOnCanvas is var next && next.Left > box.MidX && next.Contains(box.Right + 2 * Edge, box.MidY));
    }

    List<SKRect> WordsInSight()
    {
        List<SKRect> words = [];
        Read(screen, words);
        if (GuideWay.Top is { } window)
        {
            words.RemoveAll(window.BoundsOnCanvas.IntersectsWith);
            Read(window, words);
        }
        return words;
    }

    static void Read(Node node, List<SKRect> words)
    {
        if (!node.Active || node.Alpha == 0) return;
        if (node is Label label) words.Add(label.ToCanvas.MapRect(label.TextBox));
        foreach (var kid in node.Kids) Read(kid, words);
    }

    /// <summary>How much text the hand and its ring would cover there.</summary>
    float Hidden(List<SKRect> words, SKRect box, SKPoint touch)
    {
        var ring = SKRect.Inflate(new() { Location = TipOn(box, touch) }, RingRadius, RingRadius);
        return Hidden(words, PlaceOn(box, touch, PointerLayer.Lift / 2)) + Hidden(words, ring);
    }

    float Hidden(List<SKRect> words, SKRect shape) => shape.Top < 0 || shape.Bottom > canvas.Size.Height
        ? float.MaxValue
        : words.Select(text => SKRect.Intersect(text, shape)).Sum(static part => part.Width * part.Height);

    static bool IsAbove(SKPoint touch) => touch.Y == 0;

    /// <summary>It only just touches a button, but lies well on a card, or it could mean the next one.</summary>
    static SKPoint TipOn(SKRect box, SKPoint touch)
    {
        float depth = Math.Max(4, box.Height / 4 - 12);
        return new(box.Left + depth + (box.Width - 2 * depth) * touch.X, box.Top + depth + (box.Height - 2 * depth) * touch.Y);
    }

    SKRect PlaceOn(SKRect box, SKPoint touch, float lift)
    {
        var tip = TipOn(box, touch);
        float aside = FingerX - lift * .6f, above = FingerY - lift;
        var (x, y) = IsAbove(touch) ? (tip.X + aside - hand.Width, tip.Y + above - hand.Height) : (tip.X - aside, tip.Y - above);
        return SKRect.Create(Math.Clamp(x, Edge, canvas.Size.Width - hand.Width - Edge), y, hand.Width, hand.Height);
    }
}
