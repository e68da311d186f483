using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>
/// A supporter on the field: she dashes in, strikes, and flies back. Whoever shows her reads where she is; nothing waits
/// for it.
/// </summary>
/// <param name="supporter">Her place in the party.</param>
public sealed class SubAttack(Player player, int supporter)
{
    const float DashSeconds = .1f, StrikesAfter = .35f, LeavesAfter = .65f, EndsAfter = 1.65f;
    const float DashHeight = 2, ReturnSpeed = 80, Tolerance = 1e-5f;

    /// <summary>Beyond the left edge of the view, seen from the leader.</summary>
    const float StartX = -6, StartY = 3;

    /// <summary>Also seen from the leader: three places close to the front enemy, then three beside herself.</summary>
    static readonly (float X, float Y)[] AimPoints = [(4.4f, .3f), (4.7f, 1.2f), (4, -.4f), (2.6f, .4f), (3, 1.4f), (2.2f, -.4f)];

    SupporterSkill _skill = HeroineSkills.OfSupporter(0);
    (float X, float Y) _aim;
    bool _hasShown, _hasStruck;

    /// <summary>She is on the field.</summary>
    public bool isOut { get; private set; }

    /// <summary>Who she is.</summary>
    public int characterIndex { get; private set; }

    /// <summary>Game seconds since she set out.</summary>
    public float elapsedTime { get; private set; }

    /// <summary>She flies back.</summary>
    public bool isExit => elapsedTime >= LeavesAfter + Longer;

    /// <summary>She is beyond the view again and only waits for her next call.</summary>
    public bool isBack => isExit && Way == 0;

    /// <summary>In battle units, y upwards.</summary>
    public float X => player.x + StartX + (_aim.X - StartX) * Way;
    public float Y => player.y + StartY + (_aim.Y - StartY) * Way + (isExit ? 0 : DashHeight * MathF.Sin(MathF.PI * Way));

    float Longer => _skill.Delay + _skill.Stay;

    /// <summary>0 at the start, 1 at her aim.</summary>
    float Way => isExit
        ? Math.Max(0, 1 - (elapsedTime - LeavesAfter - Longer) * ReturnSpeed / Distance)
        : Math.Min(elapsedTime / DashSeconds, 1);

    float Distance => MathF.Sqrt((_aim.X - StartX) * (_aim.X - StartX) + (_aim.Y - StartY) * (_aim.Y - StartY));

    internal void Init(int character, int aimPoint)
    {
        (characterIndex, _skill, _aim) = (character, HeroineSkills.OfSupporter(character), AimPoints[aimPoint]);
        (isOut, elapsedTime, _hasShown, _hasStruck) = (true, 0, false, false);
    }

    internal void Step(float seconds)
    {
        if (!isOut) return;
        elapsedTime += seconds;
        if (!_hasShown && elapsedTime >= StrikesAfter - Tolerance) Show();
        if (!_hasStruck && elapsedTime >= StrikesAfter + _skill.Delay - Tolerance) Strike();
        if (elapsedTime >= EndsAfter + Longer - Tolerance) End();
    }

    /// <summary>Takes her off the field at once, without her strike.</summary>
    internal void Recall() => isOut = false;

    /// <summary>She who finds no enemy now doesn't strike later either.</summary>
    void Show()
    {
        _hasShown = true;
        if (EnemySpawnManager.instance is { HasEnded: false, currentWave: [var front, ..] }) player.ShowSkill(_skill.Skill, front);
        else _hasStruck = true;
    }

    void Strike()
    {
        _hasStruck = true;
        if (EnemySpawnManager.instance!.currentWave.Count > 0) _skill.Skill.Fire(player, supporter);
    }

    void End()
    {
        isOut = false;
        GlobalEventModule.EmitEvent(InGameEvent.OnPlayerAttack);
        GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
    }
}
