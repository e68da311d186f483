using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

/// <summary>All quests that there are, as the server's settings have them.</summary>
sealed class QuestBook
{
    readonly Dictionary<EQuestType, QuestKind> _kinds = GameTable.Open("quest-kinds.csv").Rows
        .Select(static row => new QuestKind(row)).ToDictionary(static kind => kind.Type);

    readonly CsvRow[] _repeated = [.. GameTable.Open("repeat-quests.csv").Rows];

    public QuestBook()
    {
        Guide = GameTable.Open("guide-quests.csv").Read(ReadGuide);
        Friends = GameTable.Open("friend-quests.csv").Read(ReadFriends);
    }

    public Quest[] Guide { get; }
    public Quest[] Friends { get; }

    /// <summary>What comes after the guide, for ever; with each round it asks for more.</summary>
    public Quest Repeated(int number)
    {
        var (round, place) = Math.DivRem(number - Guide.Length, _repeated.Length);
        var row = _repeated[place];
        int goal = GoalOf(row) + round * row.Int("risesBy", 0);
        var quest = new Quest(number + 1, KindOf(row, "kind"), goal, PaidBy(row));
        return row.Has("title") ? quest with { Title = row.Text("title") } : quest;
    }

    /// <summary>Two of the first quests come in two kinds.</summary>
    Quest ReadGuide(CsvRow row)
    {
        bool isOther = row.Has("otherKind") && ZtGameSetting.Ins.i_guide_way != 0;
        var kind = KindOf(row, isOther ? "otherKind" : "kind");
        int goal = isOther ? row.Int("otherGoal") : GoalOf(row);
        return new Quest(row.Int("number") + 1, kind, goal, PaidBy(row), row.Has("meant") ? row.Int("meant") : null, HasHand: kind.Way.Length > 0);
    }

    Quest ReadFriends(CsvRow row)
    {
        var kind = KindOf(row, "kind");
        return new(row.Int("number") + 1, kind, row.Int("goal"), HasHand: kind.IsShownForFriend);
    }

    QuestKind KindOf(CsvRow row, string column) => _kinds[row.Enum<EQuestType>(column)];

    static int GoalOf(CsvRow row) => row.Has("goalSetting") ? Setting(row.Text("goalSetting")) : row.Int("goal");

    static int Setting(string name)
    {
        var (all, now) = (typeof(ZtGameSetting), ZtGameSetting.Ins);
        return (int)(all.GetField(name)?.GetValue(now) ?? all.GetProperty(name)?.GetValue(now) ?? throw new KeyNotFoundException($"There is no setting '{name}'."));
    }

    static GoodsAmount PaidBy(CsvRow row) => new(row.Enum<GoodsType>("goods"), row.Int("count"));
}
