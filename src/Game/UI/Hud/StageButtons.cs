using Tarnwick.Game.Battle.Stage;

namespace Tarnwick.Game.UI;

/// <summary>What the buttons of the stage panel do.</summary>
static class StageButtons
{
    public static void Boss() => BossButton.ChallengeBoss();
}
