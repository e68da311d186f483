using Tarnwick.Game.UI;

namespace Tarnwick.Tests.Game.UI;

public class AffinityTests
{
    /// <summary>Each gift as a letter: Taken, Ready, or still Closed.</summary>
    [Theory]
    [InlineData(0, 34, "CC", 34)]
    [InlineData(0, 35, "RC", 35)]
    [InlineData(1, 70, "TR", 70)]
    [InlineData(2, 120, "TT", 100)]
    [InlineData(3, 116, "RCCCCCC", 15)]
    [InlineData(5, 140, "TTRCCCC", 39)]
    public void Gifts_open_with_affinity_and_are_taken_in_order(int taken, int affinity, string gifts, int percent)
    {
        using var game = new HeadlessGame();
        DB_PlayerGameData.Ins.npcDialogueRewardCnt.Value = taken;
        Assert.Equal(gifts, string.Concat(AffinityGift.OfGauge.Select(gift => gift.IsTaken ? 'T' : gift.IsReady(affinity) ? 'R' : 'C')));
        Assert.Equal(percent / 100f, AffinityGift.FillAt(affinity), 4);
    }

    [Fact]
    public void Each_gift_of_the_first_gauge_pays_once()
    {
        using var game = new HeadlessGame();
        var tickets = DB_PlayerGameData.Ins.characterSummonTicket;
        int before = tickets.Value;
        var (first, second) = (AffinityGift.OfGauge[0], AffinityGift.OfGauge[1]);
        second.EarnReward(80);
        first.EarnReward(34);
        Assert.Equal(0, tickets.Value - before);
        for (int i = 0; i < 2; i++) first.EarnReward(80);
        Assert.Equal(100, tickets.Value - before);
        for (int i = 0; i < 2; i++) second.EarnReward(80);
        Assert.Equal((200, 2), (tickets.Value - before, DB_PlayerGameData.Ins.npcDialogueRewardCnt.Value));
    }
}
