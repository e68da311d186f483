using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>The ladder itself with a row for each rung; the part that is climbed shines.</summary>
sealed class LadderRungs : Node
{
    /// <summary>Room at the left for her hair and wings.</summary>
    public const float Aside = 40;

    const float
        FirstPole = Aside + 24, Apart = 62, Rows = Aside + 108, RowHeight = 58, LeastStep = 65.6f,
        Head = 30, Tall = 118, Ground = 8, Edge = 10, RungSeconds = .25f;

    /// <summary>A row with two lines of rewards takes the room of so many more.</summary>
    const float Taller = .35f;

    static readonly SKColor Wood = Colors.Hex(0xB5764A);

    readonly IReadOnlyList<LadderStep> _steps;
    readonly LadderRow[] _rows;
    readonly Painting _ladder;
    readonly LivingFigure _climber;
    readonly IconView _star = new(Icon.Star, 54) { Pin = new(0, 0, FirstPole + Apart / 2 - 27, 4), Rotation = 8 };
    double _reached;

    public LadderRungs(IReadOnlyList<LadderStep> steps, string climber, Action<int> claim)
    {
        _steps = steps;
        _ladder = Add(new Painting(PaintLadder, 6) { Line = 3 });
        _rows = [.. steps.Select((step, i) => Add(new LadderRow(step, () => claim(i))))];
        Add(_star);
        _climber = Add(new LivingFigure(climber, .3f));
        Height = LeastSteps * LeastStep;
    }

    /// <summary>A short ladder is as tall as its place, with its rungs further apart.</summary>
    public float LeastHeight { set => Height = Math.Max(value, LeastSteps * LeastStep); }

    /// <summary>What to look at: the step that can be claimed, and she herself if she isn't too far above it.</summary>
    public (float Top, float Bottom) Now(float view)
    {
        int row = Array.FindIndex(_rows, static row => row.CanBeClaimed);
        if (row < 0) row = Math.Min(Passed, _rows.Length - 1);
        float bottom = RungY(row) + HeightOf(row) / 2;
        return (Math.Max(Math.Min(FeetY - Tall, RungY(row) - HeightOf(row) / 2), bottom - view), bottom);
    }

    int Passed => _steps.Count(step => step.Goal <= _reached);
    float LeastSteps => _steps.Sum(SizeOf);
    float Step => (Size.Height - Head) / LeastSteps;

    public void Show(double reached, IReadOnlyList<ClaimState> states)
    {
        _reached = reached;
        _climber.Deed = states.All(static state => state == ClaimState.Taken) ? "cheer" : "idle";
        for (int i = 0; i < _rows.Length; i++) _rows[i].Show(states[i]);
        if (IsLive && Size.Height > 0) Climb();
    }

    protected override void LayOut(SKRect room)
    {
        base.LayOut(room);
        _ladder.Arrange(0, 0, Rows + 6, room.Height);
        for (int i = 0; i < _rows.Length; i++) _rows[i].Arrange(Rows, RungY(i) - HeightOf(i) / 2, room.Width - Rows - Edge, HeightOf(i));
        (_climber.X, _climber.Y) = (FirstPole + Apart / 2, FeetY);
        _ladder.PaintAnew();
    }

    /// <summary>Below the first rung is the ground.</summary>
    float RungY(int step) => step < 0 ? Size.Height + Step / 2 : Size.Height - Step * (_steps.Take(step).Sum(SizeOf) + SizeOf(_steps[step]) / 2);

    float HeightOf(int row) => RowHeight + Step * (SizeOf(_steps[row]) - 1);

    static float SizeOf(LadderStep step) => step.Rewards.Count > LadderRow.OneLine ? 1 + Taller : 1;

    /// <summary>It lies between two rungs as far as the player has come from one goal to the next.</summary>
    float ReachedY
    {
        get
        {
            int next = Passed;
            if (next == _steps.Count) return RungY(next - 1);
            double from = next == 0 ? 0 : _steps[next - 1].Goal, share = (_reached - from) / (_steps[next].Goal - from);
            return RungY(next - 1) + (RungY(next) - RungY(next - 1)) * (float)Math.Clamp(share, 0, 1);
        }
    }

    /// <summary>At both ends she can be seen whole.</summary>
    float FeetY => Math.Clamp(ReachedY + 14, Tall, Math.Max(Tall, Size.Height - Ground));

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
