using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

// Her volleys.
public sealed partial class Player
{
    /// <summary>The first volley comes early.</summary>
    const float HeadStart = .8f;

    float _attackTimer, _shotsEarned;

    public bool canAttack;

    /// <summary>Her next volley is the first since she arrived.</summary>
    public bool isFirstAttack { get; private set; }

    /// <summary>While set, shots cost nothing.</summary>
    public bool isRecoveryBuff { get; set; }

    /// <summary>Grows with every volley, for those who show them.</summary>
    public int volleys { get; private set; }

    public void StartAttack()
    {
        canAttack = true;
        _attackTimer = _shotsEarned = HeadStart;
    }

    public void StopAttack() => isFirstAttack = canAttack = false;

    /// <summary>What a volley earns beyond whole shots is lost.</summary>
    void Fire()
    {
        float speed = Stats.GetAttackSpeed();
        _attackTimer += StepSeconds;
        if (_attackTimer < 1 / speed) return;
        _shotsEarned += speed * StepSeconds;
        if (_shotsEarned >= 1)
        {
            _attackTimer -= 1 / speed;
            Attack((int)_shotsEarned);
            _shotsEarned = 0;
        }
        if (Stats.GetStamina() > 0) return;
        StopAttack();
        StartReloading();
    }

    void Attack(int shotAmmo)
    {
        volleys++;
        isFirstAttack = false;
        GlobalEventModule.EmitEvent(InGameEvent.OnPlayerAttackBefore);
        var stats = Stats;
        if (!isRecoveryBuff && !RaidFight.Ins.ShotsAreFree) stats.AddStamina(-shotAmmo);
        int reach = EnemiesReached(stats);
        TriggerOnVolley();
        Strike(reach, shotAmmo);
        FillGauges(shotAmmo);
        SubAttack();
        for (int i = 0; i < shotAmmo; i++) GlobalEventModule.EmitEvent(InGameEvent.OnPlayerAttack);
        _show.Sounds.Add(new(BattleLook.All[_data.equippedCharacter.Value].HitSound, Rewinds: true));
    }

    /// <summary>How many enemies; the fraction is the chance of one more.</summary>
    int EnemiesReached(PlayerStatData stats)
    {
        float range = stats.GetAttackRange();
        int certain = (int)range;
        return range - certain > _random.Share() ? certain + 1 : certain;
    }

    void Strike(int reach, int shots)
    {
        var wave = Enemies.currentWave;
        int count = Math.Min(reach, wave.Count), killed = 0;
        for (int i = 0; i < count && i - killed < wave.Count; i++)
            if (wave[i - killed].Hit(Stats.GetDamage(), shots, false, false, false)) killed++;
    }

    /// <summary>Each of the front enemies of the wave as it stands now, once, with a skill.</summary>
    void StrikeWithSkill(int reach, float factor, int shots, bool isTrueDamage = false)
    {
        var wave = Enemies.currentWave;
        int count = Math.Min(reach, wave.Count), killed = 0;
        for (int i = 0; i < count && i - killed < wave.Count; i++)
            if (wave[i - killed].Hit(Stats.GetDamage() * factor * Stats.GetSkillDamage(), shots, true, isTrueDamage, false)) killed++;
    }
}
