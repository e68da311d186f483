using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle.Stage;

/// <summary>What the hub tells about the player's strength.</summary>
public sealed partial class GameManager
{
    /// <summary>Combat power, and what it was before its last change.</summary>
    public double savePowerNum => PlayerStatManager.instance.Power;
    public double savePrePowerNum => PlayerStatManager.instance.PowerBefore;

    /// <summary>What the fish book gives, line by line of fish-stat-lines.csv. Fishing sums it up.</summary>
    public float[] fishStat { get; } = new float[21];

    public int GetCharacterDamage(int index) => CharacterInfoManager.instance.characters[index].Attack;
}
