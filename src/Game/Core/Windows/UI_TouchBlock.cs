namespace Tarnwick.Game.Core;

/// <summary>Swallows clicks for a moment, so that a second one can't reach a button while something opens, closes or is paid.</summary>
public sealed class UI_TouchBlock : Span
{
    /// <summary>What comes by itself takes neither clicks nor keys so long: they were meant for something else.</summary>
    public const double FirstMoment = .5;

    /// <summary>What is to be covered gets this above it.</summary>
    public Node MakeShield() => new Shield(this);

    sealed class Shield(UI_TouchBlock block) : TouchBlocker
    {
        protected override bool Covers(SKPoint point) => block.Runs;
    }
}
