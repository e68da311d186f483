/*
 * Holds the saved scores, money, daily rewards, quests and shop purchases of four mini games, and
 * two values for the roulette. Each game has the same set of fields; the first uses the halfGame
 * keys, and the others use mnG2, mnG3 and mnG4. No state is shared between the games.
 */
namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    // Mini games
    public readonly DB_PrefInt miniCurrentEventRotationNum = new("miniRotNum", 23);
    public readonly DB_PrefInt halfGameBestScore = new("halfGameBestScore");
    public readonly DB_PrefInt halfGameAllScore = new("halfGameAllScore");
    public readonly DB_PrefInt halfGameMoney = new("halfGameMoney");
    public readonly DB_PrefInt halfGameDailyReward = new("halfGameDailyReward");
    public readonly DB_PrefInt miniGame2BestScore = new("mnG2BestScore");
    public readonly DB_PrefInt miniGame2AllScore = new("mnG2AllScore");
    public readonly DB_PrefInt miniGame2Money = new("mnG2Money");
    public readonly DB_PrefInt miniGame2DailyReward = new("mnG2DailyReward");
    public readonly DB_PrefInt miniGame3BestScore = new("mnG3BestScore");
    public readonly DB_PrefInt miniGame3AllScore = new("mnG3AllScore");
    public readonly DB_PrefInt miniGame3Money = new("mnG3Money");
    public readonly DB_PrefInt miniGame3DailyReward = new("mnG3DailyReward");
    public readonly DB_PrefInt miniGame4BestScore = new("mnG4BestScore");
    public readonly DB_PrefInt miniGame4AllScore = new("mnG4AllScore");
    public readonly DB_PrefInt miniGame4Money = new("mnG4Money");
    public readonly DB_PrefInt miniGame4DailyReward = new("mnG4DailyReward");

    public readonly DB_PrefInt[] halfGameQuest = IntArray("halfGameQuest", 11);
    public readonly DB_PrefInt[] halfGameShop = IntArray("halfGameShop", 15);
    /// <summary>
    /// The key is shorter than the name: halfGamePack0 to halfGamePack4, beside halfGameShop0 to
    /// halfGameShop14.
    /// </summary>
    public readonly DB_PrefInt[] halfGameShopPackage = IntArray("halfGamePack", 5);
    public readonly DB_PrefInt[] miniGame2Quest = IntArray("mnG2Quest", 11);
    /// <summary>
    /// Sixteen places, one more than the shops of the other three games, so a shared loop must use
    /// each array's own length.
    /// </summary>
    public readonly DB_PrefInt[] miniGame2Shop = IntArray("mnG2Shop", 16);
    public readonly DB_PrefInt[] miniGame2ShopPackage = IntArray("mnG2Pack", 5);
    public readonly DB_PrefInt[] miniGame3Quest = IntArray("mnG3Quest", 11);
    public readonly DB_PrefInt[] miniGame3Shop = IntArray("mnG3Shop", 15);
    public readonly DB_PrefInt[] miniGame3ShopPackage = IntArray("mnG3Pack", 5);
    public readonly DB_PrefInt[] miniGame4Quest = IntArray("mnG4Quest", 11);
    public readonly DB_PrefInt[] miniGame4Shop = IntArray("mnG4Shop", 15);
    public readonly DB_PrefInt[] miniGame4ShopPackage = IntArray("mnG4Pack", 5);

    // Roulette
    public readonly DB_PrefInt rRwdCnt = new("rRwdCnt");
    public readonly DB_PrefLong rTime = new("rTime");
}
