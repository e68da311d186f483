namespace Tarnwick.Game.Core;

/// <summary>One thing that quests ask for: what tells how far it is, what it can't be done without, and the way there.</summary>
public sealed class QuestKind
{
    readonly Func<long>? _progress;
    readonly bool _stopsAtGoal;

    internal QuestKind(CsvRow row)
    {
        Type = row.Enum<EQuestType>("kind");
        IsCounted = row.Has("counted");
        _progress = row.Has("progress") ? PlayerProgress.Of(row, "progress") : null;
        _stopsAtGoal = row.Has("stopsAtGoal");
        Way = row.List("way");
        IsShownForFriend = row.Has("alsoForFriend");
    }

    public EQuestType Type { get; }

    /// <summary>Its deeds are counted while it is asked for; other kinds read what the player has anyway.</summary>
    public bool IsCounted { get; }

    /// <summary>The places to press, one after the other. Those of a window stand behind its name and a colon each.</summary>
    public string[] Way { get; }

    /// <summary>Whether the hand also leads there when the friend asks.</summary>
    public bool IsShownForFriend { get; }

    /// <param name="counted">The deeds so far.</param>
    public int Now(int counted, int goal)
    {
        long now = Math.Max(IsCounted ? counted : 0, _progress?.Invoke() ?? 0);
        return (int)Math.Min(now, _stopsAtGoal ? goal : int.MaxValue);
    }
}
