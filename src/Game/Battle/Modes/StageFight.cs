namespace Tarnwick.Game.Battle;

/// <summary>A stage of the campaign, which begins anew until she calls its boss.</summary>
sealed class StageFight(CsvRow row) : BattleMode(row)
{
    const float BossFurther = 3;

    internal override float WayToWave(float gap, bool isBoss) => isBoss ? gap + BossFurther : gap;

    internal override EnemyLook Dress(EnemyLook look, bool isOpaque) => look.HasAura ? new("elite", 0, look.Scale) : look;

    internal override void Complete(EnemySpawnManager fight) => FateDrop.Draw();

    internal override string MusicOf(BGMPlayer player) => player.ClipOfWorld;
}
