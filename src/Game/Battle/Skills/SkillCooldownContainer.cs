namespace Tarnwick.Game.Battle;

/// <summary>One place for a skill, and when that skill is ready again.</summary>
public sealed class SkillCooldownContainer
{
    /// <summary>Seconds left; 0 or less when ready.</summary>
    public float cooldown;

    /// <summary>Seconds that the running cooldown takes in all.</summary>
    public float maxCooldown;

    /// <summary>Null while the place is empty.</summary>
    internal SkillCastable? Skill;
}
