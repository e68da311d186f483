/*
 * Plays the offer window through the real main scene, with an in-memory server standing behind the
 * purchase. The long story earns an offer from a boss victory, checks what holds its window back,
 * then closes it, finds it again by its mark on the HUD and buys it. A second test measures the
 * quiet time needed before a window opens by itself, and a last one checks the layout in two
 * languages. Time moves only through _game, so the lengths passed to Run are part of what is
 * tested.
 */
using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Hud;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Offers;

public sealed class OfferStoryTests : IDisposable
{
    readonly HeadlessGame _game = new(new GameOptions());
    readonly ServerInMemory _server = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static bool IsOpen => PopupManager.instance.IsOpen(GameScenePopupIndex.HotDealPopup);

    public void Dispose()
    {
        _game.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void A_stage_brings_an_offer_that_she_closes_finds_again_buys_and_never_sees_any_more()
    {
        _server.Serve(_game, "guest");
        Player.fSelCha.Value = Player.equippedCharacter.Value = 1;
        Player.questGuideNumber.Value = 33;
        // the friend would have much to say first
        ZtGameSetting.Ins.i_lock_npc_guide = 1;
        Player.playerExp.Value = 1;
        Player.stageClearIndex.Value = Player.currentStageIndex.Value = 9;
        _game.Game.Load(new MainScene());
        _game.Run(2);
        Assert.False(IsOpen);

        // a reward window is seen to its end first
        PopupManager.instance.HidePopupAll();
        ItemEarnPopup.ShowPopup([new("diamond", 5)]);
        // The victory at stage 9 earns the offer of slot 1, which is bought at the end of the
        // story. The reward window is still open here and holds it back.
        BossVictory.Take(9);
        _game.Run(2);
        Assert.False(IsOpen);
        PopupManager.instance.HidePopupAll();
        // Unlock effects come before the offer as well; Enter dismisses them one after another
        // until none is waiting.
        while (UnlockEffectManager.instance.Waiting.Count > 0)
        {
            _game.Run(2);
            Assert.False(IsOpen);
            _game.Press(Key.Enter);
        }
        // and a newcomer is not stopped on her way
        PopupManager.instance.Popup(GameScenePopupIndex.BasicUpgradePopup);
        _game.Run(2);
        Assert.False(IsOpen);
        PopupManager.instance.HidePopupAll();
        // A boss fight delays the window even when no other window is open.
        CurrentFight.Ins.dungeonType = DungeonType.NORMAL_BOSS;
        _game.Run(2);
        Assert.False(IsOpen);
        CurrentFight.Ins.dungeonType = DungeonType.NORMAL;
        // Eight quiet seconds are still too few here. The loop further down steps until the window
        // opens and would not end if it never did.
        _game.Run(8);
        Assert.False(IsOpen);
        _game.KeepPicture("waiting offer");
        while (!IsOpen) _game.Step();
        // her click was meant for something else
        var price = PopupManager.instance.Find(GameScenePopupIndex.HotDealPopup)!.Find<DeedButton>("buy");
        // A click right after the window appears is refused, so a press aimed at the game beneath
        // cannot start a purchase.
        Assert.Throws<InvalidOperationException>(() => _game.Click(price));
        _game.Run(1);
        // Enter must not buy either, even a second later: no store node may appear.
        _game.Press(Key.Enter);
        _game.Run(.5);
        Assert.DoesNotContain(_game.Scene.Root.Kids, static node => node.Name == "store");
        _game.KeepPicture("offer");

        PopupManager.instance.HidePopupAll();
        _game.Run(3);
        Assert.False(IsOpen);
        _game.KeepPicture("hud");
        var mark = _game.Find<OfferMark>();
        // The remaining time must lie between 23:59:00 and 23:59:59. Much longer waits earlier in
        // the story would push it below that and break this check.
        Assert.Contains(mark.Everything().OfType<Label>(), static label => label.Text.StartsWith("23:59:", StringComparison.Ordinal));

        _game.Click(mark);
        _game.Run(.5);
        _game.Click(PopupManager.instance.Find(GameScenePopupIndex.HotDealPopup)!.Find<DeedButton>("buy"));
        _game.Run(.5);
        _game.Click(_game.Find<Node>("store").Find<Button>("buy"));
        _game.Run(3);
        // Buying marks the slot as bought and clears its end, which is why the mark disappears and
        // a new OfferOnce(1) brings nothing.
        Assert.Equal((1, 0L), (LimitedOffer.Of(1).Bought.Value, LimitedOffer.Of(1).End.Value));
        Assert.False(IsOpen);
        Assert.False(mark.Active);
        ShopManager.instance.OfferOnce(1);
        Assert.Empty(LimitedOffers.Ins.Running);
    }

    [Fact]
    public void None_opens_by_itself_while_she_presses_nor_soon_after_another_one()
    {
        Player.fSelCha.Value = Player.equippedCharacter.Value = 1;
        Player.questGuideNumber.Value = 33;
        ZtGameSetting.Ins.i_lock_npc_guide = 1;
        _game.Game.Load(new MainScene());
        ShopManager.instance.OfferOnce(1);
        // Run stands in the loop's step, so it follows each press, the last one too. The window is
        // still closed 1.5 seconds after the last key and open one second later, at 2.5.
        for (int i = 0; i < 10; i++, _game.Run(1.5)) _game.Press(Key.Q);
        Assert.False(IsOpen);
        _game.Run(1);
        Assert.True(IsOpen);
        ShopManager.instance.OfferOnce(2);
        PopupManager.instance.HidePopupAll();
        _game.Run(240);
        Assert.False(IsOpen);
        // After 240 seconds the second offer still waits, and after 310 it is open, so the pause
        // between two windows ends somewhere in between.
        _game.Run(70);
        Assert.True(IsOpen);
    }

    /// <summary>One with a heroine, one with many goods, one with few, and all others beside them.</summary>
    [Theory]
    [InlineData("en")]
    [InlineData("ko")]
    public void All_offers_fit(string language)
    {
        _game.Scene.Root.Add(new WindowLayer(PopupManager.instance));
        _game.Scene.Terms.Language = language;
        // Every slot is started first, so the four opened below are shown with all the others
        // beside them.
        foreach (var offer in LimitedOffer.All) ShopManager.instance.OfferOnce(offer.Slot);
        foreach (int slot in new[] { 40, 55, 104, 119 })
        {
            _game.Open(GameScenePopupIndex.HotDealPopup, slot);
            Screens.Check(_game, PopupManager.instance.Find(GameScenePopupIndex.HotDealPopup)!, $"offer{slot}-{language}", 1920, 1080);
        }
    }
}
