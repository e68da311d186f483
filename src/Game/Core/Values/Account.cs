/*
 * Holds the player's settings, account values and running totals as fields that other code reads
 * and writes through their Value. Each is made with a key and, in some cases, a starting value.
 * The key often differs from the field's name, as with playSFX and "playerSFX", so a field can be
 * renamed while its key stays; a changed key no longer matches what was stored under the old one.
 */
namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    // Client settings
    public readonly DB_PrefBool_Client playSFX = new("playerSFX", true);
    /// <summary>
    /// Unlike playSFX, this switch doesn't make SoundManager.Play return null: music still starts,
    /// and TakeUserVolumes silences it with a group volume of 0.
    /// </summary>
    public readonly DB_PrefBool_Client playBGM = new("playerBGM", true);
    public readonly DB_PrefBool_Client playFont = new("playerFont", true);
    public readonly DB_PrefBool_Client playATK = new("playerATK", true);
    public readonly DB_PrefBool_Client playEffect = new("playEffect", true);
    public readonly DB_PrefBool_Client playGoodsEffect = new("playGoodsEffect", true);
    /// <summary>
    /// The mark is set field by field and doesn't follow from the type: this number has it, isPush
    /// below doesn't.
    /// </summary>
    [StaysOnDevice] public readonly DB_PrefFloat playSFXNum = new("playerSFXValue", 1);
    [StaysOnDevice] public readonly DB_PrefFloat playBGMNum = new("playerBGMValue", 1);
    [StaysOnDevice] public readonly DB_PrefBool summonProduction = new("summonProduction", false);
    [StaysOnDevice] public readonly DB_PrefBool autoBossEffect = new("autoBossEffect", true);
    public readonly DB_PrefInt isPush = new("pushN");
    public readonly DB_PrefInt isNightPush = new("nightPushN");
    [StaysOnDevice] public readonly DB_PrefInt chatChannel = new("chatChannel");

    // The cloud save carries numbers only
    [StaysOnDevice] public readonly DB_PrefString[] blockSave_Id = TextArray("blockId", 100);
    [StaysOnDevice] public readonly DB_PrefString[] blockSave_Name = TextArray("blockName", 100);

    // Player and account
    [StaysOnDevice] public readonly DB_PrefInt clientVer = new("clientVer", 11111);
    /// <summary>
    /// Where the server counts the days, Attendance.TakeNewDay copies this into attendanceDay and
    /// attendanceCount.
    /// </summary>
    public readonly DB_PrefInt tPlayDay = new("tPlayDay", 1);
    public readonly DB_PrefInt tPlaySec = new("tPlaySec", 1);
    public readonly DB_PrefInt playerLevel = new("pLv", 1);
    public readonly DB_PrefInt fSelCha = new("fSelCha", -1);
    public readonly DB_PrefInt usedStatPoints = new("pUsedSp");
    public readonly DB_PrefInt addStatPoint = new("addSp");
    /// <summary>
    /// Above 0, it lets Attendance.TakeNewDay start bonusAttDate at 1.
    /// </summary>
    public readonly DB_PrefInt vipAcc = new("vipAcc");
    public readonly DB_PrefInt vip = new("vip");
    public readonly DB_PrefInt onPowerMax = new("poMax");
    public readonly DB_PrefLong tStartDay = new("tStartDay");
    public readonly DB_PrefDecimal playerExp = new("pExp");

    /// <summary>Each sign-in brings it anew.</summary>
    [StaysOnDevice] public readonly DB_PrefString nickname = new("nickname");

    public readonly DB_PrefInt weaponAdsViewCnt = new("accAdsWe");
    public readonly DB_PrefInt ringAdsViewCnt = new("accAdsRi");
    public readonly DB_PrefInt characterAdsViewCnt = new("accAdsCh");
    /// <summary>
    /// What was gained has a key with "acc", what was spent one with "asp"; a mix-up would join two
    /// totals. The types set the range: an int ends at 2,147,483,647, a long near 9.2e18, a decimal
    /// near 7.9e28.
    /// </summary>
    public readonly DB_PrefInt accountAllGetDiamond = new("accDia");
    public readonly DB_PrefInt accountAllSpendDiamond = new("aspDia");
    public readonly DB_PrefLong accountAllGetStone = new("accStone");
    public readonly DB_PrefLong accountAllGetHCoin = new("accHCoin");
    public readonly DB_PrefLong accountAllSpendStone = new("aspStone");
    public readonly DB_PrefLong accountAllSpendHCoin = new("aspHCoin");
    public readonly DB_PrefDecimal accountAllGetGold = new("accGold");
    public readonly DB_PrefDecimal accountAllGetDice = new("accDice");
    public readonly DB_PrefDecimal accountAllSpendGold = new("aspGold");
    public readonly DB_PrefDecimal accountAllSpendDice = new("aspDice");
}
