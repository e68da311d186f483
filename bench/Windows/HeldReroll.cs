using System.Diagnostics;
using SkiaSharp;
using Tarnwick.Engine;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.UI;

namespace Tarnwick.Bench;

/// <summary>Somebody holds the reroll of all her abilities. Nothing falls that would end the hold with a question.</summary>
sealed class HeldReroll : IDisposable
{
    const int Width = 1280, Height = 720, WarmUp = 600, Frames = 900, Rounds = 3, SR = 4;

    readonly TarnwickGame _game = new(new GameOptions { PaintsAtOnce = true });
    readonly SKSurface _surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
    readonly Node _reroll;

    HeldReroll()
    {
        var player = DB_PlayerGameData.Ins;
        Veteran.Grow(player);
        player.abilityDice.Value = int.MaxValue;
        player.characterAwakeningArr[0].Value = 1000;
        _game.Scene.View.Fit(Width, Height);
        _game.Load(new MainScene());
        // nobody is there to close the news of all that has opened
        _game.Scene.Root.Find<TalkLayer>().Active = false;
        PopupManager.instance.Popup(GameScenePopupIndex.EquipmentPopup, "Party/Abilities");
        for (int i = 0; i < WarmUp; i++) Frame();
        _game.Scene.Root.Find<Toggle>("asks").Turn();
        _reroll = _game.Scene.Root.Find<PriceButton>("reroll");
    }

    /// <summary>Milliseconds that 99 of 100 frames stay below. The calmest round counts: what else the machine does isn't ours.</summary>
    public static double Measure()
    {
        using var reroll = new HeldReroll();
        reroll.Play();
        return Enumerable.Range(0, Rounds).Min(_ => reroll.Play().Order().ElementAt((int)(.99 * (Frames - 1))));
    }

    public void Dispose()
    {
        _surface.Dispose();
        _game.Dispose();
    }

    double[] Play()
    {
        int dice = DB_PlayerGameData.Ins.abilityDice.Value;
        double[] milliseconds = [.. Enumerable.Range(0, Frames).Select(_ => HoldOn())];
        if (DB_PlayerGameData.Ins.abilityDice.Value > dice - Frames) throw new InvalidOperationException("Nothing is rolled.");
        return milliseconds;
    }

    double HoldOn()
    {
        foreach (var place in DB_PlayerGameData.Ins.presetAbilityList[0]) place.Grade.Value = Math.Min(place.Grade.Value, SR);
        if (_reroll is PriceButton { IsHeld: false })
        {
            var box = _reroll.BoundsOnCanvas;
            _game.Scene.Input.PointerDown(new(box.MidX, box.MidY));
        }
        return Frame();
    }

    double Frame()
    {
        long from = Stopwatch.GetTimestamp();
        _game.Scene.Step();
        _game.Scene.Draw(_surface.Canvas);
        return Stopwatch.GetElapsedTime(from).TotalMilliseconds;
    }
}
