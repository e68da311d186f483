using System.Diagnostics;
using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Core;

namespace Tarnwick.Bench;

/// <summary>A normal stage that is fought again and again with nobody looking.</summary>
sealed class IdleBattle : IDisposable
{
    readonly TarnwickGame _game = new(new GameOptions());

    /// <param name="grow">Makes the player who fights.</param>
    public IdleBattle(int stage, Action<DB_PlayerGameData> grow)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        var player = DB_PlayerGameData.Ins;
        player.currentStageIndex.Value = player.stageClearIndex.Value = stage;
        player.playerExp.Value = 1;
        grow(player);
        _game.Load(new GameScene());
    }

    /// <summary>Game seconds that pass in one second on the wall.</summary>
    public double Speed(double forSeconds)
    {
        for (int i = 0; i < 100; i++) Run(5);
        var watch = Stopwatch.StartNew();
        double passed = 0;
        while (watch.Elapsed.TotalSeconds < forSeconds) passed += Run(5);
        return passed / watch.Elapsed.TotalSeconds;
    }

    public void Dispose() => _game.Dispose();

    double Run(int seconds)
    {
        for (int i = 0; i < seconds * 60; i++) _game.Scene.Step();
        return seconds;
    }
}
