namespace Tarnwick.Game.Core;

/// <summary>A saved number of whatever size, as a decimal. It stops at the ends of its kind instead of turning over.</summary>
public interface ISavedAmount
{
    decimal Amount { get; set; }

    Watched Changes { get; }
}
