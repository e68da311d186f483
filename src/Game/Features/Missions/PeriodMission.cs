using Tarnwick.Game.Features.Platform;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Missions;

/// <summary>It pays once a day, or once a week, and once more after an ad.</summary>
sealed class PeriodMission(CsvRow row) : Mission(row)
{
    const int Claimed = -1;

    readonly bool _isDaily = row.Text("board") == "Daily", _isRanking = row.Text("progress") == "dailyEarnRanking";
    readonly int _goal = row.Int("goal"), _ad = row.Int("ad");
    readonly NamedAmount _again = new(row, "again");

    /// <summary>On her first day nobody has a place in the ranking yet, so that it counts as done.</summary>
    public override long Done => IsClaimed || _isRanking && Player.attendanceCount.Value == 1 ? _goal : base.Done;

    public override long Goal => _goal;

    public override ClaimState State =>
        !IsClaimed ? Done >= Goal ? ClaimState.Ready : ClaimState.Counting
        : _again.Value!.Amount == 0 ? ClaimState.Again : ClaimState.Taken;

    public override int Waiting => State == ClaimState.Ready ? 1 : 0;

    public override IEnumerable<Watched> Changes => [.. base.Changes, _again.Value!.Changes];

    bool IsClaimed => Counter.Amount == Claimed;

    /// <summary>The server's number of the day, or week, that was last begun.</summary>
    int Period => DB_Pref.GetPrefInt_NullCheck(_isDaily ? "reDay" : "reWeek1", 0);

    /// <summary>
    /// Pays once more after an ad. What she may claim is settled when it begins: a day that turns meanwhile doesn't take it
    /// from her, and isn't used up by it.
    /// </summary>
    internal void ClaimAgain(Action<GoodsAmount> paid)
    {
        bool mayClaim = State == ClaimState.Again;
        int period = Period;
        if (_isDaily || !ZtAds.OwnsAdRemoval) ZtAds.Ins.Show_RewardedAd(_ad, Pay);
        else Pay();

        void Pay()
        {
            bool isOver = Period != period;
            if (!mayClaim || !isOver && State != ClaimState.Again) return;
            GoodsAmount given = default;
            DB_Pref.SaveTogether(() =>
            {
                if (!isOver) _again.Value!.Amount = 1;
                given = Give();
            });
            paid(given);
        }
    }

    private protected override int Settle(bool all)
    {
        if (State != ClaimState.Ready) return 0;
        Counter.Amount = Claimed;
        if (_isDaily) Player.dailyClearCount.Value++;
        return 1;
    }
}
