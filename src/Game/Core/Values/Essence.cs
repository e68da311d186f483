/*
 * Keeps two families of saved whole numbers, both numbered 1 to 91.
 */
namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    public readonly Numbered<DB_PrefInt> vardolinItemCount = Ints("vdItemCnt", 1, 91);
    public readonly Numbered<DB_PrefInt> essenceLevel = Ints("essenceLv", 1, 91);
}
