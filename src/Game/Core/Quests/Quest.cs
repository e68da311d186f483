using System.Globalization;

namespace Tarnwick.Game.Core;

/// <summary>One thing to do and what it pays, be it of the guide, of those that repeat after it, or of the friend.</summary>
/// <param name="Number">As the player counts them.</param>
/// <param name="Meant">Which heroine, weapon, ring or skill it means.</param>
/// <param name="HasHand">Whether a hand leads there. Some can be done by anybody, others need no deed.</param>
public sealed record Quest(int Number, QuestKind Kind, int Goal, GoodsAmount? Reward = null, int? Meant = null, bool HasHand = false)
{
    /// <summary>A term with a place for the goal.</summary>
    public string Title { get; init; } = $"New/QuestTitle{Kind.Type}";

    /// <summary>The places to press, one after the other.</summary>
    public WayStep[] Way { get; } = [.. Kind.Way.SelectMany(step => WayStep.Read(string.Format(CultureInfo.InvariantCulture, step, Meant)))];
}
