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
        _stand.Active = enemies.dungeonType == DungeonType.WORLD_RAID && enemies.currentWave.Count > 0 && NameOf(CurrentFight.Ins.currentRaidType) is not null;
        if (!_stand.Active) return;
        var boss = enemies.currentWave[0];
        _stand.Who = $"Sprites/Enemy/worldraid/{NameOf(CurrentFight.Ins.currentRaidType)}";
        _stand.Put(_lens.Place(boss.X + Behind, boss.Y), _lens, Greatness);
        if (boss.HitAt <= _hitAt + HurtSeconds) return;
        _hitAt = boss.HitAt;
        _stand.Figure?.PlayOnce("hit", HurtSeconds);
    }

    /// <summary>Two kinds of raids have a crowd instead.</summary>
    static string? NameOf(int raid) => raid switch
    {
        1 => "RedDragon/RedDragon",
        2 => "BlackDragon/BlackDragon",
        4 => "Necromancer/Necromancer",
        6 => "IceEmpress/IceEmpress",
        _ => null,
    };
}
