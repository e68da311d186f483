using Tarnwick.Game.Battle.Skills;
using Tarnwick.Game.Battle.Units;

namespace Tarnwick.Game.Battle.Stage;

/// <summary>The main scene as far as rules go: hub, battlefield and stage flow. Whoever shows it adds views of its own.</summary>
public sealed class GameScene : Node
{
    public GameScene()
    {
        Name = "game scene";
        RunsOnGameTime = true;
        Fills = true;
        Content =
        [
            new EnemySpawnManager(), new SkillManager(), new SubSkillManager(), new Player(),
            new BossTimeManager(), new GameEndManager(), new GameManager(),
        ];
    }
}
