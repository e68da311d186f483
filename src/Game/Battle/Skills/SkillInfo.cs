using Tarnwick.Game.Features.Characters;

namespace Tarnwick.Game.Battle.Skills;

/// <summary>What a player reads about a heroine's skills, in the language of the moment. The fourth is hers as a supporter.</summary>
public sealed class SkillInfo(CharacterInfo heroine)
{
    public string skillNameOne { get; } = Name(heroine, 1);
    public string skillNameTwo { get; } = Name(heroine, 2);
    public string skillNameThree { get; } = Name(heroine, 3);
    public string skillNameFour { get; } = Name(heroine, 4);

    public string skillInfoOne { get; } = "";
    public string skillInfoTwo { get; } = "";
    public string skillInfoThree { get; } = "";
    public string skillInfoFour { get; } = "";

    /// <summary>Attacks that each skill takes; -1 for one that she hasn't.</summary>
    public int NeedAttackOne { get; } = heroine.needAtkCountArr[0];
    public int NeedAttackTwo { get; } = heroine.needAtkCountArr[1];
    public int NeedAttackThree { get; } = heroine.needAtkCountArr[2];
    public int NeedAttackFour { get; } = heroine.needAtkCountArr[0];

    static string Name(CharacterInfo heroine, int skill) =>
        skill <= 3 && heroine.needAtkCountArr[skill - 1] < 0 ? "" : RunningGame.Current.Get<Scene>().Terms[$"New/Chr{heroine.index}Skill{skill}"];
}
