namespace Tarnwick.Game.Battle;

/// <summary>Each cast strengthens the player for a while, even if the skill leaves its place meanwhile. A new cast starts the time anew.</summary>
class TimedSkill(EquipableSkill skill) : SkillCastable(skill)
{
    const float Tolerance = 1e-4f;

    float _left;

    public override void CastSkill()
    {
        _left = GetDuration(Skill.Seconds);
        Give();
        if (Player.instance is { } player)
            BattleShow.Ins.Effects.Add(new(Skill.Effect, player.x, player.y, OnHeroine: true, Seconds: _left));
    }

    public void Step(float seconds)
    {
        if (_left <= 0) return;
        _left -= seconds;
        if (_left > Tolerance)
        {
            GoOn(seconds);
            return;
        }
        _left = 0;
        End();
    }

    protected virtual void GoOn(float seconds) { }

    protected virtual void End() => TakeBack();
}
