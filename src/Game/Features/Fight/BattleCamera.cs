using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Fight;

/// <summary>
/// Follows the leader. Beside a window it fits the fight into what is left; on the way to a raid's boss it runs ahead and
/// looks from further away.
/// </summary>
sealed class BattleCamera(Lens lens)
{
    const float RaidFrom = 13, RaidSeconds = 3, RaidAhead = Lens.Ahead * 2, RaidAway = 5 / 11f;
    const float FitSeconds = .3f;

    float _raidTime, _beside = 1, _besideFrom = 1, _besideTo = 1, _fitTime = FitSeconds;

    /// <param name="free">The part of the width that windows leave.</param>
    public void Follow(SKSize room, float free, float delta, float realDelta)
    {
        Fit(free, realDelta);
        var heroine = Player.instance;
        float x = Math.Max(heroine?.x ?? -Lens.Ahead, -Lens.Ahead);
        bool isRaid = CurrentFight.Ins.IsRaid && x >= RaidFrom;
        _raidTime = isRaid ? Math.Min(_raidTime + delta, RaidSeconds) : 0;
        float part = _raidTime / RaidSeconds;
        lens.BossZoom = _besideTo * RaidAway;
        lens.Aim(room, x + Lens.Ahead + (RaidAhead - Lens.Ahead) * part, _beside, 1 + (RaidAway - 1) * Ease.OutQuart(part), _besideTo * (isRaid ? RaidAway : 1));
    }

    void Fit(float free, float realDelta)
    {
        if (free != _besideTo) (_besideFrom, _besideTo, _fitTime) = (_beside, free, 0);
        _fitTime = Math.Min(_fitTime + realDelta, FitSeconds);
        _beside = _besideFrom + (_besideTo - _besideFrom) * Ease.OutCubic(_fitTime / FitSeconds);
    }
}
