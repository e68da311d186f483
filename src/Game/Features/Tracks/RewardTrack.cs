using Tarnwick.Game.Features.Mail;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Tracks;

/// <summary>
/// Rewards that are claimed one after another as something grows. Their count is saved, so that the row after it is the only
/// one that can be claimed. Rows, buttons and badges ask the same rules.
/// </summary>
/// <param name="claimed">The name of the saved count.</param>
/// <param name="progress">How far the player is; some tracks measure each row by something else.</param>
public sealed class RewardTrack(string claimed, IReadOnlyList<TrackRow> rows, Func<int, long> progress)
{
    readonly NamedAmount _claimed = new(claimed);

    public RewardTrack(string claimed, IReadOnlyList<TrackRow> rows, Func<long> progress) : this(claimed, rows, _ => progress()) { }

    /// <summary>Whether its rewards are the player's at all, such as those of a pass that she has bought.</summary>
    public Func<bool> IsOpen { get; init; } = static () => true;

    /// <summary>Answers a press on a reward that is reached while an earlier one still waits.</summary>
    public Action<int> OutOfTurn { get; init; } = static _ => UI_Controller.Ins.ShowToastForScene("New/Att_Daily_Warning");

    public IReadOnlyList<TrackRow> Rows => rows;

    public int Claimed => (int)Math.Max(0, _claimed.Value?.Amount ?? 0);

    /// <summary>What to follow to keep up with the claims.</summary>
    public Watched Changes => _claimed.Value!.Changes;

    /// <summary>How many can be claimed now, one after another.</summary>
    public int Waiting
    {
        get
        {
            int row = Claimed;
            while (row < rows.Count && IsReady(row)) row++;
            return Math.Max(0, row - Claimed);
        }
    }

    public long Progress(int row) => progress(row);

    /// <summary>Ready is all that is reached, also what has to wait for an earlier reward.</summary>
    public ClaimState StateOf(int row) =>
        row < Claimed ? ClaimState.Taken
        : !IsOpen() ? ClaimState.Closed
        : IsReady(row) ? ClaimState.Ready
        : ClaimState.Counting;

    /// <summary>Pays one reward and shows it; false if it doesn't wait.</summary>
    public bool Claim(int row) => MayClaim(row) && Claim([this], 1);

    /// <summary>Whether it is this one's turn. Tells the player if only an earlier one is in the way.</summary>
    public bool MayClaim(int row)
    {
        if (row < 0 || row >= rows.Count || StateOf(row) != ClaimState.Ready) return false;
        if (row > Claimed) OutOfTurn(row);
        return row == Claimed;
    }

    /// <summary>Pays a reward to which the right was earned earlier, and shows it.</summary>
    /// <param name="isCounted">False if the track has begun anew since.</param>
    public void Pay(int row, bool isCounted)
    {
        MailGrant? grant = null;
        DB_Pref.SaveTogether(() =>
        {
            if (isCounted) _claimed.Value!.Amount = row + 1;
            grant = new(rows[row].Gifts);
        });
        Show([grant!]);
    }

    /// <summary>Pays all that waits on these tracks and shows it at once; false if nothing does.</summary>
    public static bool ClaimAll(params IReadOnlyList<RewardTrack> tracks) => Claim(tracks, int.MaxValue);

    static bool Claim(IReadOnlyList<RewardTrack> tracks, int most)
    {
        List<MailGrant> grants = [];
        DB_Pref.SaveTogether(() => grants.AddRange(tracks.Select(track => track.Pay(most)).OfType<MailGrant>()));
        if (grants.Count > 0) Show(grants);
        return grants.Count > 0;
    }

    static void Show(List<MailGrant> grants)
    {
        foreach (var grant in grants) grant.Tell();
        ItemEarnPopup.ShowPopup([.. ItemEarnDataContainer.Sum(grants.SelectMany(static grant => grant.Rewards))]);
    }

    bool IsReady(int row) => IsOpen() && progress(row) >= rows[row].Goal;

    MailGrant? Pay(int most)
    {
        int first = Claimed, count = Math.Min(Waiting, most);
        if (count == 0) return null;
        _claimed.Value!.Amount = first + count;
        return new MailGrant(rows.Skip(first).Take(count).SelectMany(static row => row.Gifts));
    }
}
