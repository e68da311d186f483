using Tarnwick.Game.App;
using Tarnwick.Game.Features.Upgrades;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Core;

/// <summary>What a player hears of the effects while the game runs beside her work.</summary>
public sealed class HeardTests : IDisposable
{
    /// <summary>Music as it is heard: a clip of -18 at the game's volume of .8.</summary>
    const float Music = -20;

    readonly HeadlessGame _game = new();
    readonly Listener _listener;

    public HeardTests()
    {
        Player.playBGM.Value = false;
        _listener = new(_game);
    }

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(0, 1, 1)]
    [InlineData(9000, 1, 1000)]
    [InlineData(9000, 2, 1000)]
    [InlineData(9000, 28, 1000)]
    public void A_minute_of_a_fight_stays_below_the_music(int stage, int heroine, int growth)
    {
        Player.fSelCha.Value = Player.equippedCharacter.Value = heroine;
        Player.currentStageIndex.Value = Player.stageClearIndex.Value = stage;
        Player.characterLevelArr[heroine].Value = Player.goldAS.Value = Player.goldAR.Value = Player.goldMS.Value = growth;
        int[] skills = [0, 3, 4, 12, 15, 16, 17, 21];
        if (growth > 1)
            for (int i = 0; i < skills.Length; i++) Player.skillInventory[0][i].Value = skills[i];
        _game.Game.Load(new MainScene());
        _game.Run(60);
        Assert.InRange(_listener.Loudness, Music - 15, Music - 3);
        AssertNoBuzz();
    }

    [Fact]
    public void A_held_upgrade_button_rings_and_doesnt_buzz()
    {
        Player.money.Value = 1_000_000_000_000;
        var page = _game.Scene.Root.Add(new GoldUpgradePanel());
        _game.Run(.1);
        _game.Hold(page.Find<UpgradeRow>("DamageLevel").Find<PriceButton>(), 3);
        Assert.True(Player.goldDmg.Value > 20);
        Assert.InRange(_listener.Loudness, Music - 6, Music + 2);
        AssertNoBuzz();
    }

    /// <summary>The game can begin sounds in each of its steps, and four takes in turn repeat after four.</summary>
    void AssertNoBuzz()
    {
        var spectrum = new Spectrum(_listener.Left, Spectrum.Fine);
        Assert.InRange(spectrum.Lines(60), -3, 3);
        Assert.InRange(spectrum.Lines(15), -3, 3);
    }
}
