using System.Diagnostics;
using SkiaSharp;
using Tarnwick.Engine;
using Tarnwick.Game;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Battle.Stage;
using Tarnwick.Game.Battle.Units;
using Tarnwick.Game.Battle.View;
using Tarnwick.Game.Core;
using Tarnwick.Game.Stats;

namespace Tarnwick.Bench;

/// <summary>A fight that is drawn while its wave stands and more flies through the air than usual.</summary>
sealed class LivelyFight : IDisposable
{
    const int Width = 1280, Height = 720, WarmUp = 400, Frames = 900, NumbersInTheAir = 60, CoinsInTheAir = 100;

    /// <summary>How long a number of the kind shown lives.</summary>
    const double NumberSeconds = .6;

    readonly TarnwickGame _game = new(new GameOptions { PaintsAtOnce = true });
    readonly SKSurface _surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
    readonly double[] _milliseconds = new double[Frames];
    readonly EnemySpawnManager _enemies;
    double _owedNumbers;

    LivelyFight(bool walks)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        var player = DB_PlayerGameData.Ins;
        (player.equippedCharacter.Value, player.petGrade.Value, player.petEquip.Value) = (28, 6, 0);
        PlayerStatManager.instance.InitStat();
        var fight = new GameScene();
        _game.Load(new Node { Fills = true, Content = [fight, new BattleView(mostGoods: CoinsInTheAir)] });
        _game.Scene.View.Fit(Width, Height);
        _enemies = EnemySpawnManager.instance!;
        _enemies.InitStage(0, StageManager.instance.GetWorldData(0));
        foreach (var enemy in _enemies.currentWave) enemy.hp = enemy.maxHp = decimal.MaxValue / 4;
        Player.instance!.SetTargetX(3.5f);
        for (int i = 0; i < WarmUp; i++) Frame();
        if (walks) Player.instance.SetTargetX(float.PositiveInfinity);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Frames; i++) _milliseconds[i] = Frame();
        BytesAFrame = (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
        Array.Sort(_milliseconds);
    }

    public double BytesAFrame { get; }
    public double Mean => _milliseconds.Average();

    /// <param name="walks">Every layer of the land moves.</param>
    public static double Measure(Func<LivelyFight, double> figure, bool walks = false)
    {
        using var fight = new LivelyFight(walks);
        return figure(fight);
    }

    public double Percentile(double share) => _milliseconds[(int)(share * (Frames - 1))];

    public void Dispose()
    {
        _surface.Dispose();
        _game.Dispose();
    }

    double Frame()
    {
        Throw();
        long from = Stopwatch.GetTimestamp();
        _game.Scene.Step();
        _game.Scene.Draw(_surface.Canvas);
        return Stopwatch.GetElapsedTime(from).TotalMilliseconds;
    }

    /// <summary>Keeps the air full.</summary>
    void Throw()
    {
        var show = BattleShow.Ins;
        _owedNumbers += NumbersInTheAir / NumberSeconds * GameClock.StepSeconds;
        float ahead = Player.instance!.x + 6;
        for (; _owedNumbers >= 1; _owedNumbers--)
        {
            int place = (int)(show.Numbers.Count % 4);
            var kind = show.Numbers.Count % 3 == 0 ? NumberKind.Critical : NumberKind.Plain;
            show.Numbers.Add(new(kind, 1234567, 1, _enemies.currentWave[place], ahead + place * 2.5f, -1.6f));
        }
        show.Goods.Add(new(DropKind.Coin, 100, 2, ahead, 0, IsGained: true));
    }
}
