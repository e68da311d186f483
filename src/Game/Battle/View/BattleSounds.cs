using Tarnwick.Game.Features.PowerSaving;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Battle.View;

/// <summary>Plays what the fight wants to be heard, unless the player wants silence.</summary>
sealed class BattleSounds
{
    readonly ShowReader<ShownSound> _shown = new(BattleShow.Ins.Sounds);
    readonly DB_PlayerGameData _data = DB_PlayerGameData.Ins;

    public void Follow()
    {
        bool isHeard = _data.playSFX.Value && !EnergySavingParent.energySaveMode;
        while (_shown.TryRead(out var sound))
            if (isHeard) SoundManager.instance.Play(sound.Clip, useRewind: sound.Rewinds);
    }
}
