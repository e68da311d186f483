namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    public readonly DB_PrefInt gotMailCnt = new("gotMailCnt");

    public readonly Numbered<DB_PrefLong> gotMailNo = Longs("gotMailNo", 1, 20);
    public DB_PrefLong gotMailNo1 => gotMailNo[1];
    public DB_PrefLong gotMailNo2 => gotMailNo[2];
    public DB_PrefLong gotMailNo3 => gotMailNo[3];
    public DB_PrefLong gotMailNo4 => gotMailNo[4];
    public DB_PrefLong gotMailNo5 => gotMailNo[5];
    public DB_PrefLong gotMailNo6 => gotMailNo[6];
    public DB_PrefLong gotMailNo7 => gotMailNo[7];
    public DB_PrefLong gotMailNo8 => gotMailNo[8];
    public DB_PrefLong gotMailNo9 => gotMailNo[9];
    public DB_PrefLong gotMailNo10 => gotMailNo[10];
    public DB_PrefLong gotMailNo11 => gotMailNo[11];
    public DB_PrefLong gotMailNo12 => gotMailNo[12];
    public DB_PrefLong gotMailNo13 => gotMailNo[13];
    public DB_PrefLong gotMailNo14 => gotMailNo[14];
    public DB_PrefLong gotMailNo15 => gotMailNo[15];
    public DB_PrefLong gotMailNo16 => gotMailNo[16];
    public DB_PrefLong gotMailNo17 => gotMailNo[17];
    public DB_PrefLong gotMailNo18 => gotMailNo[18];
    public DB_PrefLong gotMailNo19 => gotMailNo[19];
    public DB_PrefLong gotMailNo20 => gotMailNo[20];
}
