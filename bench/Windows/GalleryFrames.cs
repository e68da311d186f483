using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Events;
using Tarnwick.Game.Features.MiniGames;

namespace Tarnwick.Bench;

/// <summary>The shooting gallery over a running fight, with a hit three times a second.</summary>
sealed class GalleryFrames : WindowFrames
{
    const int WarmUp = 500, Frames = 1500, BetweenShots = 20;

    readonly MiniGamePopup _window;
    readonly Node _field;

    GalleryFrames() : base(paintsAtOnce: false)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        DB_PlayerGameData.Ins.questGuideNumber.Value = 253;
        StartFight();
        Frame();
        PopupManager.instance.Popup(GameScenePopupIndex.EventPopup, EventTab.MiniGames);
        Frame();
        PopupManager.instance.Popup(GameScenePopupIndex.MiniEventPlayPopup);
        Frame();
        _window = PopupManager.instance.Find<MiniGamePopup>(GameScenePopupIndex.MiniEventPlayPopup);
        _field = _window.Find<Node>("field");
        _window.Find<Button>("main").Click();
    }

    /// <summary>Milliseconds that 99 of 100 frames stay below.</summary>
    public static double Measure()
    {
        using var gallery = new GalleryFrames();
        gallery.Play(WarmUp, gallery.Shoot);
        return Below(.99, gallery.Play(Frames, gallery.Shoot));
    }

    void Shoot(int frame)
    {
        if (frame % BetweenShots != 0 || _window.Round is not GalleryRound round || round.Waits) return;
        if (round.All.FirstOrDefault(static target => target is { CanBeHit: true, IsFriend: false }) is not { } bat) return;
        var at = _field.ToCanvas.MapPoint(bat.At);
        Game.Scene.Input.PointerMoved(at);
        Game.Scene.Input.PointerDown(at);
        Game.Scene.Input.PointerUp(at);
    }
}
