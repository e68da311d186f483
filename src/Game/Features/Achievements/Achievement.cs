using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Achievements;

/// <summary>Something that grows all the time. Every step of it pays; some go on for ever.</summary>
public sealed class Achievement
{
    const int Common = 24, WorldsOfStep = 13;
    const string Raid = "GetRewardRank";

    readonly Func<long> _now, _cap;
    readonly Func<int> _steps;
    readonly Func<int, long> _goals;
    readonly string _finished;
    readonly bool _isRaid;

    internal Achievement(CsvRow row)
    {
        Number = row.Int("number");
        Name = row.Text("name");
        Picture = row.Text("picture");
        Reward = row.Has("reward") ? new(row.Enum<GoodsType>("reward"), row.Int("count")) : null;
        HasBadge = row.Bool("badge");
        _isRaid = row.Text("progress") == Raid;
        _now = PlayerProgress.Of(row, "progress", row.Int("argument", 0));
        _steps = StepsOf(row.Text("steps"));
        _goals = GoalsOf(row.Long("first"), row.Text("growth"));
        _cap = CapOf(row.Text("cap"));
        _finished = row.Text("finished");
    }

    /// <summary>Its place among the saved steps.</summary>
    public int Number { get; }

    /// <summary>A term.</summary>
    public string Name { get; }

    public string Picture { get; }

    /// <summary>What each step pays; nothing where the player chooses an EX thing.</summary>
    public GoodsAmount? Reward { get; }

    public bool HasBadge { get; }

    /// <summary>Steps that were claimed.</summary>
    public DB_PrefInt Claimed => DB_PlayerGameData.Ins.achievementRwdCnt[Number];

    public long Now => _now();

    public long Goal => GoalOf(Claimed.Value);

    /// <summary>Steps that are reached but not claimed.</summary>
    public int Waiting
    {
        get
        {
            long now = Now;
            int next = Claimed.Value, steps = _steps();
            while (next < steps && now >= GoalOf(next)) next++;
            return next - Claimed.Value;
        }
    }

    public ClaimState State => Claimed.Value >= _steps() ? ClaimState.Taken : Now >= Goal ? ClaimState.Ready : ClaimState.Counting;

    /// <summary>How far the player is, as it is written.</summary>
    public string Standing
    {
        get
        {
            if (State != ClaimState.Taken) return $"{Write(Now)} / {Write(Goal)}";
            string all = _finished == "" ? Write(_goals(_steps() - 1)) : long.TryParse(_finished, out long last) ? Write(last) : _finished;
            return $"{all} / {all}";
        }
    }

    static ZtGameSetting Settings => ZtGameSetting.Ins;

    static int Worlds => (Settings.i_stage_max + 1) / StageManager.StagesOfWorld;

    long GoalOf(int step) => Math.Min(_goals(step), _cap());

    string Write(long number) => !_isRaid ? Words.Amount((decimal)Math.Max(0, number)) : number < 1 ? "-" : RaidGrade.All[number - 1].Letter;

    static Func<int> StepsOf(string rule) => rule switch
    {
        "" => static () => int.MaxValue,
        "worlds" => static () => Worlds,
        "worlds/13" => static () => Worlds / WorldsOfStep,
        "heroines" => static () => Settings.i_character_opennum,
        "heroines*2" => static () => 2 * Settings.i_character_opennum,
        "heroinesUR" => static () => Settings.i_character_opennum - Common,
        _ => Constant(int.Parse(rule)),
    };

    static Func<int, long> GoalsOf(long first, string growth) => growth switch
    {
        "ex" => static step => step < 3 ? 2 * step + 2 : 4 * step - 2,
        "tenfold" => step => first * (long)Math.Pow(10, step),
        _ => Linear(first, int.Parse(growth)),
    };

    /// <summary>No boss beyond the last stage can be beaten.</summary>
    static Func<long> CapOf(string rule) => rule switch
    {
        "" => static () => long.MaxValue,
        "lastStage" => static () => Settings.i_stage_max,
        _ => Constant(long.Parse(rule)),
    };

    static Func<int, long> Linear(long first, int growth) => step => first + (long)growth * step;

    static Func<T> Constant<T>(T value) => () => value;
}
