/*
 * Tests how passes pay, without their window. A pass has a free and a paid side; Reached tells how
 * far the player has come, Waiting how many rewards are due, and ClaimAll pays them on the sides
 * that are open. Player states are written as text and set through PlayerValues, and the payout is
 * read from the data of the reward window.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Passes;

public sealed class PassTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Single also guards the names: a missing or doubled one throws instead of testing the wrong
    /// pass.
    /// </summary>
    static Pass Of(string name) => PassBook.All.Single(pass => pass.Name == name);

    /// <summary>
    /// Reads the shared list of the reward window, so it shows the latest payout and must be read
    /// before another claim.
    /// </summary>
    static string[] Earned => [.. ItemEarnPopup.itemEarnDataList.Select(static reward => $"{reward.item} {reward.itemCount}")];

    /// <summary>
    /// Some rows sit just below a goal, such as 199999 kills. The row with 3000000000 kills is
    /// beyond the range of an int, and the heroine row splits its summons over two counters, 25000
    /// + 5000.
    /// </summary>
    [Theory]
    [InlineData("Level", "playerLevel=1000", "characterTicket 150", "diamond 90000")]
    [InlineData("Awakening", "characterAwakeningArr[0]=279", "diamond 3800", "characterTicket 2420")]
    [InlineData("Stage", "stageClearIndex=300", "diamond 2400", "characterTicket 740")]
    [InlineData("Kills", "killCount=199999", "diamond 1700", "characterTicket 3800")]
    [InlineData("Kills", "killCount=3000000000", "diamond 12600", "characterTicket 6000, pickupTicket 900")]
    [InlineData("DailyKills", "dailyKillCount=200", "characterTicket 2", "diamond 300, characterTicket 10")]
    [InlineData("Forge", "anvilLevel=16", "equipMaterial 1160", "equipMaterial 1745")]
    [InlineData("HeroineSummon", "sumCharacterTicketSummonCount=25000 sumCharacterDiamondSummonCount=5000", "diamond 3000", "characterTicket 4400")]
    [InlineData("WeaponSummon", "weaponSummonLevel=9 weaponSummonExp=1299", "diamond 2500", "weaponTicket 2900")]
    [InlineData("RingSummon", "ringSummonLevel=10", "diamond 3000", "accessoryTicket 4400")]
    [InlineData("SkillSummon", "sumSkillTicketSummonCount=20000", "diamond 2500", "skillTicket 2600, skill 1")]
    [InlineData("Attendance", "attendanceCount=7", "diamond 13500", "characterTicket 600, characterSR 1, weapon 1, ring 1, pickupTicket 300, characterUR 1")]
    public void A_late_purchase_pays_all_that_is_reached_at_once(string name, string player, string free, string paid)
    {
        PlayerValues.Set(player);
        var pass = Of(name);
        pass.ClaimAll();
        Assert.Equal(free, string.Join(", ", Earned));
        Assert.Equal((0, pass.Reached), (pass.Waiting, pass.Free.Claimed));

        // Counts a purchase without going through the store. The paid side then owes everything
        // reached so far, not just what is reached from now on.
        pass.Product.Limit.Count(isFlag: false);
        Assert.Equal(pass.Reached, pass.Waiting);
        pass.ClaimAll();
        Assert.Equal(paid, string.Join(", ", Earned));
        Assert.Equal((0, pass.Reached), (pass.Waiting, pass.Paid.Claimed));
    }

    [Fact]
    public void Worlds_pay_in_their_order_though_each_grows_by_itself()
    {
        var pass = Of("Essence");
        foreach (int world in new[] { 1, 2, 4 }) Player.essenceLevel[world].Value = 10;
        Assert.False(pass.Free.Claim(3));
        // World 4 is grown too, but world 3 is not, so progress stops at 2 until the gap is
        // closed.
        Assert.Equal((2, 2), (pass.Reached, pass.Waiting));
        Player.essenceLevel[3].Value = 10;
        pass.ClaimAll();
        // Filling the gap frees worlds 3 and 4 together, and the four free rewards add up to 1200.
        Assert.Equal(1200, Player.diamond.Value);
    }

    [Fact]
    public void Every_reward_has_a_picture_and_a_name()
    {
        var rewards = PassBook.All.SelectMany(static pass => pass.Free.Rows.Concat(pass.Paid.Rows)).SelectMany(static row => row.Rewards).ToArray();
        Assert.Equal(2 * 285, rewards.Length);
        foreach (var look in rewards.Distinct().Select(RewardLook.Of))
        {
            Assert.NotEqual("Reward/Unknown", look.Name);
            // A name that comes back unchanged from TD.Text has no translation.
            Assert.NotEqual(look.Name, TD.Text(look.Name));
            Assert.NotNull(_game.Scene.Pictures.Find(look.Icon));
        }
    }
}
