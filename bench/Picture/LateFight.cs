using System.Diagnostics;
using Tarnwick.Game.App;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Offers;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Bench;

/// <summary>
/// The main screen at stage 4000 with four supporters and eight skills. Its pictures are painted on other threads, as in
/// play, so that it runs no faster than they come.
/// </summary>
static class LateFight
{
    const int Width = 1280, Height = 720, WarmUp = 900, Frames = 900, Rounds = 4, HighFloor = 100;
    const double SecondsOfTide = 6;

    /// <summary>The heaviest to draw, and how long it takes until its first strike.</summary>
    const int IceQueen = 6, UntilStrike = 110;

    public enum Place { Road, Tower, Raid }

    /// <summary>The 99th percentile of a frame in the calmest round: what else the machine does isn't ours.</summary>
    /// <param name="place">In the tower she is on a floor that nobody wins, where the fog comes and goes all the time; in the raid the boss strikes twice a round.</param>
    public static double Percentile99(Place place = Place.Road)
    {
        using var game = new TarnwickGame(new GameOptions());
        ZtGameSetting.Ins.InitGameSettingAtClient();
        BattleRandom.Ins.Seed(5);
        var player = DB_PlayerGameData.Ins;
        player.currentStageIndex.Value = player.stageClearIndex.Value = Veteran.Stage;
        Veteran.Grow(player);
        PlayerStatManager.instance.InitStat();
        game.Load(new MainScene());
        // nobody is there to close the news and the offers of all that has opened
        game.Scene.Root.Find<TalkLayer>().Active = game.Scene.Root.Find<OfferHerald>().Active = false;
        game.Scene.View.Fit(Width, Height);
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        if (place == Place.Tower) EnterTower(player, game.Scene);
        for (int i = 0; i < WarmUp; i++) Frame(game.Scene, surface.Canvas);
        return Enumerable.Range(0, Rounds).Min(_ =>
        {
            if (place == Place.Raid) MeetBoss(game.Scene, surface.Canvas);
            double[] milliseconds = [.. Enumerable.Range(0, Frames).Select(_ => Frame(game.Scene, surface.Canvas)).Order()];
            return milliseconds[(int)(.99 * (Frames - 1))];
        });
    }

    static void EnterTower(DB_PlayerGameData player, Scene scene)
    {
        scene.Step();
        player.soulTowerFloor.Value = HighFloor;
        RunStart.Enter(DungeonType.SOUL_TOWER, HighFloor);
        scene.Root.Add(new Tide());
    }

    static void MeetBoss(Scene scene, SKCanvas canvas)
    {
        CurrentFight.Ins.currentRaidType = IceQueen;
        RunStart.Enter(DungeonType.WORLD_RAID, RaidBoss.Of(IceQueen)!.Stage);
        for (int i = 0; i < UntilStrike; i++) Frame(scene, canvas);
    }

    static double Frame(Scene scene, SKCanvas canvas)
    {
        long from = Stopwatch.GetTimestamp();
        scene.Pictures.TakeIn();
        scene.Step();
        scene.Draw(canvas);
        double took = Stopwatch.GetElapsedTime(from).TotalMilliseconds;
        Thread.Sleep(TimeSpan.FromMilliseconds(Math.Max(0, GameClock.StepSeconds * 1000 - took)));
        return took;
    }

    sealed class Tide : Node
    {
        protected internal override void OnFrame() => BossTimeManager.instance!.time = 5 + 4.5f * MathF.Sin((float)(Scene.Clock.RealTime / SecondsOfTide) * MathF.Tau);
    }
}
