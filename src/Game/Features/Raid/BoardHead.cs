/*
 * Shows the top places of one of two ranking boards, chosen by the tabs: that of all bosses or
 * that of the boss last given to Show. Ask sends for fresh standings of both, and Write turns
 * whatever the chosen board holds at that moment into lines. Nothing here listens for an answer,
 * so one that comes later is seen at the next Show or change of tab.
 */
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>The first three against all bosses or against this one, and the player's own place there.</summary>
sealed class BoardHead : Column
{
    const int Places = 3, OfAll = 0;

    static readonly TabLook Look = new(Style.Well, Style.Button(Style.Honey, 12) with { Lip = 3 }, Style.BodyLight, Style.SoftText);

    /// <summary>Who stands where nobody has come yet, against all bosses.</summary>
    static readonly string[] Legends = ["queen", "leviathan", "dragon"];

    readonly Line[] _lines = [.. Enumerable.Range(0, Places).Select(static _ => new Line(Surface.None))];
    readonly Line _own = new(Style.Well);
    readonly Tabs _choice;
    readonly Label _state = new(Style.SoftText, Align.Center) { Name = "state" };
    readonly Column _places;
    /// <summary>
    /// It has a boss from the start, since the constructor names the second tab after him and Board
    /// reads him.
    /// </summary>
    RaidBoss _boss = RaidBoss.Round[0];

    public BoardHead()
    {
        Gap = 6;
        _choice = new Tabs(Look, "Raid/AllBosses", _boss.Name) { Height = 44 };
        _choice.Changed += _ => Write();
        _places = new Column { Gap = 2, Content = _lines };
        Content = [_choice, new Panel(Surface.None) { Content = [_places, _state.Pinned(.5f, .5f)] }, _own];
    }

    /// <summary>
    /// Looked up anew each time, so it follows both the tab and the boss.
    /// </summary>
    RankingBoard Board => RankingBoards.Ins[_choice.Chosen == OfAll ? RankingBoards.FirstOfRaid : _boss.Board];

    /// <summary>Each look at the window asks for both, however short the last answer is ago.</summary>
    public static void Ask(RaidBoss boss)
    {
        foreach (int number in new[] { RankingBoards.FirstOfRaid, boss.Board })
        {
            RankingBoards.Ins[number].AskAgain();
            RankingBoards.Ins[number].Open();
        }
    }

    public void Show(RaidBoss boss)
    {
        // a season may begin while the window is open
        if (boss != _boss) Ask(boss);
        // Set before Write, which reads both the board and the record through it.
        _boss = boss;
        _choice.WordsOf(1).Term = boss.Name;
        Write();
    }

    void Write()
    {
        var board = Board;
        // Rows that are there are shown even if asking again has failed; a board that has answered
        // with no rows counts as known too.
        bool isKnown = board.Rows.Count > 0 || board.State == StandingsState.Here;
        _places.Alpha = isKnown ? 1 : 0;
        _state.Term = isKnown ? "" : board.State == StandingsState.Failed ? "Raid/NoAnswer" : "Raid/Asking";
        // Places beyond the rows are filled up. With two rows on the board of all bosses the third
        // line reads place 3 and the last legend; on a single boss's board it gets the name for
        // nobody and no face of a legend. Legends therefore needs as many names as there are
        // Places.
        for (int i = 0; i < Places; i++)
            if (i < board.Rows.Count) _lines[i].Show(board.Rows[i].RankOrder, board.Rows[i].EHeroIdx, board.Rows[i].Nickname, board.Rows[i].RankVal);
            else if (_choice.Chosen == OfAll) _lines[i].Show(i + 1, 0, Legends[i], 0);
            else _lines[i].Show(i + 1, -1, Leaderboard.Nobody, 0);
        var player = DB_PlayerGameData.Ins;
        // The player's damage comes from her own saved record, only her place from the board, so
        // the two can differ until the board has caught up.
        _own.Show(board.OwnPlace, player.equippedCharacter.Value, player.ShownName, _choice.Chosen == OfAll ? player.worldRaidRecords[0].Value : _boss.Record.Value);
    }

    sealed class Line : Panel
    {
        readonly Label _place = new(Style.BodyText) { Width = 62, Height = 30 }, _name = new(Style.BodyText) { Plain = true, Grow = 1 };
        readonly Label _damage = new(Style.SoftText, Align.End) { Plain = true };
        readonly HeroFace _face = new(38, Style.Honey);

        public Line(Surface surface) : base(surface)
        {
            Height = 44;
            Add(new Row { Fills = true, Pad = new(8, 0), Gap = 8, Content = [_place, _face, _name, _damage] });
        }

        /// <param name="units">Damage in the unit of records.</param>
        public void Show(int place, int heroine, string name, decimal units)
        {
            (_place.Term, _place.Values) = (Words.PlaceTerm(place), [place]);
            (_face.Index, _name.Text) = (heroine, name);
            // Records are kept in units of i_world_raid_min, so they are multiplied back into
            // damage here; 0 leaves the text empty, as for a place nobody holds.
            _damage.Text = units > 0 ? Words.Amount(Saturating.Product(units, ZtGameSetting.Ins.i_world_raid_min)) : "";
        }
    }
}
