/*
 * Turns the text rules of a table into functions once, when the object is built, and asks them
 * afresh at each query. Read maps a word to a fixed check or hands the rule to ReadComparison,
 * which joins two numbers from Number with a sign. IsOpen then calls the finished functions, so
 * player progress and settings count as they stand at that moment.
 */
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Battle;

/// <summary>Which places of the main screen are open: each has a rule, written as in menu-unlocks.csv.</summary>
sealed class MenuRules
{
    /// <summary>
    /// The first sign found in a rule wins, so "&gt;=" must precede "&gt;" and "=": otherwise
    /// "stageClearIndex&gt;=300" would split at "&gt;" and leave "=300", which is no number.
    /// </summary>
    static readonly string[] Comparisons = [">=", "<", ">", "="];

    readonly Func<bool>[][] _rules;

    public MenuRules() => _rules = GameTable.Open("menu-unlocks.csv").Read(row => row.List("shownWhen").Select(Read).ToArray());

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static ZtGameSetting Settings => ZtGameSetting.Ins;

    public int Count => _rules.Length;

    public bool IsOpen(int entry)
    {
        // All rules of an entry must hold; an entry with an empty list is open.
        foreach (var holds in _rules[entry])
            if (!holds()) return false;
        return true;
    }

    /// <summary>A heroine beyond the basic ones has five awakenings.</summary>
    public static bool FateIsOpen()
    {
        foreach (var heroine in CharacterInfoManager.instance.characters)
            if (heroine.characterRank == CharacterRank.UR && Player.characterAwakeningArr[heroine.index].Value >= 5) return true;
        return false;
    }

    /// <summary>A day after the player's first, or by progress.</summary>
    static bool FishingIsOpen()
    {
        long begun = Player.tStartDay.Value;
        // A start day of 0 counts as not yet set, which leaves only progress to open fishing.
        bool isSecondDay = begun != 0 && ZtTime.Ins.serverEpochTime >= begun + Settings.i_fishing_open_time;
        return isSecondDay || Player.stageClearIndex.Value >= Settings.i_fishing_open_stg;
    }

    static Func<bool> Read(string rule) => rule switch
    {
        "inCampaign" => static () => EnemySpawnManager.instance is not { } enemies || enemies.dungeonType.IsCampaign(),
        "fateOpen" => FateIsOpen,
        "fishingOpen" => FishingIsOpen,
        "fishingNotOpen" => static () => !FishingIsOpen(),
        "petNotOpen" => static () => Player.petGrade.Value < -1 || Player.petEquip.Value < 0,
        _ => ReadComparison(rule),
    };

    static Func<bool> ReadComparison(string rule)
    {
        // A rule without any sign throws here, so a misspelt word fails while the table is read.
        string sign = Comparisons.First(rule.Contains);
        string[] sides = rule.Split(sign);
        var (left, right) = (Number(sides[0]), Number(sides[1]));
        return sign switch
        {
            ">=" => () => left() >= right(),
            "<" => () => left() < right(),
            ">" => () => left() > right(),
            _ => () => left() == right(),
        };
    }

    /// <summary>
    /// Names must match exactly, without spaces around them; anything else has to parse as a whole
    /// number.
    /// </summary>
    static Func<int> Number(string word) => word switch
    {
        "questGuideNumber" => static () => Player.questGuideNumber.Value,
        "stageClearIndex" => static () => Player.stageClearIndex.Value,
        "sevenGoalRewardCnt" => static () => Player.sevenGoalRewardCnt.Value,
        "firstSummonQuest" => static () => Settings.i_guide_way != 0 ? 3 : 18,
        "i_shop_open_no" => static () => Settings.i_shop_open_no,
        "i_lock_roulette_1" => static () => Settings.i_lock_roulette_1,
        "i_fishing_open_quest" => static () => Settings.i_fishing_open_quest,
        "i_lock_attendance_seven" => static () => Settings.i_lock_attendance_seven,
        _ => Constant(int.Parse(word)),
    };

    static Func<int> Constant(int value) => () => value;
}
