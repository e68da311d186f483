namespace Tarnwick.Game.UI;

/// <summary>A page where the next press depends on what the player is doing there.</summary>
public interface IGuided
{
    /// <summary>What the present quest wants to be pressed here next; null leaves it to the quest's own way.</summary>
    Node? GuideTarget { get; }
}
