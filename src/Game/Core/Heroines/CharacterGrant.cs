using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Core;

/// <summary>The one way in which heroines come to the player, whoever sends them.</summary>
public static class CharacterGrant
{
    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>Gives copies of her, tells everybody if she is new, and returns what a reward window shows.</summary>
    /// <param name="startsOffers">Whether a new one brings the offer of her awakening.</param>
    public static ItemEarnDataContainer Give(int index, int copies = 1, bool startsOffers = false)
    {
        bool isNew = false;
        DB_Pref.SaveTogether(() => isNew = Record(index, copies));
        if (isNew)
        {
            if (startsOffers) AwakeningOffers.Start();
            GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
            GlobalEventModule.EmitEvent(PlayerStat.OnPowerChanged);
            GlobalEventModule.EmitEvent(DataChanged.OnCollectionChanged);
        }
        return new($"character{CharacterInfoManager.instance.characters[index].characterRank}", copies, index);
    }

    /// <summary>Only writes it down, for those who tell of many at once. True if she is new.</summary>
    public static bool Record(int index, int copies = 1)
    {
        bool isNew = Player.characterUnlockArr[index].Value == 0;
        if (isNew) Player.characterLevelArr[index].Value = Player.characterUnlockArr[index].Value = 1;
        Player.characterCount[index].Amount += copies;
        return isNew;
    }
}
