using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

// Combat power, and what it was before its last change.
public sealed partial class GameManager
{
    public double savePowerNum => PlayerStatManager.instance.Power;
    public double savePrePowerNum => PlayerStatManager.instance.PowerBefore;
}
