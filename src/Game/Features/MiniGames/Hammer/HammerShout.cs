/*
 * Shows the word and points of one strike, which leap up and fade within .6 seconds. Show starts
 * again from age 0, so a new strike replaces the one before, and OnFrame switches the node off at
 * the end.
 */
using Tarnwick.Art.Gallery;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>What a strike was worth, in a word and points that jump up.</summary>
sealed class HammerShout : Node
{
    const float Jump = 40, JumpSeconds = .12f, Seconds = .6f;

    /// <summary>
    /// Indexed by the value of HammerStrike, so the order must match that enum. The points repeat
    /// those that HammerRound gives and must change with them.
    /// </summary>
    static readonly (string Term, int Points)[] All = [("MiniGame/Hammer/Miss", 0), ("MiniGame/Hammer/Good", 10), ("MiniGame/Hammer/Perfect", 100)];
    static readonly StillPicture[] Points = [.. All.Select(static shout => new StillPicture($"gallery/points/{shout.Points}", GalleryPoints.Of(shout.Points), 1.3f))];

    readonly Label _word = new(Style.DisplayLight, Align.Center) { Width = 440, Pin = new(.5f, 0, 0, 44) };
    float _age = Seconds;
    HammerStrike _strike;

    public HammerShout()
    {
        (Width, Height, Active) = (0, 0, false);
        Add(_word);
    }

    public void Prepare() => StillPicture.Prepare(Points, Scene.Pictures, Density);

    public void Show(HammerStrike strike)
    {
        (_strike, _age, Active) = (strike, 0, true);
        _word.Term = All[(int)strike].Term;
    }

    protected override void OnFrame()
    {
        _age += Scene.Clock.RealDelta;
        ShiftY = -Jump * Ease.OutCubic(Math.Min(1, _age / JumpSeconds));
        // The fourth power keeps the word clear for long: at .3 seconds, halfway, alpha is still
        // about .94.
        _word.Alpha = 1 - Ease.InQuart(Math.Min(1, _age / Seconds));
        Active = _age < Seconds;
    }

    protected override void Draw(SKCanvas canvas)
    {
        // A miss has its word alone.
        if (_strike == HammerStrike.Miss) return;
        using var stamps = new Stamps(canvas);
        stamps.Put(Points[(int)_strike].On(Scene.Pictures, Density), 0, 0, Points[0].Size, _word.Alpha);
    }
}
