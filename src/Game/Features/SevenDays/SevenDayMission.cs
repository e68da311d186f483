using Tarnwick.Game.Features.Mail;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.SevenDays;

/// <summary>A mission of one of the seven days. What was done before its day counts, but only then can it be claimed.</summary>
public sealed class SevenDayMission
{
    readonly int _number;

    internal SevenDayMission(int number, CsvRow row)
    {
        _number = number;
        Day = row.Int("day");
        Goal = row.Int("goal");
        Gift = row.Read("gift", MailGift.Parse);
        Kind = MissionKind.Of(row.Text("kind"));
    }

    /// <summary>Counted from 1.</summary>
    public int Day { get; }

    public long Goal { get; }

    public MailGift Gift { get; }

    /// <summary>A term with a place for the goal.</summary>
    public string Name => Kind.Name;

    public string Picture => Kind.Picture;

    public SKColor Ground => Kind.Ground;

    public long Done => Kind.Progress() / Kind.Unit;

    public bool IsClaimed => Flag.Value != 0;

    public ClaimState State =>
        IsClaimed ? ClaimState.Taken
        : Player.sevenAttendanceCnt.Value < Day ? ClaimState.Closed
        : Done >= Goal ? ClaimState.Ready
        : ClaimState.Counting;

    internal MissionKind Kind { get; }

    /// <summary>To be followed by whoever shows whether it is claimed.</summary>
    internal Watched Claims => Flag.Changes;

    /// <summary>To be followed by whoever shows its state.</summary>
    internal Watched[] Changes => [Claims, Player.sevenAttendanceCnt, .. Kind.Changes];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    DB_PrefInt Flag => Player.sevenMissionRwdCnts[_number];

    /// <summary>Pays it; null if it can't be claimed.</summary>
    internal MailGrant? Claim()
    {
        if (State != ClaimState.Ready) return null;
        MailGrant? grant = null;
        DB_Pref.SaveTogether(() =>
        {
            Flag.Value = 1;
            grant = new MailGrant([Gift]);
        });
        return grant;
    }
}
