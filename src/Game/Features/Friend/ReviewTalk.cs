/*
 * Runs a short branching talk in one popup, where each answer replaces the line or ends the talk.
 * Both first answers lead to the question about the store, "No" by way of one more line.
 */
using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Friend;

/// <summary>Soleil asks once how the player likes it here, and whether she would write that in the store.</summary>
static class ReviewTalk
{
    public static void Begin() => UI_NpcPopUp.MakePopUp(Line("New/Talk_Review0", Answer("Yes", Ask), Answer("No", Promise)));

    static void Ask() => Say(Line("New/Talk_Review1", Answer("Yep", Write), Answer("Hate", Thank)));

    static void Promise() => Say(Line("New/Talk_Review2", Answer("Yep", Ask)));

    static void Thank() => Say(Line("New/Talk_Review3", Answer("Yep", End)));

    static void Write()
    {
        // Ends the talk before the store is opened, as the player may leave the game there.
        End();
        ZtServerAction.Ins.OPEN_STORE();
    }

    static void End() => FriendTalks.instance.End(UI_NpcPopUp.Current!);

    /// <summary>
    /// Needs the popup that Begin opened, since it changes that one instead of making another.
    /// </summary>
    static void Say(NpcLine line) => UI_NpcPopUp.Current!.ChangeNpcPopup(line);

    static NpcAnswer Answer(string word, Action chosen) => FriendLine.Answer($"New/Talk_Quest_Button_{word}", chosen);

    static NpcLine Line(string words, NpcAnswer ok, NpcAnswer? cancel = null) =>
        FriendLine.Of(Affinity.Soleil, words) with { Ok = ok, Cancel = cancel, HidesAffinity = true };
}
