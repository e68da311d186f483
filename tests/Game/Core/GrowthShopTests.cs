/*
 * Buys every listed kind of growth directly from the game's logic and checks that a purchase is
 * stored whole, raises the power at once and reaches the server in time. Purchases pairs each
 * kind's buying action with the numbers it changes, and the tests look both up by name. MakeRich
 * has to run before a purchase, which is then posted to the scene so that it happens inside a
 * step.
 */
using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.Features.Skills;
using Tarnwick.Game.Features.Upgrades;
using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Core;

/// <summary>Everything that growth is bought by, without any window.</summary>
public sealed class GrowthShopTests : IDisposable
{
    /// <summary>A warrior of the forest, whom the seal and the team help.</summary>
    const int Leader = 5;

    /// <summary>
    /// The state lists what is paid as well as what is gained, since a purchase torn in two shows
    /// only when both are compared.
    /// </summary>
    static readonly Dictionary<string, Purchase> Purchases = new()
    {
        ["gold"] = new(static () => GoldUpgrade.All[0].Buy(10), static player => [player.money.Value, player.goldDmg.Value]),
        ["points"] = new(static () => StatPoint.All[0].Spend(3) > 0, static player => [player.usedStatPoints.Value, player.statDamageLevel.Value]),
        ["seal"] = new(static () => ClassSeal.All[0].Reinforce(), static player => [player.warriorStone.Value, player.warriorSealLev.Value]),
        ["team"] = new(static () => TeamReinforcement.All[0].Reinforce(), static player => [player.forestCoin.Value, player.forestTeamLevel.Value]),
        ["level"] = new(static () => CharacterLevelUp.Rise(Leader), static player => [player.heroCoin.Value, player.characterLevelArr[Leader].Value, player.repeatCharacterLvUp.Value]),
        ["awakening"] = new(static () => CharacterAwakening.Awaken(Leader), static player => [player.characterCount[Leader].Value, player.characterAwakeningArr[Leader].Value]),
        ["skill"] = new(static () => SkillGrowth.Upgrade(0), static player => [player.skillCount[0].Value, player.skillLevel[0].Value]),
    };

    readonly HeadlessGame _game = new();

    public static TheoryData<string> Kinds => [.. Purchases.Keys];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose() => _game.Dispose();

    [Theory]
    [MemberData(nameof(Kinds))]
    public void A_purchase_is_whole_or_absent_wherever_a_kill_falls(string kind)
    {
        MakeRich();
        var (buy, state) = Purchases[kind];
        List<decimal[]> left = [state(Player)];
        var delays = DB_Pref.Store.Delays;
        // Wraps the store's own delay, so that after each save a new player's data is read from
        // the store, just as a start after a kill at that moment would find it.
        DB_Pref.Store.Delays = save => delays(() =>
        {
            save();
            left.Add(state(new DB_PlayerGameData()));
        });
        ZtGameSetting.Ins.i_pref_save_interval_count = 0;

        _game.Scene.Post(() => Assert.True(buy()));
        _game.Step();
        // The very first save must already hold the purchase.
        Assert.NotEqual(left[0], left[1]);
        // No save may show the price without the gain, or the other way round.
        Assert.All(left.Skip(1), after => Assert.Equal(state(Player), after));
    }

    /// <summary>
    /// Kinds with 1 in the first column are sent at once, so request 0 holds their first purchase
    /// only, such as skill level 2. The others wait and send both together: gold 2 x 10 = 20,
    /// points 2 x 3 = 6.
    /// </summary>
    [Theory]
    [InlineData("gold", 0, 1, "guDmg", 20)]
    [InlineData("points", 0, 1, "suDmg", 6)]
    [InlineData("seal", 0, 0, "", 0)]
    [InlineData("team", 0, 1, "foreTeamLv", 2)]
    [InlineData("level", 0, 1, "chaLev5", 3)]
    [InlineData("awakening", 1, 1, "chaAwk5", 1)]
    [InlineData("skill", 1, 1, "skilLev0", 2)]
    public void The_stats_follow_at_once_and_the_server_when_its_time_has_come(string kind, int savesAtOnce, int saves, string key, int sent)
    {
        using var server = new ServerInMemory();
        server.Serve(_game, "abc");
        MakeRich();
        // Gives requests set off by the preparation time to go out, so that clearing the list
        // leaves only those of the purchases.
        _game.Run(3);
        server.Requests.Clear();
        double power = PlayerStatManager.instance.Power;

        _game.Scene.Post(() => Purchases[kind].Buy());
        _game.Run(.5);
        Assert.True(PlayerStatManager.instance.Power > power);
        _game.Scene.Post(() => Purchases[kind].Buy());
        // Now 0.9 seconds after the second purchase, still too early for kinds that wait; the next
        // 0.2 seconds bring their request.
        _game.Run(.9);
        Assert.Equal(savesAtOnce, server.Requests.Count);
        _game.Run(.2);
        Assert.Equal(saves, server.Requests.Count);
        if (saves > 0) Assert.Equal($"{sent}", server.Requests[0][key]);
    }

    static void MakeRich()
    {
        // The order of the chain matters: each value must convert implicitly to the type on its
        // left, so wider types stand further left.
        Player.money.Value = Player.playerLevel.Value = Player.warriorStone.Value = Player.forestCoin.Value = 1_000_000;
        Player.heroCoin.Value = Player.characterCount[Leader].Value = Player.skillCount[0].Value = 1_000_000;
        Player.characterUnlockArr[Leader].Value = Player.characterLevelArr[Leader].Value = Player.skillLevel[0].Value = 1;
        Player.equippedCharacter.Value = Leader;
        // The stats are built anew only after the values are set, so that the power compared later
        // starts from this wealth.
        PlayerStatManager.instance.InitStat();
        GlobalEventModule.EmitEvent(PlayerStat.OnPowerChanged);
    }

    sealed record Purchase(Func<bool> Buy, Func<DB_PlayerGameData, decimal[]> State);
}
