namespace Tarnwick.Game.Battle;

// Her magazine fills in ticks.
public sealed partial class Player
{
    const float TickSeconds = .1f, ShortestReload = 1;

    float _tickTimer, _loading;

    public bool isRecovery { get; private set; }

    void StartReloading()
    {
        isRecovery = true;
        _tickTimer = _loading = 0;
        _show.Sounds.Add(new("Sounds/SFX/New_charge"));
    }

    void Reload()
    {
        _tickTimer += StepSeconds;
        if (_tickTimer < TickSeconds - Tolerance) return;
        _tickTimer -= TickSeconds;
        var stats = Stats;
        int size = stats.GetStaminaMax();
        // a server rate may round her time down to nothing
        float seconds = Math.Max(stats.StaminaRecoveryTimeOriginal(), ShortestReload) / ((stats.GetstaminaRecoveryTime() * 100 + 100) * .01f);
        _loading += size / seconds / 10;
        if (_loading < 1) return;
        int loaded = (int)_loading;
        _loading -= loaded;
        stats.AddStamina(loaded);
        if (stats.GetStamina() < size) return;
        stats.SetStamina(size);
        if (!HoldsFire) OnReloadingComplete();
    }

    bool IsOnHerWay => isMoving || _setsOffIn > 0;

    /// <summary>If she stands while the stage changes, her reload lasts until that is over: nothing else would start her firing.</summary>
    bool HoldsFire => !IsOnHerWay && GameManager.instance.isStageChange;

    /// <summary>While she walks, her arrival starts the firing.</summary>
    void OnReloadingComplete()
    {
        isRecovery = false;
        if (!IsOnHerWay) StartAttack();
    }
}
