using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Missions;

/// <summary>What the player does anyway pays here: each day, each week, and again and again.</summary>
public sealed class MissionPopup() : PopupObjectParent(WindowKind.Side)
{
    readonly WindowPet _pet = new();
    TabPages? _pages;

    public override void PopupStart()
    {
        base.PopupStart();
        _pages?.ShowFirst();
    }

    protected override Node Build()
    {
        _pages = new TabPages(
        [
            Page(MissionBoard.Daily, static () => new TimeLeft(static () => (long)ZtTime.Ins.RestOfKoreanDay().TotalSeconds, "Missions/NextDay"), "Missions/Periods"),
            Page(MissionBoard.Weekly, static () => new TimeLeft(static () => (long)ZtTime.Ins.RestOfKoreanWeek().TotalSeconds, "Missions/NextWeek"), "Missions/Periods"),
            Page(MissionBoard.Repeat, static () => new Node()),
        ], inTitle: true);
        return new Node { Content = [_pet, new WindowFrame("Menu/Missions", _pages, Leave, _pages.Tabs.Sized(380, 46))] };
    }

    TabPage Page(MissionBoard board, Func<Node> next, string? opening = null) => new(
        $"Missions/{board.Name}", () => new MissionPage(board, next(), _pet.Hop), opening is null ? null : () => QuestGate.ClosedBy(opening), board.Badge);
}
