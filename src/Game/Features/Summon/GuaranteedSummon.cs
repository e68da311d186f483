namespace Tarnwick.Game.Features.Summon;

/// <summary>Hero souls bring a heroine of one of the two highest ranks, of the class that the player wants.</summary>
public static class GuaranteedSummon
{
    /// <summary>Wizards who don't answer here.</summary>
    static readonly int[] Early = [87, 88];

    public static GoodsAmount Price { get; } = new(GoodsType.HeroSoul, 100);

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static bool Summon(CharacterClass kind) => HeroinePurchase.Make(() => Price.Take() ? Draw(kind) : null, CloudSaveReason.HeroineGuaranteed);

    static int Draw(CharacterClass kind)
    {
        var (seed, count) = kind switch
        {
            CharacterClass.Warrior => (Player.warriorSummonSeedValue, Player.warriorSummonSeedCount),
            CharacterClass.Commander => (Player.commanderSummonSeedValue, Player.commanderSummonSeedCount),
            _ => (Player.wizardSummonSeedValue, Player.wizardSummonSeedCount),
        };
        using var draws = new DrawRow(seed, count);
        var rank = (CharacterRank)SummonRoll.Of("guaranteedCharacterRank").Next(draws);
        int open = ZtGameSetting.Ins.i_max_ur_no;
        bool isWizard = kind == CharacterClass.Wizard, isShort = rank == CharacterRank.UR && !isWizard && open < URDraw.AllInTurn;
        return HeroineDraw.Next(draws, isShort ? open + 1 : ZtGameSetting.Ins.i_character_opennum, open, Fits);

        bool Fits(CharacterInfo heroine) => heroine.characterRank == rank && heroine.characterClass == kind
            && !HeroineDraw.NeverDrawn.Contains(heroine.index) && !(isWizard && Early.Contains(heroine.index));
    }
}
