using Tarnwick.Game.Features.Mail;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.SevenDays;

/// <summary>A mission of one of the seven days. What was done before its day counts, but only then can it be claimed.</summary>
public sealed class SevenDayMission
{
    readonly MissionKind _kind;
    readonly Func<long> _progress;
    readonly int _number;

    internal SevenDayMission(int number, CsvRow row)
    {
        _number = number;
        Day = row.Int("day");
        Goal = row.Int("goal");
        Gift = MailGift.Parse(row.Text("gift"));
        _kind = MissionKind.Of(row.Text("kind"));
        _progress = PlayerProgress.Of(_kind.Progress);
    }

    /// <summary>Counted from 1.</summary>
    public int Day { get; }

    public long Goal { get; }

    public MailGift Gift { get; }

    /// <summary>A term with a place for the goal.</summary>
    public string Name => _kind.Name;

    public string Picture => _kind.Picture;

    public SKColor Ground => _kind.Ground;

    public long Done => _progress() / _kind.Unit;

    public bool IsClaimed => Flag.Value != 0;

    public ClaimState State =>
        IsClaimed ? ClaimState.Taken
        : Player.sevenAttendanceCnt.Value < Day ? ClaimState.Closed
        : Done >= Goal ? ClaimState.Ready
        : ClaimState.Counting;

    public IEnumerable<Watched> Changes => [Flag.Changes, Player.sevenAttendanceCnt.Changes, .. _kind.Changes];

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
