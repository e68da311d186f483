/*
 * Measures the exploration's map and its reward box over a running fight. Both measurements start
 * from a constructor that sets the player's progress and begins the fight; they differ in what
 * they open and in how they count.
 */
using Tarnwick.Game.Battle;
using Tarnwick.Game.Core;

namespace Tarnwick.Bench;

/// <summary>The exploration's maps, and its largest box.</summary>
sealed class ExplorationFrames : WindowFrames
{
    const int WarmUp = 300, Frames = 900, Leader = 28, Won = 254, SecondsOfBox = 4, FramesASecond = 60, Rounds = 4;

    ExplorationFrames() : base(paintsAtOnce: false)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        // The map follows from the cleared stage by whole division: 254 / 100 gives 2.
        var player = DB_PlayerGameData.Ins;
        (player.questGuideNumber.Value, player.stageClearIndex.Value, player.equippedCharacter.Value) = (253, 350, Leader);
        (player.exploreStageClearData.Value, player.exploreMapIndex.Value) = (Won, Won / 100);
        StartFight();
        Frame();
    }

    /// <summary>Milliseconds that 99 of 100 frames stay below.</summary>
    public static double MeasureMap()
    {
        using var frames = new ExplorationFrames();
        PopupManager.instance.Popup(GameScenePopupIndex.ExplorePopup);
        frames.Play(WarmUp, static _ => { });
        return Below(.99, frames.Play(Frames, static _ => { }));
    }

    /// <summary>In the calmest of some rounds; the first one has its pictures painted.</summary>
    public static double MeasureBox()
    {
        using var frames = new ExplorationFrames();
        frames.OpenBox();
        // The box has been opened once before, uncounted. Each of the four rounds then gives its
        // own 99 percent value, and the smallest is returned.
        return Enumerable.Range(0, Rounds).Min(_ => Below(.99, frames.OpenBox()));
    }

    double[] OpenBox()
    {
        // Closing all popups first lets each round begin with the box opening anew, and 4 seconds
        // at 60 frames make 240 frames.
        PopupManager.instance.HidePopupAll();
        ExploreReward.instance.Show(ExplorationBox.Fill(Explorer.Stages - 1, isAuto: false, ExplorationRun.Diamonds));
        return Play(SecondsOfBox * FramesASecond, static _ => { });
    }
}
