using System.Diagnostics;
using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Fight;
using Tarnwick.Game.Stats;

namespace Tarnwick.Bench;

/// <summary>The main screen while more flies through the air than usual: 60 numbers, and coins twice as many as the fight allows.</summary>
sealed class LivelyFight : IDisposable
{
    const int Width = 1280, Height = 720, WarmUp = 400, Frames = 500, Rounds = 4, NumbersInTheAir = 60, Leader = 28;

    /// <summary>How long a number of the kind shown lives.</summary>
    const double NumberSeconds = .6;

    readonly TarnwickGame _game = new(new GameOptions { PaintsAtOnce = true });
    readonly SKSurface _surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
    double[] _milliseconds = [double.MaxValue];
    readonly long[] _bytes = new long[Frames];
    readonly Lens _lens = new();
    readonly GoodsLayer _moreCoins;
    double _owedNumbers;

    LivelyFight(bool walks)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        var player = DB_PlayerGameData.Ins;
        (player.equippedCharacter.Value, player.fSelCha.Value, player.petGrade.Value, player.petEquip.Value) = (Leader, Leader, 6, 0);
        PlayerStatManager.instance.InitStat();
        var scene = _game.Load(new MainScene());
        _moreCoins = scene.Add(new GoodsLayer(_lens, new FilmShelf(), new Random(1)));
        _game.Scene.View.Fit(Width, Height);
        _game.Scene.Step();
        Toughen();
        for (int i = 0; i < WarmUp; i++) Frame();
        if (walks) Player.instance!.SetTargetX(float.PositiveInfinity);
        for (int i = 0; i < Rounds; i++) Play();
    }

    /// <summary>Of a frame in which no text changes.</summary>
    public double SteadyBytes => _bytes[Frames / 2];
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

    /// <summary>The calmest round counts: what else the machine does isn't ours.</summary>
    void Play()
    {
        double[] milliseconds = new double[Frames];
        for (int i = 0; i < Frames; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            milliseconds[i] = Frame();
            _bytes[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        if (milliseconds.Average() < Mean) _milliseconds = [.. milliseconds.Order()];
        Array.Sort(_bytes);
    }

    /// <summary>The wave stands as long as it is looked at.</summary>
    static void Toughen()
    {
        foreach (var enemy in EnemySpawnManager.instance!.currentWave) enemy.hp = enemy.maxHp = decimal.MaxValue / 4;
    }

    double Frame()
    {
        var scene = _game.Scene;
        Throw();
        long from = Stopwatch.GetTimestamp();
        scene.Step();
        _lens.Aim(new(scene.View.Width, scene.View.Height), Player.instance!.x + Lens.Ahead, 1, 1, 1);
        _moreCoins.Follow(scene.Clock.Time, scene.Clock.Delta, shows: true, tells: false);
        scene.Draw(_surface.Canvas);
        return Stopwatch.GetElapsedTime(from).TotalMilliseconds;
    }

    /// <summary>Keeps the air full.</summary>
    void Throw()
    {
        var show = BattleShow.Ins;
        var wave = EnemySpawnManager.instance!.currentWave;
        _owedNumbers += NumbersInTheAir / NumberSeconds * GameClock.StepSeconds;
        float ahead = Player.instance!.x + 6;
        for (; _owedNumbers >= 1; _owedNumbers--)
        {
            int place = (int)(show.Numbers.Count % 4);
            var kind = show.Numbers.Count % 3 == 0 ? NumberKind.Critical : NumberKind.Plain;
            show.Numbers.Add(new(kind, 1234567, 1, wave[place], ahead + place * 2.5f, -1.6f));
        }
        show.Goods.Add(new(GoodsType.Gold, 100, 2, ahead, 0, IsGained: true));
    }
}
