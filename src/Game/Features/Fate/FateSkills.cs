using Tarnwick.Game.Battle;
using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Skills;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Fate;

/// <summary>Three more places for skills, which stars of fate open. A skill may lie here and in an ordinary place as well.</summary>
public static class FateSkills
{
    const int Empty = -1;

    /// <summary>The star that opens each place.</summary>
    public static readonly IReadOnlyList<int> Stars =
    [
        .. GameTable.Open("fate-stars.csv").Read(static row => (Star: row.Int("star"), Place: row.Int("skillSlot", Empty)))
            .Where(static row => row.Place != Empty).Select(static row => row.Star),
    ];

    static DB_PrefInt[] Places => DB_PlayerGameData.Ins.fateSkill;

    public static bool IsOpen(int place) => FateStars.Lit >= Stars[place];

    public static int SkillAt(int place) => Places[place].Value;

    public static bool IsEmpty(int place) => IsOpen(place) && SkillAt(place) == Empty;

    public static bool Has(int skill) => Array.Exists(Places, place => place.Value == skill);

    /// <summary>Puts a skill that the player owns into a place, taking it out of its old one; -1 empties the place. A challenge under way ends.</summary>
    public static bool Put(int place, int skill)
    {
        if (!CanPut(place, skill) || SkillManager.instance is not { } manager) return false;
        int before = skill == Empty ? -1 : Array.FindIndex(Places, other => other.Value == skill);
        DB_Pref.SaveTogether(() =>
        {
            if (before >= 0) manager.SetSkillFate(before, Empty);
            manager.SetSkillFate(place, skill);
        });
        NormalStage.Return();
        GlobalEventModule.EmitEvent(DataChanged.OnFateChanged);
        return true;
    }

    /// <summary>The same once the player has agreed that it ends the challenge under way.</summary>
    public static void AskToPut(int place, int skill, Action done)
    {
        if (CanPut(place, skill)) NormalStage.AskFirst(PutNow, "New/Skill_Change_Boss", "New/Skill_Change_Con");
        else done();

        void PutNow()
        {
            Put(place, skill);
            done();
        }
    }

    static bool CanPut(int place, int skill) => IsOpen(place) && SkillAt(place) != skill && (skill == Empty || SkillGrowth.LevelOf(skill) > 0);
}
