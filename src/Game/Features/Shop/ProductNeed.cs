using Tarnwick.Game.Features.Summon;

namespace Tarnwick.Game.Features.Shop;

/// <summary>What the player must have reached. The last one is the other way round: who strikes by herself needs no help.</summary>
public enum NeedKind { Stage, SummonLevel, AnvilLevel, HammerBelow }

/// <summary>What opens a product.</summary>
public sealed record ProductNeed(NeedKind Kind, int Level)
{
    /// <summary>How far she is.</summary>
    public int Now => Kind switch
    {
        NeedKind.Stage => Player.stageClearIndex.Value,
        NeedKind.SummonLevel => SummonLevel.GetSummonLevel(),
        NeedKind.AnvilLevel => Player.anvilLevel.Value,
        _ => Player.hammerLevel.Value,
    };

    public bool IsMet => Kind == NeedKind.HammerBelow ? Now < Level : Now >= Level;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    internal Watched[] Changes => Kind switch
    {
        NeedKind.Stage => [Player.stageClearIndex],
        NeedKind.SummonLevel => [Player.sumCharacterDiamondSummonCount, Player.sumCharacterTicketSummonCount],
        NeedKind.AnvilLevel => [Player.anvilLevel],
        _ => [Player.hammerLevel],
    };

    /// <summary>"Stage:300"</summary>
    public static ProductNeed Parse(string written)
    {
        string[] parts = written.Split(':');
        return new(Enum.Parse<NeedKind>(parts[0]), int.Parse(parts[1]));
    }
}
