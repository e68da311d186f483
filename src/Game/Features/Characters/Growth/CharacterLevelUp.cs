namespace Tarnwick.Game.Features.Characters;

/// <summary>Hero coins raise a heroine, one level after the other.</summary>
public static class CharacterLevelUp
{
    public const int Highest = 100;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>The price of her next level. It is reckoned in single precision, as the prices that players know.</summary>
    public static long GetCostHeroCoin(int index)
    {
        int level = Player.characterLevelArr[index].Value;
        return (long)(Steepness(CharacterInfoManager.instance.characters[index].characterRank) * level * level + 4 * level + 16);
    }

    public static bool IsFull(int index) => Player.characterLevelArr[index].Value >= Highest;

    public static bool CanRise(int index) =>
        CharacterInfo.IsOwned(index) && !IsFull(index) && Player.heroCoin.Value >= GetCostHeroCoin(index);

    public static bool Rise(int index)
    {
        if (!CanRise(index)) return false;
        GrowthShop.Ins.Buy(GoodsType.HeroCoin, GetCostHeroCoin(index), () =>
        {
            Player.characterLevelArr[index].Value++;
            Player.repeatCharacterLvUp.Value++;
            LevelSums.ClassTotalLevelSet();
            LevelSums.TeamTotalLevelSet();
        }, CloudSaveReason.HeroineLevelled);
        CharacterGrowth.TellAll();
        return true;
    }

    static float Steepness(CharacterRank rank) => rank switch
    {
        CharacterRank.C => 1,
        CharacterRank.R => 128,
        CharacterRank.SR => 907.4927f,
        _ => 2187,
    };
}
