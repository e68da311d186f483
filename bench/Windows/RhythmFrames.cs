using Tarnwick.Game.Core;
using Tarnwick.Game.Features.MiniGames;

namespace Tarnwick.Bench;

/// <summary>The rhythm tap over a running fight, with seven taps a second and its fevers.</summary>
sealed class RhythmFrames() : MiniGameFrames(GameScenePopupIndex.Mini2Play)
{
    const int BetweenTaps = 8;

    protected override void Act(int frame)
    {
        if (frame % BetweenTaps != 0 || Window.Round is not RhythmRound round || round.Waits) return;
        Game.Scene.Input.KeyDown(new(round.Notes[0] == RhythmNote.Right ? Key.Right : Key.Left));
    }
}
