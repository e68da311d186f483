namespace Tarnwick.Game.Battle;

/// <summary>Grows with each volley of a stage, up to a limit.</summary>
sealed class StackingSkill(EquipableSkill skill) : SkillCastable(skill)
{
    const int MostStacks = 10;

    int _stacks;

    public override void CastSkill()
    {
        if (_stacks < MostStacks) Give(++_stacks);
    }

    public override void OnInit() => OnDispose();

    public override void OnDispose()
    {
        _stacks = 0;
        TakeBack();
    }
}
