using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Events;
using Tarnwick.Game.Features.MiniGames;

namespace Tarnwick.Bench;

/// <summary>A mini game over a running fight, played as fast as a player could.</summary>
abstract class MiniGameFrames : WindowFrames
{
    const int WarmUp = 700, Frames = 1500;

    protected MiniGameFrames(GameScenePopupIndex game) : base(paintsAtOnce: false)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        DB_PlayerGameData.Ins.questGuideNumber.Value = 253;
        Today.Ins.miniTwoWeek = MiniGame.All.ToList().FindIndex(other => other.Window == game);
        StartFight();
        Frame();
        PopupManager.instance.Popup(GameScenePopupIndex.EventPopup, EventTab.MiniGames);
        Frame();
        PopupManager.instance.Popup(game);
        Frame();
        Window = PopupManager.instance.Find<MiniGamePopup>(game);
        Window.Find<Button>("main").Click();
    }

    protected MiniGamePopup Window { get; }

    /// <summary>Milliseconds that 99 of 100 frames stay below.</summary>
    public static double Measure<T>() where T : MiniGameFrames, new()
    {
        using var game = new T();
        game.Play(WarmUp, game.Act);
        return Below(.99, game.Play(Frames, game.Act));
    }

    /// <summary>What the player does before a frame.</summary>
    protected abstract void Act(int frame);
}
