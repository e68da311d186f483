/*
 * Shows one leaderboard of a group at a time, with tabs to switch and the player's own place
 * below. Enter sets the group and Choose picks a board; both end in Show, which opens the board's
 * data. Write draws whatever has arrived and runs again when a board or the player's data changes.
 * Kind and _rows remember what is drawn, so unchanged rows aren't built twice.
 */
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Rankings;

/// <summary>The boards of one group, one at a time, and below them where the player stands on it.</summary>
sealed class BoardPage : Column
{
    /// <summary>How much wider the podium is than the list beside it.</summary>
    const float PodiumShare = 1.2f;

    readonly Node _tabs = new() { Height = 52 }, _list = new() { Grow = 1 };
    readonly Leaderboard _board = new() { Fills = true };
    readonly LeadersView _leaders = new() { Fills = true };
    readonly LoadNote _note;
    readonly OwnPlace _own;
    IReadOnlyList<BoardKind> _group = [];
    /// <summary>
    /// The very list drawn last; null makes the next Write draw again.
    /// </summary>
    IReadOnlyList<RankingRow>? _rows;
    Tabs? _choice;

    /// <param name="end">What stands at the right end of her own place.</param>
    public BoardPage(Node? end = null)
    {
        _own = new(end);
        Gap = 14;
        // Kind is read at the click, so a retry goes to the board showing then, not to the one at
        // construction.
        _note = new LoadNote(() => Kind.Board.Open()) { Pin = new(.5f, .5f) };
        Add(_tabs);
        var list = new Row { Fills = true, Items = Align.Stretch, Content = [new Node { Grow = PodiumShare, Content = [_note] }, _list] };
        Add(new Node { Grow = 1, Content = [_board, _leaders, list] });
        Add(_own);
        var player = DB_PlayerGameData.Ins;
        var boards = BoardKind.All.Concat(BoardKind.OfRaid).Select(static kind => (Watched)kind.Board);
        var writing = this.Follows([player.nickname, player.equippedCharacterProfile, player.stageClearIndex, .. boards], Write);
        // Drawn rows keep their old words after a change of language, and the list itself is still
        // the same, so it has to be forgotten before writing.
        this.Follows([DataChanged.OnLanguageChanged], () =>
        {
            _rows = null;
            writing.Ask();
        });
    }

    public BoardKind Kind { get; private set; } = BoardKind.All[0];

    public void Enter(IReadOnlyList<BoardKind> group)
    {
        // Entering the same group again keeps its tabs but still returns to the first board.
        if (!_group.SequenceEqual(group))
        {
            _group = group;
            _tabs.DestroyKids();
            _tabs.Active = group.Count > 1;
            _choice = _tabs.Active ? _tabs.Add(new Tabs(Looks.Tabs, group.Select(static kind => kind.Name)) { Fills = true }) : null;
            if (_choice != null) _choice.Changed += board => Show(group[board]);
        }
        Choose(group[0]);
    }

    public void Choose(BoardKind kind)
    {
        // The kind has to belong to the group entered last, or IndexOf gives -1. A group of one
        // board has no tabs, which is why Show is also called directly.
        if (_choice != null) _choice.Chosen = _group.ToList().IndexOf(kind);
        Show(kind);
    }

    void Show(BoardKind kind)
    {
        // Another kind always draws anew, even if both boards should hold the same list, because
        // scores are written differently.
        if (Kind != kind) _rows = null;
        Kind = kind;
        kind.Board.Open();
        if (IsLive) Write();
    }

    void Write()
    {
        var board = Kind.Board;
        (_board.Active, _leaders.Active) = (!Kind.ShowsLeaders, Kind.ShowsLeaders);
        // a note stands on the podium, or in the middle of all leaders
        _list.Active = !Kind.ShowsLeaders;
        // This compares the list objects, not their contents: a board has to bring a new list for
        // its rows to be drawn again.
        if (_rows != board.Rows)
        {
            _rows = board.Rows;
            if (Kind.ShowsLeaders) _leaders.Show(Kind, _rows);
            else _board.Show(_rows, Kind.Write);
        }
        _note.Show(board.State, isEmpty: _rows.Count == 0);
        // A board of leaders has no score of its own, so the first board it lists lends score and
        // wording, and the place is passed as null.
        var (player, scored) = (DB_PlayerGameData.Ins, Kind.ShowsLeaders ? Kind.LeadersOf.First() : Kind);
        string name = Kind.IsOfRaid ? RankingRow.OnServer(SignedIn.Ins.iServerNo, player.ShownName) : player.ShownName;
        _own.Show(Kind.ShowsLeaders ? null : board.OwnPlace, player.EquippedCharacterProfile_M().Value, name, scored.Write(scored.OwnScore));
    }
}
