using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Passes;

namespace Tarnwick.Bench;

/// <summary>The longest pass, its road always in motion, while the fight goes on behind the window.</summary>
sealed class ScrolledPass : WindowFrames
{
    const int WarmUp = 600, Frames = 900, Rounds = 3;
    const float Speed = 14;

    readonly PassRoad _road;

    ScrolledPass() : base(paintsAtOnce: true)
    {
        var player = DB_PlayerGameData.Ins;
        player.fSelCha.Value = player.equippedCharacter.Value = 28;
        player.questGuideNumber.Value = 253;
        player.stageClearIndex.Value = 250;
        StartFight();
        PopupManager.instance.Popup(GameScenePopupIndex.PassPopup);
        Frame();
        var window = PopupManager.instance.Find(GameScenePopupIndex.PassPopup);
        window.Find<PassEntry>("Stage").Click();
        _road = window.Find<PassRoad>();
    }

    /// <summary>Milliseconds that 99 of 100 frames stay below. The calmest round counts: what else the machine does isn't ours.</summary>
    public static double Measure()
    {
        using var pass = new ScrolledPass();
        var ride = Ride(pass._road, Speed);
        pass.Play(WarmUp, ride);
        return Enumerable.Range(0, Rounds).Min(_ => Below(.99, pass.Play(Frames, ride)));
    }
}
