namespace Tarnwick.Game.Battle;

/// <summary>While it lasts, shots cost nothing.</summary>
sealed class FreeShotsSkill(EquipableSkill skill) : TimedSkill(skill)
{
    public override void CastSkill()
    {
        base.CastSkill();
        MakeFree(true);
    }

    protected override void End()
    {
        base.End();
        MakeFree(false);
    }

    static void MakeFree(bool free)
    {
        if (Player.instance is { } player) player.isRecoveryBuff = free;
    }
}
