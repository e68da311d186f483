namespace Tarnwick.Game.Battle.Stage;

/// <summary>
/// Starts every fight. Whoever wants one sets the mode with <c>EnemySpawnManager.SetDungeonType</c> and then calls
/// <see cref="InitStage"/>.
/// </summary>
public sealed partial class StageInitializer
{
    static StageInitializer Ins => RunningGame.Current.Get<StageInitializer>();

    float _speed = 1;

    /// <summary>1, or 5 to hurry through stages.</summary>
    public static float time { get => Ins._speed; set => Ins._speed = value; }

    public static void InitStage(int stageIndex, bool initBackground) { }

    /// <summary>The first fight of a new player.</summary>
    public static void FirstInitStage() { }
}
