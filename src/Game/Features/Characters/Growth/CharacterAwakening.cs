using Tarnwick.Game.Battle;
using Tarnwick.Game.Data;
using Tarnwick.Game.Net;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Characters;

/// <summary>Further copies of a heroine awaken her, ten times.</summary>
public static class CharacterAwakening
{
    public const int Highest = 10;

    const int Unreachable = 999_999_999;

    static readonly int[][] Costs = GameTable.Open("awakening-costs.csv")
        .Read(static row => Enum.GetNames<CharacterRank>().Select(rank => row.Int(rank)).ToArray());

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>Copies that her next awakening takes.</summary>
    public static int GetCostAwakening(int index)
    {
        int awakening = Player.characterAwakeningArr[index].Value;
        return awakening < Highest ? Costs[awakening][(int)CharacterInfoManager.instance.characters[index].characterRank] : Unreachable;
    }

    public static bool IsFull(int index) => Player.characterAwakeningArr[index].Value >= Highest;

    public static bool CanAwaken(int index) =>
        CharacterInfo.IsOwned(index) && Player.characterCount[index].Value >= GetCostAwakening(index);

    public static bool Awaken(int index)
    {
        if (!CanAwaken(index)) return false;
        GrowthShop.Ins.Buy(Player.characterCount[index], GetCostAwakening(index), () =>
        {
            Player.characterAwakeningArr[index].Value++;
            Player.repeatPromoteCharacter.Value++;
        });
        CharacterGrowth.TellAll();
        GlobalEventModule.EmitEvent(DataChanged.OnCollectionChanged);
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.HeroineAwakened, false);
        if (GameManager.instance.CheckUR5Awaken()) GameManager.instance.CheckFateContents();
        return true;
    }
}
