using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

/// <summary>What opens when, as menu-unlocks.csv has it: every window, tab, tile, badge and banner that waits for progress.</summary>
public sealed class Openings
{
    static readonly string[] Comparisons = [">=", "<", ">", "="];

    readonly Dictionary<string, Condition[]> _named = [];
    readonly List<Condition[]> _menu = [];
    readonly Dictionary<string, int> _menuPlaces = [];

    public Openings()
    {
        foreach (var (name, isMenuPlace, conditions) in GameTable.Open("menu-unlocks.csv").Read(static row => (
            row.Text("name"), row.Has("entry"), row.List("shownWhen").Select(Read).ToArray())))
        {
            if (name != "") _named.Add(name, conditions);
            if (!isMenuPlace) continue;
            if (name != "") _menuPlaces.Add(name, _menu.Count);
            _menu.Add(conditions);
        }
    }

    /// <param name="Term">Tells the player what opens it, with <paramref name="Number"/> in its place.</param>
    readonly record struct Condition(Func<bool> Holds, string? Term = null, int Number = 0);

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static ZtGameSetting Settings => ZtGameSetting.Ins;

    /// <summary>How many places of the main screen the table opens; they are numbered from 0.</summary>
    public int MenuPlaces => _menu.Count;

    public int MenuPlaceOf(string name) => _menuPlaces.TryGetValue(name, out int place)
        ? place
        : throw new KeyNotFoundException($"menu-unlocks.csv has no row '{name}' with an entry, as each place of the main screen needs.");

    public bool IsOpen(int menuPlace) => Hold(_menu[menuPlace]);

    public bool IsOpen(string name) => Hold(Named(name));

    public bool IsClosed(string name) => _named.TryGetValue(name, out var conditions) && !Hold(conditions);

    /// <summary>What still closes it, in the player's words.</summary>
    public string? ClosedBy(string name)
    {
        foreach (var condition in Named(name))
            if (!condition.Holds()) return RunningGame.Current.Get<Scene>().Terms.Format(condition.Term ?? "Frame/StillClosed", condition.Number);
        return null;
    }

    Condition[] Named(string name) =>
        _named.TryGetValue(name, out var conditions) ? conditions : throw new KeyNotFoundException($"menu-unlocks.csv has no row '{name}'.");

    static bool Hold(Condition[] conditions)
    {
        foreach (var condition in conditions)
            if (!condition.Holds()) return false;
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
        bool isSecondDay = begun != 0 && ZtTime.Ins.serverEpochTime >= begun + Settings.i_fishing_open_time;
        return isSecondDay || Player.stageClearIndex.Value >= Settings.i_fishing_open_stg;
    }

    static Condition Read(string rule) => rule switch
    {
        "inCampaign" => new(static () => CurrentFight.Ins.dungeonType.IsCampaign()),
        "fateOpen" => new(FateIsOpen),
        "fishingOpen" => new(FishingIsOpen),
        "fishingNotOpen" => new(static () => !FishingIsOpen()),
        "petNotOpen" => new(static () => Player.petGrade.Value < -1 || Player.petEquip.Value < 0),
        _ => ReadComparison(rule),
    };

    static Condition ReadComparison(string rule)
    {
        string sign = Comparisons.FirstOrDefault(rule.Contains) ?? throw new FormatException($"Nothing opens by '{rule}'.");
        string[] sides = rule.Split(sign);
        var (left, right) = (Number(sides[0]), Number(sides[1]));
        string? term = sides[0] switch
        {
            "questGuideNumber" => "New/Dungeon_Unlock_Quest",
            "stageClearIndex" => "Party/OpensWithStage",
            _ => null,
        };
        return sign switch
        {
            ">=" => new(() => left() >= right(), term, right()),
            "<" => new(() => left() < right()),
            ">" => new(() => left() > right(), term, right() + 1),
            _ => new(() => left() == right()),
        };
    }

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
        _ => int.TryParse(word, out int value) ? () => value : throw new FormatException($"Nothing that opens is counted by '{word}'."),
    };
}
