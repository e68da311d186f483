namespace Tarnwick.Game.Features.MiniGames;

/// <summary>How well the hammer has met the iron.</summary>
public enum HammerStrike { Miss, Good, Perfect }
