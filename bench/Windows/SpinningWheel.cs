using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Roulette;

namespace Tarnwick.Bench;

/// <summary>The wheel spins again and again over a running fight.</summary>
sealed class SpinningWheel : WindowFrames
{
    const int WarmUp = 300, Frames = 900, Leader = 28;

    readonly Button _spin;

    SpinningWheel() : base(paintsAtOnce: false)
    {
        var settings = ZtGameSetting.Ins;
        settings.InitGameSettingAtClient();
        settings.i_roulette_cool = 0;
        var player = DB_PlayerGameData.Ins;
        (player.questGuideNumber.Value, player.equippedCharacter.Value) = (253, Leader);
        StartFight();
        Frame();
        PopupManager.instance.Popup(GameScenePopupIndex.RoulettePopup);
        Frame();
        // without the reward window, which costs what it costs everywhere
        var show = Wheel.Ins.Shows!;
        Wheel.Ins.Shows = spin => show(spin with { Rewards = [] });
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
        DB_PlayerGameData.Ins.rRwdCnt.Value = 0;
        _spin.Click();
    }
}
