namespace Tarnwick.Game.Battle;

// What the screen tells of it.
public abstract partial class BattleMode
{
    /// <summary>What the fight is called; null where its stage has a name.</summary>
    public virtual string? Name => Term.Length > 0 ? TD.Text(Term) : null;

    /// <summary>The enemies that are left are written beside its name.</summary>
    public virtual bool CountsEnemies => false;

    public virtual FightLine LineOf(EnemySpawnManager fight) =>
        new(FightMeasure.Waves, Math.Clamp((fight.waveIndex - 1f) / Math.Max(1, fight.waveCount - 1), 0, 1));

    internal virtual string MusicOf(BGMPlayer player) => player.dungeonClipPath;
}
