using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>The score, and the one to beat.</summary>
sealed class ScoreBoard : Node
{
    readonly NumberLabel _score = new(MiniGameBoard.Digits with { Color = Style.Honey.Lit(.45f) }, Align.End) { Name = "score", Height = 70 };
    readonly Label _best = new(Style.NoteLight) { Term = "MiniGame/Best" };

    public ScoreBoard(string name)
    {
        var words = new Column { Width = 150, Along = Align.Center, Gap = 2, Content = [Words.Term(name, Style.BodyLight), _best] };
        Add(new MiniGameBoard(420, words, _score.Growing()));
    }

    public int Best { set => _best.Values = [Words.Whole(value)]; }

    public int Score { set => _score.Write(Words.Whole(value)); }
}
