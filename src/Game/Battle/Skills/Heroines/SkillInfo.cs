namespace Tarnwick.Game.Battle;

/// <summary>
/// What a player reads about a heroine's skills, in the language of the moment; empty for one that she hasn't. The fourth
/// is hers as a supporter.
/// </summary>
public sealed class SkillInfo
{
    public SkillInfo(CharacterInfo heroine)
    {
        (skillNameOne, skillInfoOne) = Read(HeroineSkills.OfLeader(heroine.index, 0));
        (skillNameTwo, skillInfoTwo) = Read(HeroineSkills.OfLeader(heroine.index, 1));
        (skillNameThree, skillInfoThree) = Read(HeroineSkills.OfLeader(heroine.index, 2));
        (skillNameFour, skillInfoFour) = Read(HeroineSkills.OfSupporter(heroine.index).Skill);
        (NeedAttackOne, NeedAttackTwo, NeedAttackThree) = (heroine.needAtkCountArr[0], heroine.needAtkCountArr[1], heroine.needAtkCountArr[2]);
    }

    public string skillNameOne { get; }
    public string skillInfoOne { get; }

    /// <summary>Attacks that the skill takes; -1 for one that she hasn't.</summary>
    public int NeedAttackOne { get; }

    public string skillNameTwo { get; }
    public string skillInfoTwo { get; }
    public int NeedAttackTwo { get; }
    public string skillNameThree { get; }
    public string skillInfoThree { get; }
    public int NeedAttackThree { get; }
    public string skillNameFour { get; }
    public string skillInfoFour { get; }
    public int NeedAttackFour => NeedAttackOne;

    static (string Name, string Info) Read(HeroineSkill? skill) =>
        skill is null ? ("", "") : (RunningGame.Current.Get<Scene>().Terms[skill.Name], SkillWords.Describe(skill));
}
