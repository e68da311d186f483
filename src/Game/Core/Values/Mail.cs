namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    public readonly DB_PrefInt gotMailCnt = new("gotMailCnt");

    public readonly Numbered<DB_PrefLong> gotMailNo = Longs("gotMailNo", 1, 20);
    public DB_PrefLong gotMailNo1 => gotMailNo[1];
    public DB_PrefLong gotMailNo2 => gotMailNo[2];
}
