using Tarnwick.Game.App;
using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Fight;
using Tarnwick.Game.Stats;

namespace Tarnwick.Bench;

/// <summary>A late player with all her skills and supporters fights for a minute, wave after wave.</summary>
static class FightImages
{
    const int Width = 1920, Height = 1080, Seconds = 60, LooksEvery = 30;

    /// <summary>The most that all images took at any moment, in megabytes.</summary>
    public static double Most()
    {
        using var game = new TarnwickGame(new GameOptions { PaintsAtOnce = true });
        ZtGameSetting.Ins.InitGameSettingAtClient();
        var player = DB_PlayerGameData.Ins;
        player.currentStageIndex.Value = player.stageClearIndex.Value = Veteran.Stage;
        Veteran.Grow(player);
        PlayerStatManager.instance.InitStat();
        var view = game.Load(new MainScene()).Find<BattleView>();
        game.Scene.View.Fit(Width, Height);
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));

        long most = 0;
        for (int i = 0; i < Seconds * 60; i++)
        {
            game.Scene.Step();
            if (i % 4 == 0) game.Scene.Draw(surface.Canvas);
            if (i % LooksEvery == 0) most = Math.Max(most, view.ImageBytes + game.Scene.Pictures.Bytes);
        }
        return most / 1e6;
    }
}
