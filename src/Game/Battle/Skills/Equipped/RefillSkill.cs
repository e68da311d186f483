using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

/// <summary>Fills a tenth of the magazine every now and then while it lasts, without a reload.</summary>
sealed class RefillSkill(EquipableSkill skill) : TimedSkill(skill)
{
    const float Share = .1f;

    float _timer, _loading;

    /// <summary>Seconds between two fillings.</summary>
    float Period => Level * -.07f + 2;

    public override void CastSkill()
    {
        base.CastSkill();
        _timer = _loading = 0;
    }

    protected override void GoOn(float seconds)
    {
        _timer += seconds;
        if (_timer < Period) return;
        _timer -= Period;
        Load(PlayerStatManager.statData);
    }

    void Load(PlayerStatData stats)
    {
        int size = stats.GetStaminaMax();
        _loading += Share * size;
        int loaded = (int)_loading;
        _loading -= loaded;
        if (loaded > 0) stats.SetStamina(Math.Min(stats.GetStamina() + loaded, size));
    }
}
