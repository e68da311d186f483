/*
 * Plays the game without music, records its effects and compares them with the level at which
 * music would be heard. Fights run for a minute through HearFight, and buttons are held in their
 * windows for some seconds. Both are measured for loudness and for tones that fast repetition
 * would create. A lower limit on the loudness keeps silence from passing.
 */
using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Forge;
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
        // Only effects may reach the listener, so music enters as a constant: a volume of .8 is 20
        // * log10(.8), about -1.9, which takes -18 to about -20.
        Player.playBGM.Value = false;
        // A fixed seed, so that the fights and their sounds don't vary with chance.
        BattleRandom.Ins.Seed(1);
        _listener = new(_game);
    }

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static RandomEquipManager Forge => RandomEquipManager.instance;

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
        // A growth of 1 stands for a beginner, who fights without skills.
        if (growth > 1) WearSkills();
        HearFight();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void So_does_a_late_one_with_a_pet_and_the_automatic_forge(bool forges)
    {
        LatePlayer.Begin();
        WearSkills();
        Player.equipMaterial.Value = 3000;
        Forge.Wishes.TakeAtOnce(7);
        Forge.Wishes.Grade = ForgeGrade.All.Count - 1;
        HearFight(forges ? Forge.StartCreateEquip : null);
        // Had the forge stopped early, part of the minute would have passed without its sounds and
        // the measurement would say little.
        Assert.Equal(forges, Forge.State == ForgeState.Running);
    }

    [Theory]
    [InlineData(GameScenePopupIndex.BasicUpgradePopup, 0, "DamageLevel")]
    [InlineData(GameScenePopupIndex.BasicUpgradePopup, 1, "one")]
    [InlineData(GameScenePopupIndex.BasicUpgradePopup, 2, "rise")]
    [InlineData(GameScenePopupIndex.BasicUpgradePopup, 3, "Forest")]
    [InlineData(GameScenePopupIndex.EquipmentPopup, 4, "reroll")]
    [InlineData(GameScenePopupIndex.EquipmentPopup, 6, "level up")]
    [InlineData(GameScenePopupIndex.EquipmentDetailPopup, null, "enchant")]
    [InlineData(GameScenePopupIndex.CharacterDetailPopup, null, "level up")]
    [InlineData(GameScenePopupIndex.TreePopup, null, "level up")]
    public void A_held_button_rings_softly_and_doesnt_buzz(GameScenePopupIndex window, int? page, string name)
    {
        _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        LatePlayer.Begin();
        // Money and materials are plentiful and levels low, so that the button can go on for the
        // whole time it is held.
        Player.money.Value = 1e27m;
        PlayerValues.Set("""
            heroCoin=900000000000000 enchantStone=900000000000000 classEquipReinforce=100000000 abilityDice=10000000 treeStone=100000000 treeGrowthLev=101 goldDmg=1
            warriorStone=10000000 forestCoin=10000000 forestTeamLevel=1 usedStatPoints=0 statDamageLevel=0 weaponLevel[0]=1 characterLevelArr[0]=1
            """);
        var shown = _game.Open(window);
        if (page is { } number) shown.Everything().OfType<TabPages>().First(static pages => pages.IsLive).Show(number);
        _game.Run(1);
        // Hidden pages can hold nodes of the same name, so only a live one counts.
        var found = shown.Everything().First(node => node.IsLive && node.Name == name);
        // The name belongs either to the button itself or to a node around a price button.
        var button = found as HoldableButton ?? found.Find<PriceButton>();
        // Forgets the second in which the window opened, so that only the held button is measured.
        _listener.Forget();
        // a held reroll would stop at something golden
        _game.Stepped += static () => Array.ForEach(Player.presetAbilityList[0], static slot => slot.Grade.Value = 1);
        _game.Hold(button, 4);
        // A held button may reach 2 above the music, while a fight has to stay 3 below it.
        Assert.InRange(_listener.Loudness, Music - 12, Music + 2);
        AssertNoBuzz();
    }

    static void WearSkills()
    {
        int[] skills = [0, 3, 4, 12, 15, 16, 17, 21];
        for (int i = 0; i < skills.Length; i++) Player.skillInventory[0][i].Value = skills[i];
    }

    void HearFight(Action? begun = null)
    {
        _game.Game.Load(new MainScene());
        // Runs after the scene has loaded, so that what it starts belongs to the recorded minute.
        begun?.Invoke();
        _game.Run(60);
        Assert.InRange(_listener.Loudness, Music - 15, Music - 3);
        Assert.InRange(_listener.Evenness(), 0, .05);
        AssertNoBuzz();
    }

    /// <summary>The game can begin sounds in each of its steps, and four takes in turn repeat after four.</summary>
    void AssertNoBuzz()
    {
        var spectrum = new Spectrum(_listener.Left, Spectrum.Fine);
        // With 60 steps a second, a sound begun in each step gives a tone at 60 Hz. Four takes in
        // turn repeat 60 / 4 = 15 times a second, hence the second check.
        Assert.InRange(spectrum.Lines(60), -3, 3);
        Assert.InRange(spectrum.Lines(15), -3, 3);
    }
}
