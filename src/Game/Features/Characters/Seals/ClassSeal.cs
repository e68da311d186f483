using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Characters;

/// <summary>
/// The seal of a class. Each level raises the next of its ten lines; ten levels are a tier, and every tier costs a stone
/// more a level.
/// </summary>
public sealed class ClassSeal(CharacterClass kind)
{
    public const int Lines = 10;

    const int Offer = 4, FirstLevelWithOffer = 20, LastLevelWithOffer = 29;

    public static ClassSeal[] All { get; } = [.. Enum.GetValues<CharacterClass>().Select(static kind => new ClassSeal(kind))];

    public CharacterClass Class => kind;

    public IReadOnlyList<SealLine> Values { get; } = [.. SealStats.Lines.Where(line => line.Class == kind)];

    public DB_PrefInt Level => kind switch
    {
        CharacterClass.Warrior => Player.warriorSealLev,
        CharacterClass.Commander => Player.commanderSealLev,
        _ => Player.wizardSealLev,
    };

    /// <summary>The tier, which is also the price of a level in stones.</summary>
    public int Tier => Level.Value / Lines + 1;

    /// <summary>How many lines this tier has raised; the next level raises the one with this number.</summary>
    public int Risen => Level.Value % Lines;

    public bool CanRise => GoodsKind.Of(kind.SealStone()).Amount >= Tier;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public bool Reinforce()
    {
        if (!GrowthShop.Ins.Buy(kind.SealStone(), Tier, () => Level.Value++)) return false;
        if (Level.Value is >= FirstLevelWithOffer and <= LastLevelWithOffer) ShopManager.instance.OfferOnce(Offer);
        GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
        return true;
    }
}
