/*
 * Holds the saved state of fishing: level, experience, food, daily counters and, for each water,
 * how many of each fish are held and at what level. FishCopies and FishLevels turn a water's
 * number into the matching array, and both give the Moonlight arrays for any number outside 0 to
 * 3.
 */
namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    public readonly DB_PrefInt fishingLev = new("fishingLev");
    public readonly DB_PrefInt fishingExp = new("fishingExp");
    /// <summary>
    /// The keys count from 0 and the fields from 1, so the key fishFood1 belongs to fishFood2, not
    /// to the field of that name.
    /// </summary>
    public readonly DB_PrefInt fishFood1 = new("fishFood0");
    public readonly DB_PrefInt fishFood2 = new("fishFood1");
    public readonly DB_PrefInt fishFood3 = new("fishFood2");
    public readonly Numbered<DB_PrefInt> fishShopLimit = Ints("fishShopBuyCnt", 0, 2);
    public readonly DB_PrefInt fishDayRecCnt = new("fishDayRecCnt");
    public readonly DB_PrefInt fishDayDetect = new("fishDayDetect");
    [StaysOnDevice] public readonly DB_PrefInt fishMap = new("fishMap");
    /// <summary>
    /// Starts at 100 for a new player and is saved as fishAP; the key fishDay is not used.
    /// </summary>
    public readonly DB_PrefInt fishDay = new("fishAP", 100);
    public readonly DB_PrefLong fishDayRec = new("fishDayRec");

    /// <summary>
    /// The array for water 0 has six places, the others 24, so an index must be checked against the
    /// array in hand.
    /// </summary>
    public readonly DB_PrefInt[] fishCnt_All = IntArray("fishCntAll", 6);
    public readonly DB_PrefInt[] fishLev_All = IntArray("fishLevAll", 6);
    public readonly DB_PrefInt[] fishCnt_Eden = IntArray("fishCntEden", 24);
    public readonly DB_PrefInt[] fishLev_Eden = IntArray("fishLevEden", 24);
    public readonly DB_PrefInt[] fishCnt_Selene = IntArray("fishCntSelene", 24);
    public readonly DB_PrefInt[] fishLev_Selene = IntArray("fishLevSelene", 24);
    public readonly DB_PrefInt[] fishCnt_Perry = IntArray("fishCntPerry", 24);
    public readonly DB_PrefInt[] fishLev_Perry = IntArray("fishLevPerry", 24);
    public readonly DB_PrefInt[] fishCnt_Moonlight = IntArray("fishCntMoon", 24);
    public readonly DB_PrefInt[] fishLev_Moonlight = IntArray("fishLevMoon", 24);

    /// <summary>Caught and not spent yet; by water, as fish.csv numbers them.</summary>
    public DB_PrefInt[] FishCopies(int water) => water switch
    {
        0 => fishCnt_All,
        1 => fishCnt_Eden,
        2 => fishCnt_Selene,
        3 => fishCnt_Perry,
        _ => fishCnt_Moonlight,
    };

    /// <summary>0 until a fish is registered, then from 1 on.</summary>
    public DB_PrefInt[] FishLevels(int water) => water switch
    {
        0 => fishLev_All,
        1 => fishLev_Eden,
        2 => fishLev_Selene,
        3 => fishLev_Perry,
        _ => fishLev_Moonlight,
    };
}
