namespace Tarnwick.Game.Features.MiniGames;

/// <summary>Where a note wants its tap. The gold ones of the fever take any.</summary>
public enum RhythmNote { Left, Right, Gold }
