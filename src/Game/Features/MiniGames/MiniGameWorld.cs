using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>One of three small pictures that tell how a game is played, 210 by 150, and its words, a term.</summary>
public sealed record MiniGameHint(Node Picture, string Term);

/// <summary>A line of the result: a term, what stands in its place, and the amount.</summary>
public sealed record MiniGameLine(string Term, object? Value, string Amount);

/// <summary>
/// The place where a mini game is played: it shows the rules' state and hands on what the player does. The window around it
/// has the help, the count-in, clock, score and result.
/// </summary>
public abstract class MiniGameWorld : RoundedView
{
    protected MiniGameWorld() : base(22)
    {
        Fills = true;
        Rim = Style.PaperDeep;
    }

    /// <summary>1840 by 840 on every screen, so that scores compare. What lies around it is scenery.</summary>
    protected Node Field { get; } = new() { Width = 1840, Height = 840, Pin = new(.5f, 1) };

    /// <summary>What the game tells of itself at the upper left, 440 by 92, on dark ground.</summary>
    public abstract Node Board { get; }

    public abstract IReadOnlyList<MiniGameHint> Hints { get; }

    /// <summary>What the score is made of.</summary>
    public abstract IEnumerable<MiniGameLine> Account { get; }

    public virtual string Music => "Sounds/BGM/Mini_BGM";
    public virtual float MusicVolume => 1;

    /// <summary>What is counted, a term.</summary>
    public virtual string ScoreName => "MiniGame/Score";

    /// <summary>Hits count twice once the day's coins are won.</summary>
    public virtual bool CountsDouble => false;

    /// <summary>Asked before a game under way is left; without it that happens at once.</summary>
    public virtual string? LeaveQuestion => null;

    /// <summary>A fresh game. It stands still until the player starts it.</summary>
    public abstract MiniGameRound Begin();

    /// <summary>The time left as the clock shows it.</summary>
    public virtual string WriteTime(float seconds) => string.Create(Numbers.Marks, $"{seconds:0.0}");

    /// <summary>An arrow key that is held counts again and again.</summary>
    public virtual bool TakesHeldKeys => false;

    /// <summary>A key while the game is played or counted in.</summary>
    public virtual void TakeKey(Key key) { }

    /// <summary>For a hint that is drawn around 0, 0.</summary>
    protected static Painting Hint(Action<Ink> paint, float size = 1) =>
        new((ink, box) => ink.At(box.Width / 2, box.Height / 2, 0, size, () => paint(ink))) { Width = 210, Height = 150 };

    /// <summary>What stands behind the sum of the result: within 168 of 0, 0.</summary>
    public abstract void PaintSign(Ink ink);

    /// <summary>The game has been played to its end.</summary>
    public virtual void End(MiniGameScore score) { }
}
