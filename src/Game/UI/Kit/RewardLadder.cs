namespace Tarnwick.Game.UI;

/// <summary>A rung: what has to be reached, as a number and as the player reads it, and what that pays.</summary>
public sealed record LadderStep(double Goal, string Written, IReadOnlyList<ItemEarnDataContainer> Rewards)
{
    /// <summary>Stands there in place of the words.</summary>
    public Node? Mark { get; init; }
}

/// <summary>
/// Rewards that come one after another as the rungs of a ladder, the first one lowest, and somebody who climbs it. What
/// there is no room for scrolls.
/// </summary>
public sealed class RewardLadder : Node
{
    /// <summary>The room at the left for whoever waits beside the ladder.</summary>
    public const float Beside = 270;

    readonly IReadOnlyList<LadderStep> _steps;
    readonly LadderRungs _rungs;
    readonly ScrollView _view;
    bool _isOpened;

    /// <param name="climber">The figure that climbs.</param>
    /// <param name="beside">Fills the whole place behind the ladder.</param>
    /// <param name="claim">Gets the number of the step.</param>
    /// <param name="room">Less than usual where nobody waits there.</param>
    public RewardLadder(IReadOnlyList<LadderStep> steps, string climber, Node beside, Action<int> claim, float room = Beside)
    {
        _steps = steps;
        _rungs = new LadderRungs(steps, climber, claim);
        _view = new ScrollView(_rungs) { Grow = 1 };
        Add(beside);
        Add(new Row { Fills = true, Items = Align.Stretch, Content = [new Node { Width = Math.Max(0, room - LadderRungs.Aside) }, _view] });
    }

    /// <summary>Steps are claimed in their order; only the lowest that waits can be claimed.</summary>
    /// <param name="claimed">How many are.</param>
    public void Show(double reached, int claimed) => Show(reached, step =>
        step < claimed ? ClaimState.Taken : step == claimed && _steps[step].Goal <= reached ? ClaimState.Ready : ClaimState.Counting);

    /// <summary>For ladders of which only one step pays.</summary>
    public void ShowOnly(double reached, int paying, ClaimState state) => Show(reached, step => step == paying ? state : ClaimState.Counting);

    protected override void OnHidden() => _isOpened = false;

    protected override void OnResized() => _rungs.LeastHeight = Size.Height;

    void Show(double reached, Func<int, ClaimState> stateOf)
    {
        _rungs.Show(reached, [.. Enumerable.Range(0, _steps.Count).Select(stateOf)]);
        if (!IsLive) return;
        Scene.Settle();
        var (top, bottom) = _rungs.Now(Size.Height);
        if (_isOpened) _view.Reveal(top, bottom - top, ride: true);
        else _view.ScrollTo((top + bottom - Size.Height) / 2);
        _isOpened = true;
    }
}
