using Tarnwick.Game.App;
using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Quests;

/// <summary>The first steps in the real window, with everybody who has something to say.</summary>
public class NewcomerTests
{
    const int FirstSteps = 30, TalksByThen = 14, QuestsInAHurry = 5;
    const double LongestWait = 900, SecondsInAHurry = 300;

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

    /// <summary>She presses Space, Enter and now and then Esc, faster than she reads, and follows the hand where they don't get her on.</summary>
    [Fact]
    public void Who_hurries_buys_sends_and_leaves_nothing()
    {
        using var game = new HeadlessGame(new());
        using var server = new ServerInMemory();
        server.Serve(game, "guest");
        List<string> faults = [];
        game.Game.Quits += () => faults.Add("quits");
        OS_Support.Ins.AddressOpened += address => faults.Add($"opens {address}");
        game.Game.Load(new MainScene());
        var hand = game.Find<PointerLayer>();
        var random = new Random(7);
        while (game.Scene.Clock.RealTime < SecondsInAHurry)
        {
            if (SelectCharacter.instance.IsChoosing) SelectCharacter.instance.SelectCharacterFnc(1);
            else if (hand.Target is { } target && random.Next(8) == 0) game.ClickAt(target);
            else game.Press(random.Next(20) switch { < 10 => Key.Space, < 19 => Key.Enter, _ => Key.Escape });
            game.Run(random.NextDouble() < .7 ? random.NextDouble() * .4 : random.NextDouble() * 4);
            if (game.Scene.Root.Kids.Any(static node => node.Name is "store" or "break")) faults.Add($"is before the system's screen at quest {Quest + 1}");
        }
        Assert.Empty(faults);
        Assert.DoesNotContain(server.Actions, static action => action.StartsWith("payload", StringComparison.Ordinal));
        Assert.True(Quest >= QuestsInAHurry);
    }

    [Fact]
    public void Enter_opens_the_chat_for_who_may_write_and_not_when_it_was_meant_for_a_dialog()
    {
        using var game = new HeadlessGame();
        game.Game.Load(new MainScene());
        game.Run(2.5);
        game.Press(Key.Enter);
        Assert.Empty(PopupManager.instance.popupGoStack);
        DB_PlayerGameData.Ins.questGuideNumber.Value = ZtGameSetting.Ins.i_chat_need_lv;
        ItemEarnPopup.ShowPopup([new("diamond", 5)]);
        game.Run(.5);
        for (int i = 0; i < 4; i++, game.Run(1)) game.Press(Key.Enter);
        Assert.Empty(PopupManager.instance.popupGoStack);
        game.Run(1.5);
        game.Press(Key.Enter);
        Assert.Equal([GameScenePopupIndex.ChatPopup], PopupManager.instance.popupGoStack);
    }
}
