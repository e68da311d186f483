namespace Tarnwick.Game.Features.Forge;

/// <summary>
/// Makes an item. Its draws follow the forge's own seed, so their number and order stay as they are: any other would give
/// players other items than the ones that are due to them.
/// </summary>
static class ForgeRoll
{
    const int LevelsAboveHammer = 4, Certain = 100_001;

    /// <summary>At first each item is for a place that is still empty.</summary>
    const int GuidedItems = 20;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static void Fill(ForgeRecord item)
    {
        var place = ForgePlace.All[PlaceFor(Whole(0, ForgePlace.All.Count))];
        Fill(item, place, ForgeGrade.All[Anvil.GradeOf(Whole(0, Certain))]);
    }

    public static void Fill(ForgeRecord item, ForgePlace place, ForgeGrade grade)
    {
        if (grade.HasSet) Player.equipLegendHave.Value = 1;
        item.Part.Value = place.Number;
        item.Rare.Value = grade.Number;
        item.Set.Value = grade.HasSet ? Whole(0, ForgeSet.All.Count) : -1;
        int level = item.Lev.Value = Whole(Hammer.Level, Hammer.Level + LevelsAboveHammer);
        item.MainN.Value = grade.DamageAt(level);
        item.PartN.Value = place.ValueAt(grade.Number, level);
        FillSubStat(item.Sub1Stat, item.Sub1StatN, grade, 1);
        FillSubStat(item.Sub2Stat, item.Sub2StatN, grade, 2);
        FillSubStat(item.Sub3Stat, item.Sub3StatN, grade, 3);
    }

    static int PlaceFor(int drawn)
    {
        if (Player.allCreateCount.Value >= GuidedItems) return drawn;
        int empty = Array.FindLastIndex(Player.presetForgeList[0], static worn => worn.Rare.Value < 0);
        return empty >= 0 ? empty : drawn;
    }

    static void FillSubStat(DB_PrefInt kind, DB_PrefFloat value, ForgeGrade grade, int number)
    {
        kind.Value = number <= grade.SubStats ? Whole(0, ForgeSubStat.All.Count) : -1;
        if (kind.Value >= 0) value.Value = ForgeSubStat.All[kind.Value].ValueOf(grade.Number, Draw);
    }

    static int Whole(int from, int to) => Math.Min((int)Draw(from, to), to - 1);

    static float Draw(float from, float to) => RandomSeed.RandomSeedValue(Player.forgeSeedValue, Player.forgeSeedCount, from, to);
}
