namespace Tarnwick.Game.Battle;

/// <summary>
/// The main scene as far as the rules go: hub, battlefield and stage flow. It plays by itself from the first step on;
/// whoever shows it adds views beside it.
/// </summary>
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
            new BossTimeManager(), new GameEndManager(), new HubPulse(),
        ];
    }

    protected override void OnStart() => GameManager.instance.StartPlay();
}
