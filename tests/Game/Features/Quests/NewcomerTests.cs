using Tarnwick.Game.App;
using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Quests;

/// <summary>The first steps in the real window, with everybody who has something to say.</summary>
public class NewcomerTests
{
    const int FirstSteps = 30, TalksByThen = 14;
    const double LongestWait = 900;

    static int Quest => DB_PlayerGameData.Ins.questGuideNumber.Value;

    /// <summary>She does nothing of her own accord: she presses what the hand shows, gives the first answer, and closes what has been seen.</summary>
    [Fact]
    public void The_hand_is_all_that_a_newcomer_needs()
    {
        using var game = new HeadlessGame(new());
        game.Game.Load(new MainScene());
        var hand = game.Find<PointerLayer>();
        while (Quest < FirstSteps)
        {
            var (quest, begun) = (Quest, game.Scene.Clock.Time);
            while (Quest == quest)
            {
                Assert.True(game.Scene.Clock.Time - begun < LongestWait, $"Quest {quest + 1}, {QuestManager.instance.Present.Kind.Type}: the hand on '{hand.Target?.Name}'.");
                game.Run(1);
                int news = game.Scene.Root.Everything().Count(static node => node.IsLive && node is UnlockBanner or TalkView { IsLive: true } or ItemEarnPopup { IsLive: true });
                Assert.InRange(news, 0, 1);
                if (news > 0) game.Press(Key.Enter);
                else if (SelectCharacter.instance.IsChoosing) SelectCharacter.instance.SelectCharacterFnc(1);
                else if (hand.Target is { } target) game.Click(target);
                else game.Press(Key.Space);
            }
        }
        Assert.True(DB_PlayerGameData.Ins.npcDialogueCnt.Value >= TalksByThen);
    }

    [Fact]
    public void Enter_once_too_often_opens_no_chat_that_she_cannot_write_in()
    {
        using var game = new HeadlessGame();
        game.Game.Load(new MainScene());
        game.Run(.5);
        game.Press(Key.Enter);
        Assert.Empty(PopupManager.instance.popupGoStack);
        DB_PlayerGameData.Ins.questGuideNumber.Value = ZtGameSetting.Ins.i_chat_need_lv;
        game.Press(Key.Enter);
        Assert.Equal([GameScenePopupIndex.ChatPopup], PopupManager.instance.popupGoStack);
    }
}
