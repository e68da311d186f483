using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.Features.Tracks;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Passes;

/// <summary>Pays for what the player does anyway: one track for everybody, and one for those who have bought the pass.</summary>
public sealed class Pass
{
    static readonly ILookup<string, CsvRow> Table = GameTable.Open("passes.csv").Rows.ToLookup(static row => row.Text("pass"));

    readonly Func<IEnumerable<Watched>> _growth;

    /// <param name="name">Of its rows, texts and badge.</param>
    /// <param name="free">The saved count of claimed rewards.</param>
    /// <param name="progress">How far the player is on the way to a row's goal.</param>
    /// <param name="growth">What tells that this has changed.</param>
    internal Pass(string name, string product, string free, string paid, Func<int, long> progress, Func<IEnumerable<Watched>> growth)
    {
        (Name, _growth) = (name, growth);
        Product = StoreProduct.Of(product);
        Free = new(free, Rows("free"), progress);
        Paid = new(paid, Rows("paid"), progress) { IsOpen = () => IsBought };

        TrackRow[] Rows(string track) => [.. Table[name].Select(row => row.Read(track, gifts => new TrackRow(row.Long("goal"), gifts)))];
    }

    public string Name { get; }

    public StoreProduct Product { get; }

    public RewardTrack Free { get; }
    public RewardTrack Paid { get; }

    public bool IsBought => Product.Limit.Bought > 0;

    /// <summary>The server may take some out of the window.</summary>
    public Func<bool> IsHidden { get; init; } = static () => false;

    /// <summary>Where the player stands, as it is written; nothing for the plain number.</summary>
    public Func<string> Standing { get; init; } = static () => "";

    /// <summary>For goals that are told by their place and not by their number.</summary>
    public string GoalTerm { get; init; } = "";

    /// <summary>How many goals are reached, one after another.</summary>
    public int Reached
    {
        get
        {
            int row = 0;
            while (row < Free.Rows.Count && Free.Progress(row) >= Free.Rows[row].Goal) row++;
            return row;
        }
    }

    /// <summary>Rewards that can be claimed now.</summary>
    public int Waiting => Free.Waiting + Paid.Waiting;

    /// <summary>The row to look at: one that can be claimed, or the goal that is next.</summary>
    public int Next => Math.Min(Free.Waiting > 0 ? Free.Claimed : Paid.Waiting > 0 ? Paid.Claimed : Reached, Free.Rows.Count - 1);

    /// <summary>What buying the pass would bring at once.</summary>
    public IEnumerable<ItemEarnDataContainer> WithPass =>
        ItemEarnDataContainer.Sum(Paid.Rows.Take(Reached).Skip(Paid.Claimed).SelectMany(static row => row.Rewards));

    /// <summary>Nothing is left to come.</summary>
    public bool IsOver => Free.Claimed >= Free.Rows.Count && Paid.Claimed >= Paid.Rows.Count;

    /// <summary>All that tells of a change.</summary>
    public Watched[] Changes => [Free.Changes, Paid.Changes, .. Product.Changes, .. _growth()];

    /// <summary>As it is written on its signpost.</summary>
    public string GoalOf(int row) => GoalTerm == "" ? Words.Whole(Free.Rows[row].Goal) : TextTable.Fill(TD.Text(GoalTerm), row + 1);

    /// <summary>How much of the way from the goal before it to this one is done, from 0 to 1.</summary>
    public float ShareOf(int row)
    {
        long goal = Free.Rows[row].Goal, before = row > 0 ? Free.Rows[row - 1].Goal : 0;
        // goals that don't rise have a progress of their own
        long from = before < goal ? before : 0;
        return Math.Clamp((float)(Free.Progress(row) - from) / (goal - from), 0, 1);
    }

    public void ClaimAll() => RewardTrack.ClaimAll(Free, Paid);
}
