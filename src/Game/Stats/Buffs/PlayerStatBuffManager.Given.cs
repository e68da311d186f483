namespace Tarnwick.Game.Stats;

// Kept without a caller: older notes know these names.
public sealed partial class PlayerStatBuffManager
{
    public void RemoveBuff(BuffTypes buffType) => _multiplying.Remove(buffType);
    public void RemoveBuff_Plus(BuffTypes buffType) => _adding.Remove(buffType);
}
