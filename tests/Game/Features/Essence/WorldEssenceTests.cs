namespace Tarnwick.Game.Features.Essence;

public sealed class WorldEssenceTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(0, 0, 1, "0", "20")]
    [InlineData(0, 9, 73, "100", "110")]
    [InlineData(14, 3, 36_400, "8,000", "10,000")]
    [InlineData(15, 1, 13_200, "4,200", "6,300")]
    [InlineData(25, 0, 400, "0", "6,200")]
    [InlineData(26, 0, 600, "0%", "200%")]
    [InlineData(90, 9, 8_191_000, "4,400%", "4,840%")]
    public void A_level_costs_drops_of_its_world_and_gives_attack(int world, int level, int price, string now, string next)
    {
        var essence = WorldEssence.All[world];
        var (saved, drops) = (Player.essenceLevel[world + 1], Player.vardolinItemCount[world + 1]);
        (saved.Value, drops.Value) = (level, price - 1);
        Assert.Equal((now, next), (essence.AttackAt(level), essence.AttackAt(level + 1)));
        Assert.False(essence.Rise());
        drops.Value += 3;
        Assert.True(essence.Rise());
        Assert.Equal((level + 1, 2), (saved.Value, drops.Value));
    }

    [Theory]
    [InlineData(1, 300, 11)]
    [InlineData(2, 500, 11)]
    [InlineData(3, 0, 10)]
    public void The_first_worlds_pay_tickets_once(int world, int tickets, int level)
    {
        var essence = WorldEssence.All[world];
        Player.essenceLevel[world + 1].Value = 9;
        Assert.Null(essence.Claim());
        Player.essenceLevel[world + 1].Value = 10;
        essence.Claim();
        Assert.Null(essence.Claim());
        Assert.Equal((tickets, level), (Player.characterSummonTicket.Value, Player.essenceLevel[world + 1].Value));
        Assert.True(essence.IsFull);
        Assert.False(essence.CanRise);
    }

    [Fact]
    public void Kills_that_were_counted_long_ago_become_drops()
    {
        Player.essenceLevel[2].Value = 10;
        (Player.nkillCount[1].Value, Player.nkillCount[2].Value) = (25, 25);
        WorldEssence.TakeInOldKills();
        WorldEssence.TakeInOldKills();
        Assert.Equal([3, 0, 0], Player.vardolinItemCount.Take(3).Select(static drops => drops.Value));
        Assert.Equal(0, Player.nkillCount[2].Value);
    }
}
