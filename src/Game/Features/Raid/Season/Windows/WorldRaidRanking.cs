using Tarnwick.Game.Features.Rankings;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>Who strikes the raid's bosses hardest: the first places, the total and each boss.</summary>
public sealed class WorldRaidRanking() : PopupObjectParent(WindowKind.Full)
{
    BoardPage _boards = null!;

    public override void PopupStart()
    {
        base.PopupStart();
        _boards.Enter(BoardKind.OfRaid);
    }

    protected override Node Build()
    {
        _boards = new BoardPage(new TimeLeft(static () => RaidSeason.SecondsLeft, "Season/EndsIn", inTitle: true)) { Fills = true };
        var next = new TimeLeft(() => _boards.Kind.Board.SecondsToNext, "Ranking/NewPlacesIn", inTitle: true);
        next.Countdown.RanOut += () => _boards.Kind.Board.Open();
        this.Follows([.. BoardKind.OfRaid.Select(static kind => (Watched)kind.Board)], () => next.Active = _boards.Kind.Board.State == StandingsState.Here);
        return new WindowFrame("Season/Ranking", _boards, Leave, next);
    }
}
