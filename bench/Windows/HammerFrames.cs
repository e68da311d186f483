using Tarnwick.Game.Core;
using Tarnwick.Game.Features.MiniGames;

namespace Tarnwick.Bench;

/// <summary>The timing hammer over a running fight, with all its sparks.</summary>
sealed class HammerFrames() : MiniGameFrames(GameScenePopupIndex.Mini4Play)
{
    protected override void Act(int frame)
    {
        if (Window.Round is HammerRound { Waits: false } round && HammerRound.Judge(round.Mark) == HammerStrike.Perfect) Game.Scene.Input.KeyDown(new(Key.Space));
    }
}
