using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Gear;

/// <summary>Where a class keeps its book and its pendant. The higher its level, the more both give.</summary>
public sealed class ClassPlace
{
    public const int MostLevels = 100;

    ClassPlace(CharacterClass kind) => (Class, Number) = (kind, ClassEquipStats.PlaceOf(kind));

    /// <summary>In the order in which their values are saved.</summary>
    public static IReadOnlyList<ClassPlace> All { get; } = [.. Enum.GetValues<CharacterClass>().Select(static kind => new ClassPlace(kind)).OrderBy(static place => place.Number)];

    public static int TotalLevel => All.Sum(static place => place.Level.Value);

    public CharacterClass Class { get; }
    public int Number { get; }

    public DB_PrefInt Level => DB_PlayerGameData.Ins.classEquipSlotLevel[Number];
    public bool IsFull => Level.Value >= MostLevels;

    /// <summary>Class stones for the next level.</summary>
    public int Price
    {
        get
        {
            float level = Level.Value, tenth = level / 10;
            return (int)MathF.Ceiling((level + 10) * 50 * (tenth * tenth) + 10);
        }
    }

    /// <summary>How many bonuses of the class are lit: the lower of its two things decides.</summary>
    public int Bonuses => ClassEquipStats.CountOptions(ClassGear.Books.Worn[Number].Value, ClassGear.Pendants.Worn[Number].Value);

    public bool LevelUp()
    {
        if (IsFull || !GrowthShop.Ins.Buy(GoodsType.ClassEquipReinforce, Price, () => Level.Value++)) return false;
        GlobalEventModule.EmitEvent(DataChanged.OnClassEquipChanged);
        return true;
    }
}
