using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Tracks;

public sealed class RewardTrackTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    readonly List<int> _outOfTurn = [];

    public void Dispose() => _game.Dispose();

    RewardTrack Free => new("cntLevelPassFreeRwd", [new(10, "diamond:100"), new(30, "diamond:200"), new(50, "heroine.15:1")], () => Player.playerLevel.Value)
        { OutOfTurn = _outOfTurn.Add };

    RewardTrack Paid => new("cntLevelPassPaidRwd", [new(10, "diamond:5"), new(30, "drawn.any:1")], () => Player.playerLevel.Value)
        { IsOpen = () => Player.buyLevelPass.Value > 0 };

    [Fact]
    public void Rewards_come_in_their_order_and_once()
    {
        Player.playerLevel.Value = 30;
        Assert.Equal([ClaimState.Ready, ClaimState.Ready, ClaimState.Counting], Enumerable.Range(0, 3).Select(Free.StateOf));
        Assert.False(Free.Claim(1));
        Assert.Equal([1], _outOfTurn);
        Assert.True(Free.Claim(0));
        Assert.False(Free.Claim(0));
        Assert.False(Free.Claim(2));
        Assert.Equal((1, 100, 100), (Player.cntLevelPassFreeRwd.Value, Player.diamond.Value, Player.accountAllGetDiamond.Value));
    }

    [Fact]
    public void All_that_waits_comes_at_once_and_only_from_open_tracks()
    {
        Player.playerLevel.Value = 100;
        Assert.Equal((3, 0), (Free.Waiting, Paid.Waiting));
        Assert.True(RewardTrack.ClaimAll(Free, Paid));
        Assert.Equal(["diamond 300", "characterSR 1"], ItemEarnPopup.itemEarnDataList.Select(static reward => $"{reward.item} {reward.itemCount}"));
        Assert.False(RewardTrack.ClaimAll(Free, Paid));

        Player.buyLevelPass.Value = 1;
        Assert.True(RewardTrack.ClaimAll(Free, Paid));
        Assert.Equal((3, 2, 305), (Player.cntLevelPassFreeRwd.Value, Player.cntLevelPassPaidRwd.Value, Player.diamond.Value));
    }
}
