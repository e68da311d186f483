using System.Diagnostics;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Summon;
using Tarnwick.Game.UI;

namespace Tarnwick.Bench;

/// <summary>Thirty cards lie there, and a heroine of the highest rank fills the screen for her three seconds.</summary>
sealed class LargeReveal : IDisposable
{
    const int Width = 1280, Height = 720, Cards = 30, Rounds = 4, Heroine = 54;

    readonly TarnwickGame _game = new(new GameOptions { PaintsAtOnce = true });
    readonly SKSurface _surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
    readonly RevealRun _run = new(new Node(), new(40, 84, 40, 140));
    double[] _milliseconds = [double.MaxValue];

    LargeReveal()
    {
        _game.Scene.View.Fit(Width, Height);
        _game.Scene.Root.Add(new Node { Fills = true, Content = [new RevealSky { Fills = true }, _run] });
        for (int i = 0; i < Rounds; i++) Play();
    }

    /// <summary>Milliseconds that this share of the frames stays below, in the calmest round: what else the machine does isn't ours.</summary>
    public static double Measure(double share)
    {
        using var reveal = new LargeReveal();
        return reveal._milliseconds[(int)(share * (reveal._milliseconds.Length - 1))];
    }

    public void Dispose()
    {
        _surface.Dispose();
        _game.Dispose();
    }

    void Play()
    {
        var she = new HeroineArrival(Heroine, isNew: true);
        bool isOver = false;
        she.Over += () => isOver = true;
        _run.Deal([.. Enumerable.Range(0, Cards).Select(i => CardOf(i == Cards - 1 ? Heroine : i, i == Cards - 1 ? she : null))], isFaceUp: true, .684f);
        while (she.Alpha < 1) Frame();
        List<double> milliseconds = [];
        while (!isOver) milliseconds.Add(Frame());
        if (milliseconds.Average() < _milliseconds.Average()) _milliseconds = [.. milliseconds.Order()];
    }

    static RevealCard CardOf(int index, LargePicture? large)
    {
        var she = CharacterInfoManager.instance.characters[index];
        return new(RevealLight.Of(she.characterRank), () => new HeroineCard(she, isNew: false)) { Large = large };
    }

    double Frame()
    {
        long from = Stopwatch.GetTimestamp();
        _game.Scene.Step();
        _game.Scene.Draw(_surface.Canvas);
        return Stopwatch.GetElapsedTime(from).TotalMilliseconds;
    }
}
