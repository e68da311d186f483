/*
 * Shows the misses that are left as hearts: after 2 misses, 3 of 5 remain.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>How often the hammer may still fall beside the iron.</summary>
sealed class HammerBoard : Row
{
    readonly PipRow _lives = new(Icon.Heart, 44);
    /// <summary>
    /// No count is -1, so the first Show gets through even with 0 misses.
    /// </summary>
    int _shown = -1;

    public HammerBoard() => Content = [Words.Term("MiniGame/Hammer/MissesLeft", Style.BodyLight).Growing(), _lives];

    public void Show(int misses)
    {
        if (_shown == misses) return;
        _shown = misses;
        _lives.Show(HammerRound.MissesAllowed - misses, HammerRound.MissesAllowed);
    }
}
