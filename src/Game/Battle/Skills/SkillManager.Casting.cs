using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

// Cooldowns and casts. A skill that is ready waits for the next volley.
public sealed partial class SkillManager
{
    const float StepSeconds = (float)GameClock.FixedStepSeconds;

    protected override void OnFixedStep()
    {
        foreach (var place in _places)
            if (place.Skill != null) place.cooldown = Math.Max(0, place.cooldown - StepSeconds);
        foreach (var skill in _timed) skill.Step(StepSeconds);
    }

    void CheckAndCastSkills(object? args)
    {
        foreach (var place in _places)
        {
            if (place.Skill is not { } skill || place.cooldown > 0) continue;
            skill.CastSkill();
            place.cooldown = place.maxCooldown = skill.Skill.Cooldown / ((PlayerStatManager.statData.GetSkillCooldown() * 100 + 100) * .01f);
        }
    }

    /// <summary>With skill 15, each kill brings all others closer.</summary>
    void OnEnemyKilled(object? args)
    {
        foreach (var place in _places)
            if (place.Skill?.Skill is { Kind: SkillKind.Hastening } skill) Hasten(_player.skillLevel[skill.Number].Value * .02f + .2f);
    }

    void Hasten(float seconds)
    {
        foreach (var place in _places)
            if (place.Skill != null && place.cooldown > 0) place.cooldown -= seconds;
    }
}
