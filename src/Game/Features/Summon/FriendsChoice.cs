using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Characters;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Summon;

/// <summary>The last gift of a friend who can't be fonder: one heroine, whom the player chooses.</summary>
public static class FriendsChoice
{
    const int GiftsBefore = 2, LastCommonHeroine = 12;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static IEnumerable<int> Heroines => CharacterInfoManager.instance.characters
        .Where(static heroine => heroine.characterRank == CharacterRank.SR).Select(static heroine => heroine.index);

    /// <summary>She may choose now.</summary>
    public static bool IsReady => Affinity.Now == Affinity.Fondest && Player.npcDialogueRewardCnt.Value == GiftsBefore;

    /// <summary>Tells the player what is missing.</summary>
    public static bool AskWhetherReady()
    {
        if (IsReady) return true;
        if (Player.npcDialogueRewardCnt.Value < GiftsBefore) UI_Controller.Ins.ShowToastForScene("New/Att_Daily_Warning");
        else if (Affinity.Now < Affinity.Fondest) UI_Controller.Ins.ShowToastForScene("New/SR_Select_NotEnough");
        return false;
    }

    /// <summary>She joins, and leads if nobody as good does.</summary>
    public static bool Choose(int heroine)
    {
        if (!IsReady || !Heroines.Contains(heroine)) return false;
        DB_Pref.SaveTogether(() =>
        {
            Player.npcDialogueCnt.Value++;
            Player.npcDialogueRewardCnt.Value = GiftsBefore + 1;
            CharacterGrant.Give(heroine);
        });
        if (Player.equippedCharacter.Value <= LastCommonHeroine)
        {
            CharacterEquipManager.instance.currentIndex = heroine;
            CharacterEquipManager.instance.MainCharacterEquip();
        }
        ZtAppServices.Ins.LogEvent_TutorialComplete();
        ZtAppServices.Ins.LogEvent("REWARD_LOVE_1_COMPLETE");
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        GameManager.instance.UpdateUI();
        return true;
    }
}
