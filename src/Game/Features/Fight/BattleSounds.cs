using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Fight;

/// <summary>Plays what the fight wants to be heard.</summary>
sealed class BattleSounds
{
    readonly ShowReader<ShownSound> _shown = new(BattleShow.Ins.Sounds);

    public void Follow()
    {
        while (_shown.TryRead(out var sound)) SoundManager.instance.Play(sound.Clip, useRewind: sound.Rewinds);
    }
}
