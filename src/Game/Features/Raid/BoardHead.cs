using Tarnwick.Game.Net;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>The first three on a boss's board, and the player's own place.</summary>
sealed class BoardHead : Column
{
    const int Places = 3;

    readonly Line[] _lines = [.. Enumerable.Range(0, Places).Select(static _ => new Line(Surface.None))];
    readonly Line _own = new(Style.Well);
    readonly Label _state = new(Style.NoteText) { Name = "state" };

    public BoardHead()
    {
        Gap = 6;
        Content = [new Row { Height = 30, Content = [Words.Term("Raid/Best", Style.BodyText).Growing(), _state] }, .. _lines, _own];
    }

    public void Show(RaidBoss boss)
    {
        var board = RankingBoards.Ins[boss.Board];
        _state.Term = board.State switch
        {
            StandingsState.Asked => "Raid/Asking",
            StandingsState.Failed => "Raid/NoAnswer",
            _ => "Raid/Damage",
        };
        for (int i = 0; i < Places; i++)
            if (i < board.Rows.Count) _lines[i].Show(board.Rows[i].RankOrder, board.Rows[i].EHeroIdx, board.Rows[i].Nickname, Damage(board.Rows[i].RankVal));
            else _lines[i].Show(i + 1, -1, Leaderboard.Nobody, "");
        var player = DB_PlayerGameData.Ins;
        _own.Show(board.OwnPlace, player.equippedCharacter.Value, player.nickname.Value ?? "", Words.Amount(boss.Best));
    }

    static string Damage(decimal units) => Words.Amount(Saturating.Product(units, ZtGameSetting.Ins.i_world_raid_min));

    sealed class Line : Panel
    {
        readonly Label _place = new(Style.BodyText) { Width = 74, Height = 30 }, _name = new(Style.BodyText) { Plain = true, Grow = 1 }, _damage = new(Style.SoftText, Align.End) { Plain = true };
        readonly HeroFace _face = new(40, Style.Honey);

        public Line(Surface surface) : base(surface)
        {
            Height = 46;
            Add(new Row { Fills = true, Pad = new(8, 0), Gap = 8, Content = [_place, _face, _name, _damage] });
        }

        public void Show(int place, int heroine, string name, string damage)
        {
            _place.Term = place > 0 ? "New/Ranking_Number" : "Raid/NoPlace";
            _place.Values = [place];
            (_face.Index, _name.Text, _damage.Text) = (heroine, name, damage);
        }
    }
}
