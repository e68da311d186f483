using Tarnwick.Game.App;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Quests;

public class WishTests
{
    const double LongestWait = 30;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>Those that ask for a look or a press, whatever the player has.</summary>
    [Fact]
    public void The_hand_leads_to_what_a_friend_wishes()
    {
        using var game = new HeadlessGame(new());
        LatePlayer.Begin();
        (Player.fSelCha.Value, Player.npcDialogueRewardCnt.Value) = (1, 3);
        int[] wishes = [18, 24, 31, 32, 33, 36, 37];
        Wish(wishes[0]);
        game.Game.Load(new MainScene());
        var (hand, quests) = (game.Find<PointerLayer>(), QuestManager.instance);
        foreach (int wish in wishes)
        {
            Wish(wish);
            for (double begun = game.Scene.Clock.Time; !quests.IsDone;)
            {
                Assert.True(game.Scene.Clock.Time - begun < LongestWait, $"{quests.Present.Kind.Type}: the hand on '{hand.Target?.Name}'.");
                game.Run(1);
                if (UI_PopUp.iPopUpCnt > 0) game.Answer();
                else if (hand.Target is { } target) game.ClickAt(target);
                else game.Press(Key.Enter);
            }
            PopupManager.instance.HidePopupAll();
            game.Run(1);
        }
    }

    static void Wish(int number)
    {
        Player.npcDialogueCnt.Value = TalkBook.SecondBegins + 3 * number + 2;
        (Player.questLikeAbilityNumber.Value, Player.questLikeAbilityCount.Value) = (number, 0);
    }
}
