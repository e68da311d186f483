using Tarnwick.Game.Features.Upgrades;

namespace Tarnwick.Game.Features.Characters;

public sealed class SealAndTeamTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static ClassSeal Warriors => ClassSeal.All[0];
    static TeamReinforcement Forest => TeamReinforcement.All[0];

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_seal_raises_its_lines_in_turn_and_costs_more_each_tier()
    {
        Player.warriorStone.Value = 12;
        for (int i = 0; i < 11; i++) Assert.True(Warriors.Reinforce());
        Assert.Equal((11, 0, 2, 1), (Player.warriorSealLev.Value, Player.warriorStone.Value, Warriors.Tier, Warriors.Risen));
        Assert.False(Warriors.Reinforce());
        Assert.Equal(["14", "10", "1.00%"], Warriors.Values.Take(3).Select(static line => line.TextAt(11)));
    }

    [Fact]
    public void Of_the_tiers_that_one_hold_fills_the_last_has_the_fanfare()
    {
        _game.EnterQuietly();
        LatePlayer.Begin();
        int before = Player.warriorSealLev.Value;
        ((BasicUpgradePopup)_game.Open(GameScenePopupIndex.BasicUpgradePopup)).Pages.Show("Upgrades/Seals");
        _game.Run(.5);
        var button = HeadlessGame.ButtonOf("rise", GameScenePopupIndex.BasicUpgradePopup).BoundsOnCanvas;
        _game.Scene.Input.PointerDown(new(button.MidX, button.MidY));
        _game.Run(6);
        Assert.InRange(Player.warriorSealLev.Value - before, 20, 200);
        Assert.DoesNotContain(SoundManager.instance.Live, IsFanfare);
        _game.Scene.Input.PointerUp(default);
        _game.Run(1);
        Assert.Contains(SoundManager.instance.Live, IsFanfare);

        static bool IsFanfare(AudioSourceSetting sound) => sound.clipPath == "Sounds/SFX/Class_Lvup";
    }

    [Fact]
    public void The_next_rise_of_a_line_shows_even_before_its_first()
    {
        Assert.Equal(["0", "10"], new[] { 0, 10 }.Select(Warriors.Values[1].TextAt));
        Assert.Equal(["5%", "10%"], new[] { 14, 24 }.Select(ClassSeal.All[1].Values[5].TextAt));
    }

    [Theory]
    [InlineData(0, 10)]
    [InlineData(9, 10)]
    [InlineData(10, 20)]
    [InlineData(499, 500)]
    [InlineData(500, 510)]
    public void A_team_level_costs_this_many_coins(int level, int coins) => Assert.Equal(coins, TeamReinforcement.NeedGoodsCount(level));

    [Fact]
    public void A_pet_lifts_the_highest_team_level_but_not_its_second_bonus()
    {
        (Player.forestTeamLevel.Value, Player.forestCoin.Value) = (500, 510);
        Assert.False(Forest.Reinforce());
        Player.petTeamMaxOpen.Value = 1;
        Assert.True(Forest.Reinforce());
        Assert.Equal(("+500.3%", "+50.00%", 0), (Forest.DamageAt(501), Forest.OwnBonusAt(501), Player.forestCoin.Value));
    }
}
