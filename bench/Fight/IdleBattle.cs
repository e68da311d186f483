using System.Diagnostics;
using Tarnwick.Game;
using Tarnwick.Game.Battle.Skills;
using Tarnwick.Game.Battle.Stage;
using Tarnwick.Game.Battle.Units;
using Tarnwick.Game.Core;
using Tarnwick.Game.Stats;

namespace Tarnwick.Bench;

/// <summary>A normal stage that is fought again and again with nobody looking.</summary>
sealed class IdleBattle : IDisposable
{
    readonly TarnwickGame _game = new(new GameOptions());
    readonly EnemySpawnManager _enemies;
    readonly Player _heroine;

    public IdleBattle(int stage, int level)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        var player = DB_PlayerGameData.Ins;
        player.playerLevel.Value = level;
        player.currentStageIndex.Value = player.stageClearIndex.Value = stage;
        PlayerStatManager.instance.InitStat();
        _game.Scene.Root.Add(new GameManager());
        _enemies = _game.Scene.Root.Add(new EnemySpawnManager());
        var skills = _game.Scene.Root.Add(new SkillManager());
        _game.Scene.Root.Add(new SubSkillManager());
        _heroine = _game.Scene.Root.Add(new Player());
        FillParty(player);
        skills.InitSkillAll(true);
        BeginStage();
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

    /// <summary>A leader with three skills, four supporters and skills of all kinds.</summary>
    static void FillParty(DB_PlayerGameData player)
    {
        player.equippedCharacter.Value = 28;
        int[] supporters = [58, 83, 102, 115], skills = [0, 3, 4, 12, 15, 16, 17, 21];
        for (int i = 0; i < supporters.Length; i++) player.subCharacterEquipArr[i].Value = supporters[i];
        for (int i = 0; i < skills.Length; i++) player.skillInventory[0][i].Value = skills[i];
    }

    double Run(int seconds)
    {
        for (int i = 0; i < seconds * 60; i++) _game.Scene.Step();
        if (_enemies.waveIndex > _enemies.waveCount) BeginStage();
        return seconds;
    }

    void BeginStage()
    {
        int stage = DB_PlayerGameData.Ins.currentStageIndex.Value;
        _enemies.InitStage(stage, StageManager.instance.GetWorldData(stage));
        _heroine.x = -6.5f;
        _heroine.SetTargetX(3.5f);
    }
}
