using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.Features.Summon;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Quests;

/// <summary>Listens to everybody, gives the first answer, and takes the gifts of a growing friendship.</summary>
static class TalkingPlayer
{
    const int Starter = 1;

    public static void Listen()
    {
        if (UnlockEffectManager.instance.Waiting.Count > 0) UnlockEffectManager.instance.HidePopup();
        UI_NpcPopUp.Current?.CLICK_OK();
        if (SelectCharacter.instance.IsChoosing) SelectCharacter.instance.SelectCharacterFnc(Starter);
        AffinityGift.OfGauge.FirstOrDefault(static gift => gift.IsReady)?.Take();
        if (!Affinity.IsSecondGauge && Affinity.Now == Affinity.Fondest) FriendsChoice.Choose(FriendsChoice.Heroines.First());
    }
}
