using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

/// <summary>What an equipped skill does. By itself it does nothing: that is skill 15, which works through each kill.</summary>
public class SkillCastable(EquipableSkill skill)
{
    readonly List<GivenBuff> _given = [];

    public EquipableSkill Skill => skill;

    protected int Level => DB_PlayerGameData.Ins.skillLevel[skill.Number].Value;

    public static SkillCastable Of(EquipableSkill skill) => skill.Kind switch
    {
        SkillKind.Passive => new PassiveSkill(skill),
        SkillKind.Timed => new TimedSkill(skill),
        SkillKind.Refill => new RefillSkill(skill),
        SkillKind.FreeShots => new FreeShotsSkill(skill),
        SkillKind.Stacking => new StackingSkill(skill),
        _ => new SkillCastable(skill),
    };

    public virtual void CastSkill() { }

    /// <summary>It has come into a place, or a new stage begins.</summary>
    public virtual void OnInit() { }

    /// <summary>It has left its place.</summary>
    public virtual void OnDispose() { }

    protected static float GetDuration(float duration) => PlayerStatManager.statData.GetSkillDuration() * duration;

    /// <summary>Gives the buffs of the skill's present level, in place of those that it gave before.</summary>
    protected void Give(int times = 1)
    {
        TakeBack();
        foreach (var gift in skill.Gifts) _given.Add(GivenBuff.Give(gift.Kind, gift.Multiplies, gift.At(Level) * times));
    }

    protected void TakeBack()
    {
        foreach (var buff in _given) buff.End();
        _given.Clear();
    }
}
