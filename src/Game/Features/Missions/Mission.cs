using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Missions;

/// <summary>A goal that pays when it is reached.</summary>
public abstract class Mission
{
    readonly NamedAmount[] _counters;
    readonly GoodsAmount _reward;

    private protected Mission(CsvRow row)
    {
        _counters = row.Read("progress", static names => names.Split(';').Select(static name => new NamedAmount(name)).ToArray());
        _reward = new(row.Enum<GoodsType>("reward"), row.Int("count"));
        Name = row.Text("name");
        Picture = row.Text("icon");
        Ground = row.Text("ground");
        HasBadge = row.Bool("badge");
    }

    /// <summary>A term with a place for the goal.</summary>
    public string Name { get; }

    public string Picture { get; }

    /// <summary>The name of the colour behind the picture.</summary>
    public string Ground { get; }

    /// <summary>Whether badges tell of it.</summary>
    public bool HasBadge { get; }

    public GoodsAmount Reward => _reward;

    public virtual long Done => (long)_counters.Sum(static counter => counter.Value!.Amount);

    public abstract long Goal { get; }

    public abstract ClaimState State { get; }

    /// <summary>How many rewards wait.</summary>
    public abstract int Waiting { get; }

    public virtual IEnumerable<Watched> Changes => _counters.Select(static counter => counter.Value!.Changes);

    private protected static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    private protected ISavedAmount Counter => _counters[0].Value!;

    /// <summary>Pays what waits; null if nothing does.</summary>
    /// <param name="all">A button of its own pays some missions one reward at a time.</param>
    internal GoodsAmount? Claim(bool all)
    {
        GoodsAmount? given = null;
        DB_Pref.SaveTogether(() =>
        {
            int times = Settle(all);
            if (times > 0) given = Give(times);
        });
        return given;
    }

    /// <summary>Notes down what is claimed now and tells how many rewards that are.</summary>
    private protected abstract int Settle(bool all);

    private protected GoodsAmount Give(int times = 1)
    {
        var given = _reward with { Count = _reward.Count * times };
        given.Give();
        return given;
    }
}
