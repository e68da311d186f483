/*
 * Holds the player's currencies, stones, souls, tickets and dungeon keys, one saved value each.
 * The number type sets how far an amount can grow: gold is a decimal, hero coins and enchant
 * stones are longs, and the rest are ints.
 */
namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    /// <summary>
    /// A decimal holds up to about 7.9 × 10^28 with exact digits, where a long ends near 9.2 ×
    /// 10^18.
    /// </summary>
    public readonly DB_PrefDecimal money = new("gold");
    public readonly DB_PrefLong heroCoin = new("hCo");
    public readonly DB_PrefLong enchantStone = new("eston");
    /// <summary>
    /// An int ends at 2,147,483,647, so sums of large rewards need care before they are stored.
    /// </summary>
    public readonly DB_PrefInt diamond = new("dia");
    public readonly DB_PrefInt warriorStone = new("warSton");
    public readonly DB_PrefInt commanderStone = new("comSton");
    public readonly DB_PrefInt wizardStone = new("wizSton");
    public readonly DB_PrefInt luckyBox = new("lBox");
    public readonly DB_PrefInt warriorSoul = new("warSoul");
    public readonly DB_PrefInt commanderSoul = new("comSoul");
    public readonly DB_PrefInt wizardSoul = new("wizSoul");
    public readonly DB_PrefInt heroSoul = new("hSoul");
    public readonly DB_PrefInt forestCoin = new("foreCo");
    public readonly DB_PrefInt eastCoin = new("eastCo");
    public readonly DB_PrefInt southCoin = new("souCo");
    public readonly DB_PrefInt mercenaryCoin = new("merCo");
    public readonly DB_PrefInt empireCoin = new("empCo");
    public readonly DB_PrefInt otherWorldCoin = new("othCo");
    public readonly DB_PrefInt characterSummonTicket = new("cTicket");
    public readonly DB_PrefInt characterPickUpTicket = new("pTicket");
    public readonly DB_PrefInt weaponSummonTicket = new("wTicket");
    public readonly DB_PrefInt accessorySummonTicket = new("accTicket");
    public readonly DB_PrefInt skillSummonTicket = new("sTicket");
    public readonly DB_PrefInt abilityDice = new("aDice");
    public readonly DB_PrefInt rotationEventGoods = new("eMoney");
    /// <summary>
    /// Each of the six dungeon keys starts at 3, so a player with nothing saved can enter at once.
    /// </summary>
    public readonly DB_PrefInt soulTowerKey = new("sKey", 3);
    public readonly DB_PrefInt treasureIslandKey = new("tKey", 3);
    public readonly DB_PrefInt mineKey = new("mKey", 3);
    public readonly DB_PrefInt landOfTrialsKey = new("lKey", 3);
    public readonly DB_PrefInt diceDungeonKey = new("dKey", 3);
    public readonly DB_PrefInt exploreKey = new("eKey", 3);
}
