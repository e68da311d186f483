using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

// One attack, from the roll to the wound.
public sealed partial class Enemy
{
    const int MagazineRing = 24, PiercingRing = 25, FinishingRing = 26;

    /// <summary>What levels add to the chance of a hit, in early and in late stages.</summary>
    const int MostLevels = 2000, MostLevelsLate = 1500, LateFrom = 2000;

    /// <summary>Which tenths of its hit points a soul-tower enemy has been brought down to, a bit each.</summary>
    int _tenthsReached;

    /// <summary>
    /// Applies one attack and tells whether the enemy died of it. It has then left the wave, so whoever walks the wave
    /// counts the dead.
    /// </summary>
    /// <param name="damage">Of one hit, before armor and criticals; skills have put their own bonus in.</param>
    /// <param name="shotAmmo">How many shots it stands for.</param>
    /// <param name="isTrueDamage">It can't miss and no armor holds it.</param>
    public bool Hit(double damage, int shotAmmo, bool isSkill, bool isTrueDamage, bool isPet)
    {
        // whoever strikes because of a death still sees the dead in the wave
        if (isDead || spawner.HasEnded) return false;
        var stats = PlayerStatManager.statData;
        var mode = spawner.Mode;
        bool pays = mode.PaysPerHit;
        if (!pays && !isTrueDamage && _random.Share() > HitChance(stats, mode)) return Miss();

        int tier = CriticalHit.Draw(CriticalRate(stats), _random);
        int hits = HitCount(stats);
        if (pays)
        {
            mode.PayHits(this, shotAmmo * hits);
            damage = 1;
        }
        else
        {
            if (!isTrueDamage) damage *= 300 / (Math.Max(armor - stats.GetArmorBreak(), 0) + 300);
            damage *= CriticalHit.Multiplier(tier, stats);
        }
        damage *= Bonus(stats, isSkill);
        damage = Wound(damage, shotAmmo * hits, isSkill, mode);

        Show(damage, tier, shotAmmo * hits, isSkill, isPet, pays);
        if (pays && hp <= 0) Refill(mode);
        if (hp > 0) return false;
        Dead();
        return true;
    }

    bool Miss()
    {
        _show.Numbers.Add(new(NumberKind.Miss, 0, 1, this, X, Y));
        return false;
    }

    float HitChance(PlayerStatData stats, BattleMode mode)
    {
        float dodge = Math.Max(evasion + 100 - stats.GetAccuracy(), 100);
        if (mode.IsEndless) return 100 / dodge;
        int counted = _player.currentStageIndex.Value < LateFrom ? MostLevels : MostLevelsLate;
        return (Math.Min(_player.playerLevel.Value, counted) + 100) / dodge;
    }

    float CriticalRate(PlayerStatData stats)
    {
        float rate = stats.GetCriticalPercent();
        if (_player.equippedRing.Value != MagazineRing) return rate;
        return rate + 1 - (float)stats.GetStamina() / Math.Max(stats.GetStaminaMax(), 1);
    }

    int HitCount(PlayerStatData stats)
    {
        float hits = stats.GetContinuousAttack();
        int certain = (int)MathF.Floor(hits);
        return _random.Share() < hits - certain ? certain + 1 : certain;
    }

    double Bonus(PlayerStatData stats, bool isSkill)
    {
        double bonus = isSkill ? 1 : 1 + stats.GetNormalAttackDamage();
        bonus *= 1 + (isElite ? stats.GetBossMonsterDamage() : stats.GetNormalMonsterDamage());
        bool pierces = _player.equippedRing.Value == PiercingRing && (stats.GetArmorBreak() > armor || stats.GetAccuracy() > evasion);
        return pierces ? bonus * (1 + ExGear.Pierced) : bonus;
    }

    /// <summary>Returns the damage of one hit as it was dealt.</summary>
    double Wound(double damage, int hits, bool isSkill, BattleMode mode)
    {
        if (mode.IsEndless)
        {
            spawner.CountRaidDamage(Amount(damage, hits), isSkill);
            return damage;
        }
        if (_player.equippedRing.Value == FinishingRing && hp / maxHp <= ExGear.FinishedBelow) damage *= 1 + ExGear.Finished;
        decimal amount = Amount(damage, hits);
        hp -= amount;
        spawner.Meter(amount, isSkill);
        mode.Wounded(this);
        return damage;
    }

    static decimal Amount(double damage, int hits) => Saturating.Product(Numbers.ToDecimal(damage), hits);

    /// <summary>One tenth a hit, however deep it cuts: each gains the player time.</summary>
    internal void NoteTenth()
    {
        for (int tenth = 0; tenth < 10; tenth++)
        {
            if (hp > maxHp / 10 * tenth) continue;
            if ((_tenthsReached & 1 << tenth) != 0) continue;
            _tenthsReached |= 1 << tenth;
            GlobalEventModule.EmitEvent(InGameEvent.OnEnemyHpChanged);
            return;
        }
    }

    void Show(double damage, int tier, int hits, bool isSkill, bool isPet, bool pays)
    {
        float x = X, y = Y;
        HitAt = spawner.Time;
        _show.Sparks.Add(new(x, y, tier == 0, isPet));
        if (pays) return;
        if (isSkill) _show.Numbers.Add(new(NumberKind.Skill, damage, Math.Clamp(hits, 1, 10), this, x, y));
        else _show.Numbers.Add(new(tier < 0 ? NumberKind.Plain : NumberKind.Critical + tier, damage, 1, this, x, y));
    }
}
