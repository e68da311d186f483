using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Hud;

namespace Tarnwick.Game.Features.Gifts;

/// <summary>The gift boxes of a new account, as she meets them beside the fight.</summary>
public class GiftBoxTests
{
    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    [Fact]
    public void A_box_goes_on_from_its_last_full_minute_pays_once_and_brings_the_next_one()
    {
        string folder = Directory.CreateTempSubdirectory("tarnwick-").FullName;
        using (var game = Start(folder))
        {
            GameManager.instance.GiftBoxes.Begin();
            game.Run(100);
            Assert.Matches("0:5[01]", TextBelow(game));
            game.Click(game.Find<GiftMark>());
            Assert.Equal((0, 2), (Player.diamond.Value, Player.bossBoxRewardCount.Value));
        }
        using (var game = Start(folder))
        {
            game.Run(1.5);
            Assert.Matches("1:2[89]", TextBelow(game));
            PopupManager.instance.Popup(GameScenePopupIndex.MenuPopup);
            game.Run(90);
            PopupManager.instance.HidePopupAll();
            game.Run(.5);
            Assert.Equal("Open", TextBelow(game));
            game.Click(game.Find<GiftMark>());
            Assert.Equal((8000, 300), (Player.diamond.Value, Player.characterSummonTicket.Value));
            Assert.Equal((110, 1), (Player.bossBoxRewardCount.Value, Player.bossBoxRewardCount1.Value));
            Assert.Equal(["Gifts/FirstOpened", "Gifts/SecondComes"], ListenAfterRewards(game));
            Assert.StartsWith("19:", TextBelow(game));
        }
        Directory.Delete(folder, recursive: true);
    }

    static HeadlessGame Start(string folder)
    {
        var game = new HeadlessGame(new() { DataFolder = folder, PlaysByItself = true });
        Player.questGuideNumber.Value = 3;
        game.Game.Load(new MainScene());
        ZtGameSetting.Ins.i_reward_box_cool = 150;
        return game;
    }

    static string TextBelow(HeadlessGame game) => game.Find<GiftMark>().Everything().OfType<Label>().First().Text;

    /// <summary>What the friend says, in its order. As long as the rewards cover it she says nothing.</summary>
    static List<string> ListenAfterRewards(HeadlessGame game)
    {
        List<string> said = [];
        game.Stepped = () =>
        {
            if (GameManager.instance.soulmessage.Now is not { } remark || said.LastOrDefault() == remark.TextTerm) return;
            Assert.False(PopupManager.instance.IsOpen(GameScenePopupIndex.ItemEarnPopup));
            said.Add(remark.TextTerm);
        };
        game.Run(16);
        game.Stepped = null;
        return said;
    }
}
