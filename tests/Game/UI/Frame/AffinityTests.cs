namespace Tarnwick.Game.UI;

public class AffinityTests
{
    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>Each gift as a letter: Taken, Ready, or still Closed.</summary>
    [Theory]
    [InlineData(0, 0, 0, 0, "0%", "CC")]
    [InlineData(17, 0, 31, 33, "33%", "CC")]
    [InlineData(18, 0, 38, 38, "38%", "RC")]
    [InlineData(26, 0, 85, 70, "70%", "RC")]
    [InlineData(26, 1, 85, 70, "70%", "TR")]
    [InlineData(56, 2, 250, 100, "100%", "TT")]
    [InlineData(57, 3, 250, 101, "0%", "CCCCCCCC")]
    [InlineData(60, 3, 300, 111, "10%", "CCCCCCCC")]
    [InlineData(63, 3, 300, 121, "20%", "RCCCCCCC")]
    [InlineData(183, 10, 629, 201, "100%", "TTTTTTTR")]
    [InlineData(184, 11, 629, 202, "100%", "TTTTTTTT")]
    public void Affinity_follows_from_the_answered_talks(int talks, int taken, int quest, int affinity, string percent, string gifts)
    {
        using var game = new HeadlessGame();
        (Player.npcDialogueCnt.Value, Player.npcDialogueRewardCnt.Value, Player.questGuideNumber.Value) = (talks, taken, quest);
        Assert.Equal((affinity, percent), (Affinity.Now, Affinity.PercentAt(Affinity.Now)));
        Assert.Equal(gifts, string.Concat(AffinityGift.OfGauge.Select(static gift => gift.IsTaken ? 'T' : gift.IsReady ? 'R' : 'C')));
    }

    [Fact]
    public void Gifts_are_taken_once_and_one_after_the_other()
    {
        using var game = new HeadlessGame();
        (Player.npcDialogueCnt.Value, Player.npcDialogueRewardCnt.Value, Player.questGuideNumber.Value) = (183, 3, 629);
        int diamonds = Player.diamond.Value, received = Player.accountAllGetDiamond.Value, keys = Player.exploreKey.Value;
        var gifts = AffinityGift.OfGauge;
        Assert.False(gifts[1].Take());
        foreach (var gift in gifts) Assert.Equal([true, false], new[] { gift, gift }.Select(static gift => gift.Take()));
        Assert.Equal((34_000, 34_000, 3), (Player.diamond.Value - diamonds, Player.accountAllGetDiamond.Value - received, Player.exploreKey.Value - keys));
        Assert.Equal((1400, 900, 400, 1_000_000_000_000), (Player.characterSummonTicket.Value, Player.weaponSummonTicket.Value, Player.skillSummonTicket.Value, Player.money.Value));
        Assert.Equal((202, 11, 184), (Affinity.Now, Player.npcDialogueRewardCnt.Value, Player.npcDialogueCnt.Value));
    }
}
