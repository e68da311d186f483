using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Fate;

/// <summary>Turns copies of heroines whose awakening is complete into thread for fate.</summary>
public static class Disassembly
{
    const int FullAwakening = 10;

    static readonly Yield[] Yields = GameTable.Open("fate-disassembly.csv").Read(static row => new Yield(row));

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static Yield Of(CharacterRank rank) => Yields[(int)rank];

    public static bool HasSurplus() => Array.Exists(CharacterInfoManager.instance.characters, static heroine => SurplusOf(heroine) > 0);

    /// <summary>Copies of all heroines of a rank that can go.</summary>
    public static long SurplusOf(CharacterRank rank) =>
        CharacterInfoManager.instance.characters.Where(heroine => heroine.characterRank == rank).Sum(static heroine => (long)SurplusOf(heroine));

    /// <summary>What all that can go becomes with usual luck.</summary>
    public static IReadOnlyList<ExpectedGoods> Expected() =>
    [
        .. Enum.GetValues<CharacterRank>().SelectMany(static rank => Of(rank).Expect(SurplusOf(rank) / Of(rank).Copies))
            .Where(static goods => goods.Count > 0).GroupBy(static goods => goods.Kind)
            .Select(static kind => new ExpectedGoods(kind.Key, kind.Sum(static goods => goods.Count), kind.All(static goods => goods.IsCertain)))
            .OrderBy(static goods => goods.Kind),
    ];

    /// <summary>Takes all that is there, and tells what has become of it: nothing if there was nothing.</summary>
    public static IReadOnlyList<GoodsAmount> BreakUp()
    {
        List<GoodsAmount> made = [];
        DB_Pref.SaveTogether(() =>
        {
            foreach (var heroine in CharacterInfoManager.instance.characters)
                if (SurplusOf(heroine) is > 0 and var copies) made.AddRange(BreakUp(heroine, copies));
            made = [.. GoodsAmount.Sum(made).Where(static goods => goods.Count > 0).OrderBy(static goods => goods.Kind)];
            foreach (var goods in made) goods.Give();
        });
        if (made.Count == 0) return made;
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnFateChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnCollectionChanged);
        return made;
    }

    /// <summary>Copies of one heroine that can go.</summary>
    public static int SurplusOf(CharacterInfo heroine)
    {
        if (Player.characterAwakeningArr[heroine.index].Value < FullAwakening) return 0;
        int copies = Player.characterCount[heroine.index].Value;
        return copies - copies % Of(heroine.characterRank).Copies;
    }

    static IEnumerable<GoodsAmount> BreakUp(CharacterInfo heroine, int copies)
    {
        var rank = Of(heroine.characterRank);
        Player.characterCount[heroine.index].Value -= copies;
        return rank.Draw(copies / rank.Copies);
    }
}
