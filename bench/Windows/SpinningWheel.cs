using Tarnwick.Engine;
using Tarnwick.Game.Core;

namespace Tarnwick.Bench;

/// <summary>The wheel spins again and again over a running fight.</summary>
sealed class SpinningWheel : WindowFrames
{
    const int WarmUp = 300, Frames = 900, Leader = 28, Spins = 1000;

    readonly Button _spin;

    SpinningWheel() : base(paintsAtOnce: false)
    {
        var settings = ZtGameSetting.Ins;
        settings.InitGameSettingAtClient();
        (settings.i_roulette_normal_cnt, settings.i_roulette_ad_cnt, settings.i_roulette_cool) = (Spins, 0, 0);
        var player = DB_PlayerGameData.Ins;
        (player.questGuideNumber.Value, player.equippedCharacter.Value) = (253, Leader);
        StartFight();
        Frame();
        PopupManager.instance.Popup(GameScenePopupIndex.RoulettePopup);
        Frame();
        _spin = PopupManager.instance.Find(GameScenePopupIndex.RoulettePopup)!.Find<Button>("main");
    }

    /// <summary>Milliseconds that 99 of 100 frames stay below.</summary>
    public static double Measure()
    {
        using var wheel = new SpinningWheel();
        wheel.Play(WarmUp, wheel.Spin);
        return Below(.99, wheel.Play(Frames, wheel.Spin));
    }

    void Spin(int frame)
    {
        PopupManager.instance.HidePopup(GameScenePopupIndex.ItemEarnPopup);
        _spin.Click();
    }
}
