using Tarnwick.Game.Data;
using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

public enum SkillKind { Passive, Timed, Refill, FreeShots, Stacking, Hastening }

/// <summary>One of the skills that any player can equip.</summary>
/// <param name="Cooldown">Seconds between two casts; 0 for those that aren't cast now and then.</param>
/// <param name="Seconds">How long a cast lasts.</param>
/// <param name="Effect">The film that plays on the heroine meanwhile.</param>
public sealed record EquipableSkill(int Number, SkillKind Kind, float Cooldown, float Seconds, string Effect, SkillGift[] Gifts)
{
    static readonly ILookup<int, SkillGift> GiftsOf =
        GameTable.Open("skill-buffs.csv").Rows.ToLookup(static row => row.Int("skill"), static row => new SkillGift(row));

    /// <summary>By skill number.</summary>
    public static readonly EquipableSkill[] All = GameTable.Open("skills.csv").Read(static row => new EquipableSkill(
        row.Int("skill"), row.Enum<SkillKind>("kind"), row.Float("cooldown"), row.Float("seconds", 0), row.Text("effect"), [.. GiftsOf[row.Int("skill")]]));
}

/// <summary>A buff that grows with the skill's level.</summary>
public sealed class SkillGift(CsvRow row)
{
    readonly float _base = row.Float("base"), _perLevel = row.Float("perLevel");

    public readonly BuffTypes Kind = row.Enum<BuffTypes>("buffType");
    public readonly bool Multiplies = row.Text("buffMode") == "multiply";

    public float At(int level) => level * _perLevel + _base;
}
