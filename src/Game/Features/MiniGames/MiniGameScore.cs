namespace Tarnwick.Game.Features.MiniGames;

/// <summary>How a game ended.</summary>
/// <param name="OldBest">The record that it had to beat.</param>
/// <param name="Coins">What it has paid.</param>
public sealed record MiniGameScore(int Score, int OldBest, int Coins)
{
    public bool IsRecord => Score > OldBest;
}
