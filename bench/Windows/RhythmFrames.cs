using Tarnwick.Game.Core;
using Tarnwick.Game.Features.MiniGames;

namespace Tarnwick.Bench;

/// <summary>The rhythm tap over a running fight, with seven taps a second and its fevers.</summary>
sealed class RhythmFrames : WindowFrames
{
    const int WarmUp = 500, Frames = 1500, BetweenTaps = 8;

    readonly MiniGamePopup _window;

    RhythmFrames() : base(paintsAtOnce: false)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        DB_PlayerGameData.Ins.questGuideNumber.Value = 253;
        StartFight();
        Frame();
        PopupManager.instance.Popup(GameScenePopupIndex.Mini2Play);
        Frame();
        _window = PopupManager.instance.Find<MiniGamePopup>(GameScenePopupIndex.Mini2Play);
        _window.Find<Button>("main").Click();
    }

    /// <summary>Milliseconds that 99 of 100 frames stay below.</summary>
    public static double Measure()
    {
        using var rhythm = new RhythmFrames();
        rhythm.Play(WarmUp, rhythm.Tap);
        return Below(.99, rhythm.Play(Frames, rhythm.Tap));
    }

    void Tap(int frame)
    {
        if (frame % BetweenTaps != 0 || _window.Round is not RhythmRound round || round.Waits) return;
        Game.Scene.Input.KeyDown(new(round.Notes[0] == RhythmNote.Right ? Key.Right : Key.Left));
    }
}
