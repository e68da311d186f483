/*
 * Holds the saved progress of the lasting upgrades: gold and stat levels, abilities, fighting
 * soul, purification, tree, slate, orbs and fate. Several of these follow one pattern, with a
 * currency, a limit, a sweep count, a growth level and a pair of arrays for the stats and locks of
 * their slots. The two arrays of a pair have the same length, so one index fits both. Ability and
 * fate choices are checked by MendChoices.
 */
namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    // Gold and stat upgrades
    public readonly DB_PrefInt goldDmg = new("guDmg");
    public readonly DB_PrefInt goldAS = new("guAS");
    public readonly DB_PrefInt goldCR = new("guCR");
    public readonly DB_PrefInt goldCD = new("guCD");
    public readonly DB_PrefInt goldCA = new("guCA");
    public readonly DB_PrefInt goldSR = new("guSR");
    public readonly DB_PrefInt goldAR = new("guAR");
    public readonly DB_PrefInt goldMS = new("guMS");
    /// <summary>
    /// The keys guDmg, guDmg2 and guDmg3 are three single values. A numbered family on guDmg would
    /// run into the last two.
    /// </summary>
    public readonly DB_PrefInt goldDmg2 = new("guDmg2");
    public readonly DB_PrefInt goldDmg3 = new("guDmg3");
    public readonly DB_PrefInt statDamageLevel = new("suDmg");
    public readonly DB_PrefInt statAccuracyLevel = new("suAcc");
    public readonly DB_PrefInt statArmorBreakLevel = new("suAmrBrk");
    public readonly DB_PrefInt statEarnExpLevel = new("suExpPlus");
    public readonly DB_PrefInt statEarnGoldLevel = new("suGoldPlus");
    public readonly DB_PrefInt statMoveSpeedLevel = new("suMS");

    // Abilities
    public readonly DB_PrefInt abilityPresetIndex = new("abilPreCur");

    /// <summary>
    /// Four presets of seven slots, saved under words instead of numbers. The outer length limits
    /// abilityPresetIndex to 0 to 3, and MendChoices checks the kind and grade of all 28 slots.
    /// </summary>
    public readonly AbilitySlot[][] presetAbilityList = [AbilitySlots("One"), AbilitySlots("Two"), AbilitySlots("Thr"), AbilitySlots("Four")];
    /// <summary>
    /// Twenty saved floats in one row, not to be confused with EnvVar.abilityEffects, the table by
    /// kind and grade that is read from a file.
    /// </summary>
    public readonly DB_PrefFloat[] abilityEffects = FloatArray("abilPerVal", 20);

    // Fighting soul
    public readonly DB_PrefInt fightLevel = new("fightLev", -1);
    public readonly DB_PrefInt fightSetOnOff = new("fightOn1");
    public readonly DB_PrefInt fightMoney = new("fightMoney");
    public readonly DB_PrefInt fightSoulLimit = new("fightLimit");
    public readonly DB_PrefInt fightChapterSweep = new("fightSweep");
    public readonly DB_PrefInt fightReCnt = new("fightReCnt");

    /// <summary>
    /// Ten slots here and for the slate, but nine for purification and the tree; loops should take
    /// the length from the array.
    /// </summary>
    public readonly DB_PrefFloat[] fightSlotStats = FloatArray("fightStat", 10);
    public readonly DB_PrefInt[] fightSlotLocks = IntArray("fightLock", 10);

    // Purification, tree and slate
    public readonly DB_PrefInt purificationSoul = new("pSoul");
    public readonly DB_PrefInt puriSoulLimit = new("pSLimit");
    public readonly DB_PrefInt puriChapterSweep = new("pCSweep");
    public readonly DB_PrefInt puriGrowthLev = new("pGLev");
    public readonly DB_PrefInt puriReCnt = new("puriReCnt");
    public readonly DB_PrefInt treeStone = new("treeStone");
    /// <summary>
    /// The S in this key goes with the stones, as it does in slateSLimit. For orbs the short key
    /// orbSLimit belongs to the souls, and the stones have orbStoneLimit written out.
    /// </summary>
    public readonly DB_PrefInt treeStoneLimit = new("treeSLimit");
    public readonly DB_PrefInt treeChapterSweep = new("treeCSweep");
    public readonly DB_PrefInt treeGrowthLev = new("treeGLev");
    public readonly DB_PrefInt treeReCnt = new("treeReCnt");
    public readonly DB_PrefInt slateStone = new("slateStone");
    public readonly DB_PrefInt slateStoneLimit = new("slateSLimit");
    public readonly DB_PrefInt slateChapterSweep = new("slateCSweep");
    public readonly DB_PrefInt slateGrowthLev = new("slateGLev");
    public readonly DB_PrefInt slateReCnt = new("slateReCnt");

    public readonly DB_PrefFloat[] puriSlotStats = FloatArray("pSStat", 9);
    public readonly DB_PrefInt[] puriSlotLocks = IntArray("pSLock", 9);
    public readonly DB_PrefFloat[] treeSlotStats = FloatArray("treeSStat", 9);
    public readonly DB_PrefInt[] treeSlotLocks = IntArray("treeSLock", 9);
    public readonly DB_PrefFloat[] slateSlotStats = FloatArray("slateSStat", 10);
    public readonly DB_PrefInt[] slateSlotLocks = IntArray("slateSLock", 10);

    // Orbs
    public readonly DB_PrefInt orbSoul = new("orbSoul");
    public readonly DB_PrefInt orbSoulLimit = new("orbSLimit");
    public readonly DB_PrefInt orbChapterSweep = new("orbCSweep");
    public readonly DB_PrefInt orbGrowthLev = new("orbGLev");
    public readonly DB_PrefInt orbReCnt = new("orbReCnt");
    public readonly DB_PrefInt orbStone = new("orbStone");
    public readonly DB_PrefInt orbStoneLimit = new("orbStoneLimit");
    public readonly DB_PrefInt orbSel = new("orbSel");
    public readonly DB_PrefInt orbUpA = new("orbUpA");
    public readonly DB_PrefInt orbUpB = new("orbUpB");
    public readonly DB_PrefInt orbUpCnt = new("orbUpCnt");
    public readonly DB_PrefInt orbDust = new("orbDust");
    public readonly DB_PrefInt orbAddCnt = new("orbAddCnt");
    public readonly DB_PrefInt orbAddPer = new("orbAddPer");
    public readonly Numbered<DB_PrefInt> orbPackBuyCnt = Ints("orbPBuyCnt", 0, 4);
    /// <summary>
    /// Saved apart from the numbered orb packs: its key is orbfPackCnt, while theirs run from
    /// orbPBuyCnt0 to orbPBuyCnt4.
    /// </summary>
    public readonly DB_PrefInt buyCntOrbFreePack = new("orbfPackCnt");

    /// <summary>
    /// These five start at 0, not at -1 like the skill places, and are not among the values that
    /// MendChoices checks.
    /// </summary>
    public readonly DB_PrefInt[] orbSlot = IntArray("orbSlot", 5);

    // Fate
    public readonly Numbered<DB_PrefInt> fateMaterial = Ints("fateMat", 0, 3);
    public readonly DB_PrefInt fateNowExp = new("fateNowExp");
    public readonly DB_PrefInt fateAllExp = new("fateAllExp");
    public readonly DB_PrefInt fateLevel = new("fateLevel");
    public readonly Numbered<DB_PrefInt> fatePackBuyCnt = Ints("fatePBuyCnt", 0, 3);

    /// <summary>How far fate was introduced on this device.</summary>
    [StaysOnDevice] public readonly DB_PrefInt fateGuide = new("fateGuide");

    /// <summary>
    /// Shares the limit of the skill presets in Choices: -1 is empty, and other numbers must lie
    /// below the row count of skills.csv.
    /// </summary>
    public readonly DB_PrefInt[] fateSkill = IntArray("fateSkill", 3, -1);
}
