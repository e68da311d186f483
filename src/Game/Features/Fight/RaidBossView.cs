using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Fight;

/// <summary>The great boss of a world raid at the end of its road.</summary>
sealed class RaidBossView : Node
{
    public const string Area = "worldraid";

    const float Greatness = 1.16f, Behind = 4.6f, HurtSeconds = .3f;

    readonly Lens _lens;
    readonly FigureStand _stand = new() { Active = false };
    double _hitAt;

    public RaidBossView(Lens lens)
    {
        _lens = lens;
        Add(_stand);
    }

    public void Follow(EnemySpawnManager enemies)
    {
        string? who = enemies.dungeonType == DungeonType.WORLD_RAID && enemies.currentWave.Count > 0 ? RaidBoss.Fought?.Figure : null;
        _stand.Active = who != null;
        if (who is null) return;
        var boss = enemies.currentWave[0];
        _stand.Who = who;
        _stand.Put(_lens.Place(boss.X + Behind, boss.Y), _lens, Greatness);
        if (boss.HitAt <= _hitAt + HurtSeconds) return;
        _hitAt = boss.HitAt;
        _stand.Figure?.PlayOnce("hit", HurtSeconds);
    }
}
