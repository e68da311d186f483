namespace Tarnwick.Game.Battle;

/// <summary>Strengthens the player as long as it is equipped.</summary>
sealed class PassiveSkill(EquipableSkill skill) : SkillCastable(skill)
{
    public override void OnInit() => Give();

    public override void OnDispose() => TakeBack();
}
