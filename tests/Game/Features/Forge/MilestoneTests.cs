/*
 * Checks the windows reached from the cards on the forge's extras page, above all the rewards for
 * items made. Follow opens that page, clicks a card and returns the window behind it, while Look
 * opens a window directly and checks its layout. Both go through Open, which lets time run before
 * the window is used.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>The forge's extras, for somebody who has made many items and never looked there.</summary>
public sealed class MilestoneTests : ForgeTest
{
    /// <summary>
    /// No main scene is loaded here, so the windows need a layer of their own to be drawn and
    /// clicked.
    /// </summary>
    public MilestoneTests() => Game.Scene.Root.Add(new WindowLayer(PopupManager.instance));

    [Fact]
    public void All_that_the_anvil_ever_earned_is_claimed_rung_by_rung()
    {
        (Player.allCreateCount.Value, Player.treasureIslandKey.Value) = (9000, 0);
        var window = Follow("milestones", GameScenePopupIndex.ForgeAccPopup);
        for (int rung = 0; rung < Milestones.Rewards.Rows.Count; rung++)
        {
            Assert.Equal(rung, Player.forgeAccRwdCnt.Value);
            // With 9,000 items made no rung is out of reach, yet exactly one claim button may be
            // live at a time: rungs are claimed in order.
            Game.Click(Assert.Single(window.Everything().OfType<DeedButton>(), static button => button.Name == "claim" && button.IsLive));
            // the tick is seen to land first
            Game.Run(1.1);
            // The window with the reward is dismissed before the next rung is tried.
            Game.Click(PopupManager.instance.Find(GameScenePopupIndex.ItemEarnPopup).Find<Button>("main"));
            Game.Run(.5);
        }
        // The sums of all rungs together, so a reward skipped or paid twice would show.
        Assert.Equal((16_400, 3, 100, 600), (Player.diamond.Value, Player.treasureIslandKey.Value, Player.characterSummonTicket.Value, Player.characterPickUpTicket.Value));
        Assert.Equal((200, 200, 200), (Player.weaponSummonTicket.Value, Player.accessorySummonTicket.Value, Player.skillSummonTicket.Value));
        Assert.Equal(5, Player.characterCount.Skip(24).Sum(static copies => copies.Value));
        Assert.DoesNotContain(window.Everything().OfType<DeedButton>(), static button => button.Name == "claim" && button.IsLive);

        PopupManager.instance.HidePopupAll();
        Game.Run(.5);
        Assert.True(Follow("pass", GameScenePopupIndex.ForgingPassPopup).IsLive);
    }

    [Theory]
    [InlineData("en")]
    [InlineData("ko")]
    public void Its_windows_fit_wherever_she_stands(string language)
    {
        Game.Scene.Terms.Language = language;
        // Pairs of items made and rungs claimed, from a fresh start to the 9,000 that reach every
        // rung.
        foreach (var (made, claimed) in new[] { (0, 0), (1240, 5), (8000, 13), (9000, 14) })
        {
            (Player.allCreateCount.Value, Player.forgeAccRwdCnt.Value, Player.anvilLevel.Value) = (made, claimed, 12);
            Look(GameScenePopupIndex.ForgeAccPopup, $"milestones-{made}-{language}");
            Look(GameScenePopupIndex.RanodmEquipSlotPopup, $"extras-{made}-{language}", ForgePage.Extras);
        }
    }

    /// <summary>From its card among the forge's extras.</summary>
    PopupObjectParent Follow(string card, GameScenePopupIndex window)
    {
        Game.Click(Open(GameScenePopupIndex.RanodmEquipSlotPopup, ForgePage.Extras).Find<Button>(card));
        Game.Run(.8);
        return PopupManager.instance.Find(window);
    }

    void Look(GameScenePopupIndex index, string name, object? page = null)
    {
        Screens.Check(Game, Open(index, page), name, 1920, 1080);
        // Closed again with time to vanish, so that the next look does not find this window still
        // there.
        PopupManager.instance.HidePopupAll();
        Game.Run(.4);
    }

    PopupObjectParent Open(GameScenePopupIndex index, object? page = null)
    {
        Player.questGuideNumber.Value = 253;
        PopupManager.instance.Popup(index, page);
        Game.Run(.8);
        return PopupManager.instance.Find(index);
    }
}
