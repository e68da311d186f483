using Tarnwick.Game.Core;
using Tarnwick.Game.Features.MiniGames;

namespace Tarnwick.Bench;

/// <summary>The timing hammer over a running fight, with all its sparks.</summary>
sealed class HammerFrames : WindowFrames
{
    const int WarmUp = 500, Frames = 1500;

    readonly MiniGamePopup _window;

    HammerFrames() : base(paintsAtOnce: false)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        DB_PlayerGameData.Ins.questGuideNumber.Value = 253;
        StartFight();
        Frame();
        PopupManager.instance.Popup(GameScenePopupIndex.Mini4Play);
        Frame();
        _window = PopupManager.instance.Find<MiniGamePopup>(GameScenePopupIndex.Mini4Play);
        _window.Find<Button>("main").Click();
    }

    /// <summary>Milliseconds that 99 of 100 frames stay below.</summary>
    public static double Measure()
    {
        using var hammer = new HammerFrames();
        hammer.Play(WarmUp, hammer.Strike);
        return Below(.99, hammer.Play(Frames, hammer.Strike));
    }

    void Strike(int frame)
    {
        if (_window.Round is HammerRound { Waits: false } round && HammerRound.Judge(round.Mark) == HammerStrike.Perfect) Game.Scene.Input.KeyDown(new(Key.Space));
    }
}
