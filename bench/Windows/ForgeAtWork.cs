using System.Diagnostics;
using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Forge;
using Tarnwick.Game.UI;

namespace Tarnwick.Bench;

/// <summary>Automatic forging at its fastest, the forge's window open beside the fight.</summary>
sealed class ForgeAtWork : IDisposable
{
    const int Width = 1280, Height = 720, AtOnce = 10, WarmUp = 900, Frames = 900, Rounds = 5;

    /// <summary>An hour's worth.</summary>
    const int Batches = 2400, Samples = 10;

    readonly TarnwickGame _game = new(new GameOptions { PaintsAtOnce = true });
    readonly SKSurface _surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));

    ForgeAtWork()
    {
        var player = DB_PlayerGameData.Ins;
        player.fSelCha.Value = player.equippedCharacter.Value = 28;
        player.questGuideNumber.Value = 253;
        player.equipMaterial.Value = 1_000_000;
        player.anvilLevel.Value = Anvil.MaxLevel;
        player.hammerLevel.Value = Hammer.MaxLevel;
        player.equipAccelNum.Value = 1;
        foreach (var place in ForgePlace.All) ForgeRoll.Fill(RandomEquipManager.WornAt(place).Record, place, ForgeGrade.All[ForgeGrade.Legend]);
        _game.Scene.View.Fit(Width, Height);
        _game.Load(new MainScene());
        // nobody is there to close the news of all that has opened
        _game.Scene.Root.Find<TalkLayer>().Active = false;
        PopupManager.instance.Popup(GameScenePopupIndex.RanodmEquipSlotPopup);
        var forge = RandomEquipManager.instance;
        forge.Wishes.Grade = ForgeGrade.Myth;
        for (int i = 0; i < ForgeWishes.MostStats; i++) forge.Wishes.Wish(i, 0);
        forge.Wishes.TakeAtOnce(AtOnce);
        forge.StartCreateEquip();
    }

    /// <summary>Milliseconds that this share of the frames stays below. The calmest round counts: what else the machine does isn't ours.</summary>
    public static double Measure(double share)
    {
        using var forge = new ForgeAtWork();
        for (int i = 0; i < WarmUp; i++) forge.Frame();
        double[] calmest = Enumerable.Range(0, Rounds).Select(_ => forge.Play()).MinBy(static round => round.Average())!;
        return calmest.Order().ElementAt((int)(share * (Frames - 1)));
    }

    /// <summary>Percent that memory grew in an hour.</summary>
    public static double MeasureMemory()
    {
        using var forge = new ForgeAtWork();
        forge.Work(Batches / 2);
        double first = forge.Lowest(Batches / 4);
        forge.Work(Batches / 2);
        return (forge.Lowest(Batches / 4) / first - 1) * 100;
    }

    public void Dispose()
    {
        _surface.Dispose();
        _game.Dispose();
    }

    double Used => GC.GetTotalMemory(forceFullCollection: true) + _game.Scene.Pictures.Bytes;

    double[] Play() => [.. Enumerable.Range(0, Frames).Select(_ => Frame())];

    /// <summary>Kept texts and the like fill up and are thrown away now and then.</summary>
    double Lowest(int batches) => Enumerable.Range(0, Samples).Min(_ =>
    {
        Work(batches / Samples);
        return Used;
    });

    void Work(int batches)
    {
        int goal = DB_PlayerGameData.Ins.allCreateCount.Value + batches * AtOnce;
        for (int i = 0; DB_PlayerGameData.Ins.allCreateCount.Value < goal; i++)
        {
            _game.Scene.Step();
            // each of these draws what a player would see in that moment; all of them would take the hour
            if (i % 40 == 0) _game.Scene.Draw(_surface.Canvas);
        }
    }

    double Frame()
    {
        long from = Stopwatch.GetTimestamp();
        _game.Scene.Step();
        _game.Scene.Draw(_surface.Canvas);
        return Stopwatch.GetElapsedTime(from).TotalMilliseconds;
    }
}
