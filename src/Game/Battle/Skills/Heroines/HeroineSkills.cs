using Tarnwick.Game.Data;
using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

/// <summary>The skills of all heroines, as leaders and as supporters.</summary>
public static class HeroineSkills
{
    /// <summary>As a supporter she has a fourth skill, which looks like her first one.</summary>
    const int SupporterName = 4;

    static readonly Dictionary<(int Heroine, int Slot), HeroineSkill> Leaders =
        GameTable.Open("character-skills.csv").Rows
            .GroupBy(static row => (row.Int("character"), row.Int("slot")))
            .ToDictionary(static rows => rows.Key, static rows => Skill([.. rows], rows.Key.Item1, rows.Key.Item2 + 1, rows.Key.Item2 + 1));

    static readonly SupporterSkill[] Supporters =
        [.. GameTable.Open("supporter-skills.csv").Rows.GroupBy(static row => row.Int("character")).Select(static rows => Support([.. rows]))];

    /// <summary>One of the leader's three skills; null where she has none.</summary>
    public static HeroineSkill? OfLeader(int heroine, int slot) => Leaders.GetValueOrDefault((heroine, slot));

    public static SupporterSkill OfSupporter(int heroine) => Supporters[heroine];

    /// <summary>Names and descriptions of her skills, in the language of the moment.</summary>
    public static SkillInfo SkillInfoSet(this CharacterInfoManager book, int index) => new(book.characters[index]);

    static SupporterSkill Support(CsvRow[] rows) =>
        new(Skill(rows, rows[0].Int("character"), SupporterName, 1), rows[0].Float("delay", 0), rows[0].Float("stay", 0));

    static HeroineSkill Skill(CsvRow[] rows, int heroine, int name, int film) => new(
        $"New/Chr{heroine}Skill{name}",
        $"Prefabs/SkillEffect/Char_{heroine}_skill_0{film}",
        [.. rows.Where(static row => row.Text("effect") is "armor" or "evasion").Select(Cut)],
        [.. rows.Where(static row => row.Text("effect") == "buff").Select(Buff)],
        rows.Where(static row => row.Text("effect") is "hit" or "hitFront").Select(Strike).SingleOrDefault(),
        rows.Any(static row => row.Text("effect") == "onHeroine"));

    static SkillCut Cut(CsvRow row) =>
        new(row.Text("effect") == "armor", row.Float("value"), row.Int("targets"), row.Float("seconds", 0));

    static SkillBuff Buff(CsvRow row) =>
        new(row.Int("buffSlot"), row.Enum<BuffTypes>("buffType"), row.Text("buffMode") == "multiply", row.Float("value"), row.Float("seconds"));

    static SkillStrike Strike(CsvRow row) =>
        new(row.Int("targets"), row.Float("value"), row.Int("shots"), row.Text("effect") == "hitFront");
}

/// <param name="Delay">Seconds between the effect and the strike.</param>
/// <param name="Stay">Seconds that she stays longer than others.</param>
public sealed record SupporterSkill(HeroineSkill Skill, float Delay, float Stay);
