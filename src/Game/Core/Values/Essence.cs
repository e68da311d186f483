namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    public readonly Numbered<DB_PrefInt> vardolinItemCount = Ints("vdItemCnt", 1, 91);

    public readonly Numbered<DB_PrefInt> essenceLevel = Ints("essenceLv", 1, 91);
    public DB_PrefInt essenceLevelOne => essenceLevel[1];
    public DB_PrefInt essenceLevelThree => essenceLevel[3];
    public DB_PrefInt essenceLevel16 => essenceLevel[16];
}
