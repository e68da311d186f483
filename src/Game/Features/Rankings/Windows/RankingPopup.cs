/*
 * Keeps two pages in one window, the boards of a chosen group and the player's own places, and
 * shows one at a time. The side entries, StepItem and GoTo all end in Choose, which stores
 * _chosen, switches the pages and opens the standings now in view. Shown works those out anew at
 * each call from _chosen and the board page's kind, so the countdown belongs to the page in view.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Rankings;

/// <summary>Where everybody stands: 27 boards in nine groups, and the player's own places on all of them.</summary>
public sealed class RankingPopup() : PopupObjectParent(WindowKind.Full)
{
    const int NoFace = -1;

    static readonly IGrouping<string, BoardKind>[] Groups = [.. BoardKind.All.GroupBy(static kind => kind.Group)];

    GroupEntry[] _entries = [];
    BoardPage _boards = null!;
    PlacesPage _places = null!;
    TimeLeft _next = null!;
    int _chosen;

    Standings Shown => IsOnPlaces ? RankingBoards.Ins.Personal : _boards.Kind.Board;

    /// <summary>
    /// The places sit one past the last group: with nine groups, 0 to 8 are boards and 9 is the
    /// places.
    /// </summary>
    bool IsOnPlaces => _chosen == Groups.Length;

    public override void PopupStart()
    {
        base.PopupStart();
        var player = DB_PlayerGameData.Ins;
        // her own leader, also while the party of a run fights
        if (player.equippedCharacterProfile.Value == NoFace) player.equippedCharacterProfile.Value = player.equippedCharacter.Own;
        QuestManager.instance.Count(EQuestType.CheckRanking);
        // Entries exist only after Build; before that Choose would meet pages that are still null.
        if (_entries.Length > 0) Choose(0);
    }

    public override void StepItem(int way) => Choose(Math.Clamp(_chosen + way, 0, Groups.Length));

    protected override Node Build()
    {
        _entries =
        [
            .. Groups.Select((group, i) => new GroupEntry(group.First().Icon, group.Key, () => Choose(i))),
            new GroupEntry(IconPictures.Name(Icon.Profile), "Ranking/MyPlaces", () => Choose(Groups.Length)),
        ];
        _boards = new BoardPage(new StageRewardCorner()) { Fills = true };
        _places = new PlacesPage(GoTo) { Fills = true };
        _next = new TimeLeft(() => Shown.SecondsToNext, "Ranking/NewPlacesIn", inTitle: true);
        _next.Countdown.RanOut += () => Shown.Open();
        this.Follows([RankingBoards.Ins.Personal, .. BoardKind.All.Select(static kind => (Watched)kind.Board)], () => _next.Active = Shown.State == StandingsState.Here);
        // Comes after the entries, both pages and _next are set, since Choose touches them all.
        Choose(0);
        return new WindowFrame("Hud/Ranking", new Row
        {
            Gap = 14,
            Items = Align.Stretch,
            Content =
            [
                new Column { Width = 232, Gap = 8, Content = [.. _entries[..^1], new Node { Grow = 1 }, _entries[^1]] },
                new Node { Grow = 1, Content = [_boards, _places] },
            ],
        }, Leave, _next);
    }

    void Choose(int group)
    {
        _chosen = group;
        for (int i = 0; i < _entries.Length; i++) _entries[i].IsChosen = i == group;
        (_boards.Active, _places.Active) = (!IsOnPlaces, IsOnPlaces);
        // Must run before Shown is read below, because Shown takes its board from the page's
        // present kind.
        if (!IsOnPlaces) _boards.Enter([.. Groups[group]]);
        Shown.Open();
        _next.Active = Shown.State == StandingsState.Here;
    }

    /// <summary>Leads from one of her places to its board.</summary>
    void GoTo(BoardKind kind)
    {
        // Choose enters the whole group first; only then can the one board be picked within it.
        Choose(Array.FindIndex(Groups, group => group.Contains(kind)));
        _boards.Choose(kind);
    }
}
