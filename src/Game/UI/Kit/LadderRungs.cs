using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>The ladder itself with a row for each rung; the part that is climbed shines.</summary>
sealed class LadderRungs : Node
{
    const float RowHeight = 58, LeastStep = 65.6f, Head = 30, FirstPole = 24, Apart = 62, Rows = 108, Edge = 10, RungSeconds = .25f;

    static readonly SKColor Wood = Colors.Hex(0xB5764A);

    readonly IReadOnlyList<LadderStep> _steps;
    readonly LadderRow[] _rows;
    readonly Painting _ladder;
    readonly LivingFigure _climber;
    readonly IconView _star = new(Icon.Star, 54) { Pin = new(0, 0, FirstPole + Apart / 2 - 27, 4), Rotation = 8 };
    double _reached;
    int _claimed;

    public LadderRungs(IReadOnlyList<LadderStep> steps, string climber, Action<int> claim)
    {
        _steps = steps;
        _ladder = Add(new Painting(PaintLadder, 6) { Fills = true, Line = 3 });
        _rows = [.. steps.Select((step, i) => Add(new LadderRow(step, () => claim(i))))];
        Add(_star);
        _climber = Add(new LivingFigure(climber, .3f));
        Height = steps.Count * LeastStep;
    }

    /// <summary>A short ladder is as tall as its place, with its rungs further apart.</summary>
    public float LeastHeight { set => Height = Math.Max(value, _steps.Count * LeastStep); }

    /// <summary>What to look at: the step that can be claimed, or who climbs.</summary>
    public Node Now => _rows[Math.Min(_claimed, _rows.Length - 1)].CanBeClaimed ? _rows[_claimed] : _rows[Math.Min(Passed, _rows.Length - 1)];

    int Passed => _steps.Count(step => step.Goal <= _reached);
    float Step => (Size.Height - Head) / _steps.Count;

    public void Show(double reached, int claimed)
    {
        (_reached, _claimed) = (reached, claimed);
        int passed = Passed;
        for (int i = 0; i < _rows.Length; i++)
            _rows[i].Show(i < claimed ? ClaimState.Taken : i == claimed && i < passed ? ClaimState.Ready : ClaimState.Counting);
        if (IsLive && Size.Height > 0) Climb();
    }

    protected override void LayOut(SKRect room)
    {
        base.LayOut(room);
        for (int i = 0; i < _rows.Length; i++) _rows[i].Arrange(Rows, RungY(i) - RowHeight / 2, room.Width - Rows - Edge, RowHeight);
        (_climber.X, _climber.Y) = (FirstPole + Apart / 2, FeetY);
        _ladder.PaintAnew();
    }

    float RungY(int step) => Size.Height - Step * (step + .5f);

    /// <summary>Between two rungs as far as the player has come from one goal to the next.</summary>
    float ReachedY
    {
        get
        {
            int next = Passed;
            if (next == _steps.Count) return RungY(next - 1);
            double from = next == 0 ? 0 : _steps[next - 1].Goal, share = (_reached - from) / (_steps[next].Goal - from);
            return RungY(next - 1) - Step * (float)Math.Clamp(share, 0, 1);
        }
    }

    float FeetY => ReachedY + 14;

    void Climb()
    {
        _ladder.PaintAnew();
        float rungs = Math.Abs(_climber.Y - FeetY) / Step;
        _climber.KillTweens();
        _climber.MoveTo(_climber.X, FeetY, RungSeconds * rungs);
    }

    void PaintLadder(Ink ink, SKSize size)
    {
        float at = ReachedY;
        for (int i = 0; i < _steps.Count; i++)
            Beam(ink, new(FirstPole, RungY(i) - 5, Rows + 6, RungY(i) + 6), RungY(i) >= at);
        foreach (float x in new[] { FirstPole, FirstPole + Apart })
        {
            Beam(ink, new(x - 6, Head, x + 6, size.Height - 2), isLit: false);
            Beam(ink, new(x - 6, Math.Min(at, size.Height - 2), x + 6, size.Height - 2), isLit: true);
        }
    }

    static void Beam(Ink ink, SKRect box, bool isLit)
    {
        var builder = new SKPathBuilder();
        builder.AddRect(box);
        using var beam = builder.Detach();
        ink.Shape(beam, isLit ? Style.Honey : Wood);
    }
}
