using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Characters;

/// <summary>Diamonds for meeting a heroine, once for each.</summary>
public static class FirstOwnerReward
{
    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static GoodsAmount Of(CharacterRank rank) => new(GoodsType.Diamond, rank switch
    {
        CharacterRank.C => 500,
        CharacterRank.R => 1000,
        CharacterRank.SR => 1500,
        _ => 3000,
    });

    /// <summary>Whether lists mark her.</summary>
    public static bool IsMarked(int index) => IsUnclaimed(index) && QuestGate.IsOpen("Heroines/FirstRewardMark");

    public static bool CanClaim(int index) => IsUnclaimed(index) && QuestGate.IsOpen("Heroines/FirstReward");

    public static void GetFirstReward(int index)
    {
        if (!IsUnclaimed(index)) return;
        var diamonds = Of(CharacterInfoManager.instance.characters[index].characterRank);
        DB_Pref.SaveTogether(() =>
        {
            Player.characterFirstRwdArr[index].Value = 1;
            diamonds.Give();
        });
        GlobalEventModule.EmitEvent(DataChanged.OnDiamondChanged);
        ItemEarnPopup.ShowPopup([diamonds.AsReward]);
    }

    static bool IsUnclaimed(int index) => CharacterInfo.IsOwned(index) && Player.characterFirstRwdArr[index].Value == 0;
}
