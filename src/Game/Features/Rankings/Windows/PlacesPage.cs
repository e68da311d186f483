/*
 * Lists the player's places on the scoring boards, in one card per group, below her stage place
 * and its reward. The constructor builds the cards and collects their entries in _entries; Write
 * fills them from the personal places whenever those or the player's data change. The note lies
 * over the cards while places load or have failed.
 */
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Rankings;

/// <summary>The player's places on all boards, under the one of her furthest stage.</summary>
sealed class PlacesPage : Column
{
    /// <summary>
    /// Heading and key for boards that are alone in their group, so three such boards share one
    /// card. The count includes boards of leaders: one scoring board beside one of leaders makes
    /// two and keeps its own group.
    /// </summary>
    const string Alone = "Ranking/Adventures";

    readonly OwnPlace _own = new(new StageRewardCorner());
    readonly LoadNote _note = new(static () => Personal.Open()) { Pin = new(.5f, .5f) };
    readonly List<PlaceEntry> _entries = [];

    /// <param name="go">Opens the board of a place.</param>
    public PlacesPage(Action<BoardKind> go)
    {
        Gap = 14;
        // boards without a group stand together
        var groups = BoardKind.All.Where(static kind => !kind.ShowsLeaders)
            .GroupBy(static kind => BoardKind.All.Count(other => other.Group == kind.Group) > 1 ? kind.Group : Alone);
        Add(_own);
        Add(new Node { Grow = 1, Content = [new Row { Fills = true, Gap = 14, Items = Align.Stretch, Content = [.. groups.Select(group => Card(group, go))] }, _note] });
        var player = DB_PlayerGameData.Ins;
        this.Follows([Personal, StagePlace.Ins, player.nickname, player.playerLevel, player.stageClearIndex, player.equippedCharacter, DataChanged.OnLanguageChanged], Write);
    }

    static PersonalPlaces Personal => RankingBoards.Ins.Personal;

    /// <summary>
    /// The stage place is asked for at each showing. Its answer arrives later through StagePlace,
    /// which the page follows, and so reaches Write.
    /// </summary>
    protected override void OnShown() => StagePlace.Ins.Ask();

    Panel Card(IGrouping<string, BoardKind> group, Action<BoardKind> go)
    {
        PlaceEntry[] entries = [.. group.Select(kind => new PlaceEntry(kind, () => go(kind)))];
        // Entries of all cards gather here, so that Write can reach them without walking the
        // panels.
        _entries.AddRange(entries);
        return new Panel(Style.Well)
        {
            Grow = 1,
            Content = [new Column { Fills = true, Pad = new(14), Gap = 8, Content = [Words.Term(group.Key, Style.HeadingText, Align.Center).Sized(float.NaN, 40), .. entries] }],
        };
    }

    void Write()
    {
        foreach (var entry in _entries) entry.Show(Personal[entry.Kind.Personal]);
        // Old places don't count as something to look at: until the state is Here the page is
        // taken as empty, so the note shows during every load.
        _note.Show(Personal.State, isEmpty: Personal.State != StandingsState.Here);
        var player = DB_PlayerGameData.Ins;
        // The present stage is the one after the last cleared: a clear index of 41 reads as 42.
        string present = Scene.Terms.Format("Ranking/CurrentStage", player.playerLevel.Value, Words.Whole(player.stageClearIndex.Value + 1));
        _own.Show(StagePlace.Ins.Number, player.equippedCharacter.Value, player.ShownName, present);
    }
}
