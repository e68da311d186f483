using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Rankings;

/// <summary>Who leads each board of a group, a card for each.</summary>
sealed class LeadersView : Row
{
    public LeadersView()
    {
        Gap = Style.Gap;
        Items = Align.Stretch;
    }

    public void Show(BoardKind kind, IReadOnlyList<RankingRow> leaders)
    {
        DestroyKids();
        int place = 0;
        foreach (var board in kind.LeadersOf) Add(new LeaderCard(board, leaders.ElementAtOrDefault(place++) is { Nickname: not "" } leader ? leader : null));
    }
}
