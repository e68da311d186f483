using System.Diagnostics;
using Tarnwick.Bench.Server;
using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Frame;
using Tarnwick.Game.Stats;
using Tarnwick.Server;

namespace Tarnwick.Bench;

/// <summary>A player late in the game, who owns every heroine, opens each window for the first time over her fight.</summary>
sealed class WindowOpenings : WindowFrames
{
    const int WarmUp = 120, MostLooked = 60, Rounds = 4;

    WindowOpenings(GameServer server) : base(paintsAtOnce: false)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        DirectLine.SignIn(Game, server, "guest");
        var player = DB_PlayerGameData.Ins;
        player.currentStageIndex.Value = player.stageClearIndex.Value = Veteran.Stage;
        Veteran.Grow(player);
        foreach (var owned in player.characterUnlockArr) owned.Value = 1;
        PlayerStatManager.instance.InitStat();
        foreach (var offer in LimitedOffer.All) ShopManager.instance.OfferOnce(offer.Slot);
        StartFight();
        Play(WarmUp, static _ => { });
    }

    /// <summary>Milliseconds from the click to the first picture of the slowest window. Each one's calmest opening counts: what else the machine does isn't ours.</summary>
    public static double Measure()
    {
        var taken = WindowBook.All.ToDictionary(static window => window, static _ => double.MaxValue);
        for (int i = 0; i < Rounds; i++)
        {
            using var server = new GameServer(new());
            using var late = new WindowOpenings(server);
            foreach (var window in WindowBook.All) taken[window] = Math.Min(taken[window], late.Open(window));
        }
        return taken.Values.Max();
    }

    double Open(GameScenePopupIndex window)
    {
        long from = Stopwatch.GetTimestamp();
        PopupManager.instance.Popup(window);
        Frame();
        double took = Stopwatch.GetElapsedTime(from).TotalMilliseconds;
        AwaitPictures();
        PopupManager.instance.HidePopupAll();
        Frame();
        return took;
    }

    /// <summary>Other threads would else still paint those of many windows when the next one opens.</summary>
    void AwaitPictures()
    {
        int missed = -1;
        for (int i = 0; i < MostLooked && missed != Game.Scene.Pictures.Missed; i++)
        {
            missed = Game.Scene.Pictures.Missed;
            Thread.Sleep(TimeSpan.FromSeconds(GameClock.StepSeconds));
            Frame();
        }
    }
}
