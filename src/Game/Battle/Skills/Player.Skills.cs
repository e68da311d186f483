using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

// The leader's own skills.
public sealed partial class Player
{
    /// <summary>Seconds that each of her skills rests after it was fired, before her stats change it.</summary>
    static readonly float[] SkillRests = [10, 7, 8];

    /// <summary>Shows a skill on the leader or where it strikes.</summary>
    internal void ShowSkill(HeroineSkill skill, Enemy front) => _show.Effects.Add(skill.ShowsOnHeroine
        ? new(skill.Effect, x, y, OnHeroine: true)
        : new(skill.Effect, front.X, front.Y));

    partial void SubAttackSet(int slot)
    {
        var leader = Leader;
        if (atkCurrentCount[slot] < leader.needAtkCountArr[slot] || HeroineSkills.OfLeader(leader.index, slot) is not { } skill) return;
        atkCurrentCount[slot] = 0;
        skillCoolTimer[slot] = Stats.GetCharCooldown() + SkillRests[slot];
        ShowSkill(skill, Enemies.currentWave[0]);
        _show.Sounds.Add(new("Sounds/SFX/Skill_Char"));
        _show.Shouts.Add(new(skill.Name));
        skill.Fire(this);
        GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
        GlobalEventModule.EmitEvent(InGameEvent.OnPlayerAttack);
    }
}
