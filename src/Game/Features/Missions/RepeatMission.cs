using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Missions;

/// <summary>It never ends: a claim takes the goal off the counter, or moves the goal on where levels are counted.</summary>
sealed class RepeatMission(CsvRow row) : Mission(row)
{
    readonly int _step = row.Int("goal");
    readonly NamedAmount _rising = new(row, "rising");
    readonly bool _paysAllAtOnce = row.Has("allAtOnce");

    public override long Goal => (long)(_rising.Value?.Amount ?? _step);

    public override int Waiting => Done < Goal ? 0 : (int)Math.Min(int.MaxValue, (Done - Goal) / _step + 1);

    public override ClaimState State => Waiting > 0 ? ClaimState.Ready : ClaimState.Counting;

    public override IEnumerable<Watched> Changes => _rising.Value is { } goal ? [.. base.Changes, goal.Changes] : base.Changes;

    private protected override int Settle(bool all)
    {
        int times = all || _paysAllAtOnce ? Waiting : Math.Min(1, Waiting);
        if (_rising.Value is { } goal) goal.Amount += (decimal)times * _step;
        else Counter.Amount -= (decimal)times * _step;
        return times;
    }
}
