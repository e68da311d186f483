namespace Tarnwick.Game.Core;

/// <summary>How far the player has come in something, by the names that the tables of goals use.</summary>
static partial class PlayerProgress
{
    const int FirstR = 6, FirstSR = 13, FirstUR = 24, FirstURSkill = 20, FullEssence = 10, StagesOfChapter = 100, ChaptersForPets = 65;
    const int FirstEX = 24, CopiesOfAwakening = 5;
    const long MostKills = 10_000_000;

    static DB_PlayerGameData Saved => DB_PlayerGameData.Ins;

    /// <summary>Names joined by a plus are added up.</summary>
    public static Func<long> Of(CsvRow row, string column, int argument = 0) => row.Read(column, names =>
        names.Split('+').Select(name => OfOne(name, argument)).Aggregate(static (sum, part) => () => sum() + part()));

    static Func<long> OfOne(string name, int argument) => name switch
    {
        "CheckEquipNumber" => () => GearFrom(argument),
        "CheckCharacterLevel" or "GetCharacterLv" => static () => Sum(Saved.characterLevelArr),
        "CheckVardolinNumber" => static () => FullChapters(ChaptersForPets),
        "GetAllVardolin" => static () => FullChapters((ZtGameSetting.Ins.i_stage_max + 1) / StagesOfChapter),
        "GetRewardRank" => () => RaidBoss.GetRewardRank(argument > 0 ? argument : Today.Ins.worldraidTwoWeek),
        "GetWeaponCount" => static () => WorthOfEX(Saved.weaponBreakthrough, Saved.weaponCount, Saved.weaponAwakening) - Saved.achievementRwdCnt[0].Value,
        "GetRingCount" => static () => WorthOfEX(Saved.ringBreakthrough, Saved.ringCount, Saved.ringAwakening) - Saved.achievementRwdCnt[1].Value,
        "GetURStar5" => static () => HeroinesFrom(5, FirstUR, DB_PlayerGameData.characterAllCount),
        "GetURStar10" => static () => HeroinesFrom(10, FirstUR, DB_PlayerGameData.characterAllCount),
        "GetCStar5" => static () => HeroinesFrom(5, 0, FirstR),
        "GetRStar5" => static () => HeroinesFrom(5, FirstR, FirstSR),
        "GetSRStar5" => static () => HeroinesFrom(5, FirstSR, FirstUR),
        "GetKills" => static () => Math.Min(Saved.killCount.Value, MostKills),
        "GetURSkill" => static () => SpentOnURSkills(),
        "GetCharacterAwaken" => static () => Sum(Saved.characterAwakeningArr),
        "GetWeaponAwaken" => static () => Sum(Saved.weaponAwakening),
        "GetRingAwaken" => static () => Sum(Saved.ringAwakening),
        "levels" => static () => OfOwned(Saved.characterLevelArr, 1),
        "awakenings" => static () => OfOwned(Saved.characterAwakeningArr, 0),
        "weaponAwakening" => static () => Sum(Saved.weaponAwakening.AsSpan(0, FirstEX)),
        "ringAwakening" => static () => Sum(Saved.ringAwakening.AsSpan(0, FirstEX)),
        _ => OfGuide(name) ?? Value(name),
    };

    static Func<long> Value(string name)
    {
        var saved = new NamedAmount(name);
        return () => (long)Math.Min(saved.Value!.Amount, long.MaxValue);
    }

    static long Sum(ReadOnlySpan<DB_PrefInt> values)
    {
        long sum = 0;
        foreach (var value in values) sum += value.Value;
        return sum;
    }

    /// <summary>What owned heroines have gained since they came with this much.</summary>
    static long OfOwned(DB_PrefInt[] values, int atFirst)
    {
        long sum = 0;
        for (int i = 0; i < values.Length; i++)
            if (CharacterInfo.IsOwned(i)) sum += values[i].Value - atFirst;
        return sum;
    }

    /// <summary>All copies that EX weapons or rings have ever taken: each level of a breakthrough costs one more.</summary>
    static long WorthOfEX(DB_PrefInt[] breakthroughs, DB_PrefInt[] copies, DB_PrefInt[] awakenings)
    {
        long sum = 0;
        for (int i = 0; i < breakthroughs.Length; i++)
        {
            int level = breakthroughs[i].Value;
            sum += level * (level + 1) / 2 + copies[FirstEX + i].Value + (awakenings[FirstEX + i].Value == 1 ? CopiesOfAwakening : 0);
        }
        return sum;
    }

    static int GearFrom(int grade)
    {
        int count = 0;
        foreach (var item in Saved.presetForgeList[Saved.nowForgePresetNum.Value])
            if (item.Rare.Value >= grade) count++;
        return count;
    }

    static int FullChapters(int chapters)
    {
        int count = 0;
        for (int chapter = 1; chapter <= Math.Min(chapters, Saved.essenceLevel.Last); chapter++)
            if (Saved.essenceLevel[chapter].Value >= FullEssence) count++;
        return count;
    }

    static int HeroinesFrom(int awakening, int first, int end)
    {
        int count = 0;
        foreach (var heroine in Saved.characterAwakeningArr.AsSpan(first..end))
            if (heroine.Value >= awakening) count++;
        return count;
    }

    static long SpentOnURSkills()
    {
        long sum = 0;
        for (int skill = FirstURSkill; skill < Saved.skillLevel.Length; skill++)
            sum += Saved.skillLevel[skill].Value * (Saved.skillLevel[skill].Value - 1) / 2 + Saved.skillCount[skill].Value;
        return sum;
    }
}
