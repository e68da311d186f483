/*
 * Keeps a timer and a purchase count under each number of two package families.
 */
namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    public readonly Numbered<DB_PrefLong> hotDealPackageTimer = Longs("timeHotPack", 0, 63);
    /// <summary>
    /// The gaps must match those of hotDealAwakenURPackCount, or the pairs break.
    /// </summary>
    public readonly Numbered<DB_PrefLong> hotDealAwakenURPackTimer = Longs("haURPack", 24, 115, without: [46, 83, 85, 105]);
    public readonly Numbered<DB_PrefInt> hotDealPackageBuyCount = Ints("hotPackCnt", 0, 63);
    public readonly Numbered<DB_PrefInt> hotDealAwakenURPackCount = Ints("haURPackCnt", 24, 115, without: [46, 83, 85, 105]);
}
