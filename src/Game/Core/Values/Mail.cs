/*
 * Keeps a mail count and the longs gotMailNo1 to gotMailNo20.
 */
namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    public readonly DB_PrefInt gotMailCnt = new("gotMailCnt");
    public readonly Numbered<DB_PrefLong> gotMailNo = Longs("gotMailNo", 1, 20);
}
