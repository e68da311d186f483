namespace Tarnwick.Game.UI;

/// <summary>A rung: what has to be reached, as a number and as the player reads it, and what that pays.</summary>
public sealed record LadderStep(double Goal, string Written, IReadOnlyList<ItemEarnDataContainer> Rewards);

/// <summary>
/// Rewards that come one after another as the rungs of a ladder, the first one lowest, and somebody who climbs it. What
/// there is no room for scrolls.
/// </summary>
public sealed class RewardLadder : Node
{
    /// <summary>The room at the left for whoever waits beside the ladder.</summary>
    public const float Beside = 270;

    readonly LadderRungs _rungs;
    readonly ScrollView _view;
    bool _isOpened;

    /// <param name="climber">The figure that climbs.</param>
    /// <param name="beside">Fills the whole place behind the ladder.</param>
    /// <param name="claim">Gets the number of the step.</param>
    public RewardLadder(IReadOnlyList<LadderStep> steps, string climber, Node beside, Action<int> claim)
    {
        _rungs = new LadderRungs(steps, climber, claim);
        _view = new ScrollView(_rungs) { Grow = 1 };
        Add(beside);
        Add(new Row { Fills = true, Items = Align.Stretch, Content = [new Node { Width = Beside - LadderRungs.Aside }, _view] });
    }

    /// <summary>Steps are claimed in their order; only the lowest that waits can be claimed.</summary>
    /// <param name="claimed">How many are.</param>
    public void Show(double reached, int claimed)
    {
        _rungs.Show(reached, claimed);
        if (_isOpened) Look(ride: true);
    }

    protected override void OnFrame()
    {
        if (_isOpened) return;
        _isOpened = true;
        Look(ride: false);
    }

    protected override void OnHidden() => _isOpened = false;

    protected override void OnResized() => _rungs.LeastHeight = Size.Height;

    void Look(bool ride)
    {
        Scene.Settle();
        var (top, bottom) = _rungs.Now(Size.Height);
        _view.Reveal(top, bottom - top, ride);
    }
}
