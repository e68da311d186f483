namespace Tarnwick.Game.Battle;

// Who comes, and what hits and kills do.
public abstract partial class BattleMode
{
    private protected const float BossPlace = 11.5f;

    /// <summary>Its targets pay for each hit, refill and never die.</summary>
    public virtual bool PaysPerHit => false;

    /// <summary>Its enemy never weakens, and no level helps to hit it: only the damage counts.</summary>
    internal virtual bool IsEndless => false;

    /// <summary>Its last wave is as large as the others; else one boss comes.</summary>
    internal virtual bool EndsInCrowd => false;

    /// <summary>Enough has been killed, whatever would still come.</summary>
    internal virtual bool IsWon => false;

    internal virtual EnemyStrength Strength
    {
        get
        {
            double stage = Saved.currentStageIndex.Value;
            return EnemyStrength.Weakened(Enemy.SetEnemyHp(stage), Enemy.SetArmor(stage), Enemy.SetEvasion(stage));
        }
    }

    /// <summary>Drawn from the stage and the wave, so that a stage always brings the same waves.</summary>
    internal virtual int CountOfWave(int stage, int wave, StageDataScriptableObject who) =>
        new Random(unchecked(stage * 1_000_000 + wave)).Next(who.minEnemyWaveCount, who.maxEnemyWaveCount);

    internal virtual bool IsElite(bool isLastWave) => isLastWave;

    /// <summary>How far from the start of its wave an enemy stands.</summary>
    internal virtual float PlaceOf(int enemy, bool isLastWave) => isLastWave ? BossPlace : EnemySpawnManager.PlaceInCrowd(enemy);

    /// <param name="look">An area's monster, as in most fights.</param>
    internal virtual EnemyLook Dress(EnemyLook look, bool isOpaque) => look;

    /// <summary>What a target pays for so many hits.</summary>
    internal virtual void PayHits(Enemy target, int hits)
    {
    }

    /// <summary>A target is full again.</summary>
    internal virtual void Refilled(Enemy target)
    {
    }

    internal virtual void Wounded(Enemy enemy)
    {
    }

    /// <summary>What a kill brings outside the campaign.</summary>
    internal virtual void Drop(Enemy enemy)
    {
    }
}
