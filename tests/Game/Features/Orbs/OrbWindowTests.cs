/*
 * Drives the orb windows by named buttons and checks both the player values behind them and the
 * layout in two languages. The helpers Open, Press and Look default to the window in which an orb
 * is made, and other windows are passed by index. Start builds a game on a data folder that
 * belongs to the test, so a second Start on the same folder acts as a restart. The orb rules
 * themselves are reached through OrbMaking.Ins, which some tests use to skip clicks.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Orbs;

public sealed class OrbWindowTests : IDisposable
{
    /// <summary>
    /// The folder outlives a single game, which is what lets saved values reach the next one.
    /// </summary>
    readonly string _folder = Directory.CreateTempSubdirectory("tarnwick").FullName;
    HeadlessGame _game;

    public OrbWindowTests() => _game = Start();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static OrbMaking Making => OrbMaking.Ins;

    public void Dispose()
    {
        // The game is closed before the folder it saves into is deleted.
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void An_orb_left_half_made_is_finished_after_a_restart_and_a_worse_one_is_not_placed()
    {
        (Player.orbStone.Value, Player.orbSlot[0].Value) = (1, 1);
        Making.Begin();
        Open();
        Press("slot 1");
        _game.Answer();
        Press("try sun");
        // The orb has quality 1 and the slot already holds 1. An equal orb is not placed, so the
        // making stays open with nine tries.
        Press("main");
        Assert.Equal((1, 9, 1), (Making.Quality, Making.TriesLeft, Player.orbSlot[0].Value));

        _game.Dispose();
        _game = Start();
        Open();
        // The moon's first step is certain in this slot and lifts the saved orb from 1 to 2, now
        // better than the one in place.
        Press("try moon");
        Press("main");
        _game.Answer();
        Assert.Equal((2, false, false), (Player.orbSlot[0].Value, Making.IsUnderWay, PopupManager.instance.IsOpen(GameScenePopupIndex.OrbRerollPopup)));
    }

    [Fact]
    public void Every_state_fits()
    {
        (Player.orbStone.Value, Player.orbDust.Value) = (1_000_000, 1_000_000);
        foreach (string language in new[] { "en", "ko" })
        {
            _game.Scene.Terms.Language = language;
            (Player.orbSlot[0].Value, Player.orbSlot[1].Value, Player.orbSlot[2].Value) = (10, 6, 4);
            Making.Begin();
            Open();
            Look("choose", language);
            // The third slot can be chosen because the second holds 6, the grade that opens the
            // next one.
            Making.Choose(OrbSlot.All[2]);
            // The slot holds quality 4, so 3 + 2 = 5 is better, 1 + 2 = 3 is worse, and 5 + 5 = 10
            // is perfect.
            foreach (var (name, sun, moon, tries) in new[] { ("better", 3, 2, 4), ("worse", 1, 2, 0), ("perfect", 5, 5, 1) })
            {
                (Player.orbUpA.Value, Player.orbUpB.Value, Player.orbUpCnt.Value) = (sun, moon, tries);
                Look(name, language);
            }
            // Placing the perfect orb ends the making, without which Begin would refuse in the
            // second language. The slot values are set anew at the top of the loop because this
            // one is now 10.
            Making.Place();
            _game.Close(GameScenePopupIndex.OrbRerollPopup);
        }
    }

    [Fact]
    public void The_orbs_window_levels_up_pays_the_day_and_leads_to_a_new_orb()
    {
        (Player.stageClearIndex.Value, Player.orbGrowthLev.Value, Player.orbSoul.Value, Player.orbChapterSweep.Value, Player.orbSoulLimit.Value) = (1400, 399, 345, 1, 14_000);
        foreach (string language in new[] { "ko", "en" })
        {
            _game.Scene.Terms.Language = language;
            Open(GameScenePopupIndex.OrbPopup);
            Look("window", language, GameScenePopupIndex.OrbPopup);
        }
        // The order matters: levelling from 399 to 400 comes first, so the daily claim pays two
        // stones instead of one.
        foreach (string deed in new[] { "level up", "stones", "sweep" })
        {
            Press(deed, GameScenePopupIndex.OrbPopup);
            _game.Close(GameScenePopupIndex.ItemEarnPopup);
        }
        Assert.Equal((400, 2, 401, 14_400), (Player.orbGrowthLev.Value, Player.orbStone.Value, Player.orbSoul.Value, Player.orbSoulLimit.Value));

        Press("slot 5", GameScenePopupIndex.OrbPopup);
        Press("main", GameScenePopupIndex.OrbPopup);
        // Pressing main has begun an orb, which takes one of the two stones and opens the window
        // for making it.
        Assert.Equal((1, true), (Player.orbStone.Value, PopupManager.instance.IsOpen(GameScenePopupIndex.OrbRerollPopup)));
        PopupManager.instance.HidePopup(GameScenePopupIndex.OrbRerollPopup);
        Look("window at rest", "en", GameScenePopupIndex.OrbPopup);
    }

    [Fact]
    public void The_shop_asks_before_it_takes_her_pieces_and_gives_a_pouch_a_day()
    {
        Player.orbDust.Value = 12;
        Open(GameScenePopupIndex.OrbShopPopup);
        Press("buy", GameScenePopupIndex.OrbShopPopup);
        // Nothing is taken until the question is answered; then the price of 10 leaves 2.
        Assert.Equal(12, Player.orbDust.Value);
        _game.Answer();
        Assert.Equal((2, 1), (Player.orbDust.Value, Player.orbStone.Value));

        Player.adFree.Value = 2;
        // The second press of the day brings nothing, so dust rises only from 2 to 3. Closing the
        // reward window first clears the way for each press.
        for (int i = 0; i < 2; i++)
        {
            _game.Close(GameScenePopupIndex.ItemEarnPopup);
            Press("free_orbs", GameScenePopupIndex.OrbShopPopup);
        }
        Assert.Equal((3, 1), (Player.orbDust.Value, Player.buyCntOrbFreePack.Value));
    }

    void Open(GameScenePopupIndex window = GameScenePopupIndex.OrbRerollPopup) => _game.Open(window);

    void Look(string state, string language, GameScenePopupIndex window = GameScenePopupIndex.OrbRerollPopup)
    {
        // The short run gives the window time to settle before it is checked.
        _game.Run(.6);
        Screens.Check(_game, PopupManager.instance.Find(window), $"orb-{state}-{language}", 1280, 720);
    }

    void Press(string name, GameScenePopupIndex window = GameScenePopupIndex.OrbRerollPopup) => _game.Press(name, window);

    HeadlessGame Start()
    {
        var game = new HeadlessGame(new() { DataFolder = _folder, PlaysByItself = true });
        game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        return game;
    }
}
