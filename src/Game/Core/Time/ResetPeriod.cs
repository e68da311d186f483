namespace Tarnwick.Game.Core;

/// <summary>How long a count runs until the server's calendar sets it back.</summary>
public enum ResetPeriod { Ever, Day, Week, TwoWeeks, Month }
