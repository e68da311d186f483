/*
 * Measures frames with the events' window open at a given tab while a fight runs behind it. The
 * constructor sets up the player, starts the fight and opens the window; Measure then plays a
 * warm-up and the frames that count, both with the same ride.
 */
using Tarnwick.Game.Core;

namespace Tarnwick.Bench;

/// <summary>The events' window over a running fight: kills light lanterns, then the boards of the exchange scroll.</summary>
sealed class EventFrames : WindowFrames
{
    const int WarmUp = 300, Frames = 900, Leader = 28;
    const float Speed = 3;

    readonly Action<int> _ride;

    EventFrames(int tab) : base(paintsAtOnce: false)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        var player = DB_PlayerGameData.Ins;
        (player.questGuideNumber.Value, player.equippedCharacter.Value, player.fSelCha.Value, player.dailyKillCount.Value) = (253, Leader, Leader, 4000);
        StartFight();
        Frame();
        PopupManager.instance.Popup(GameScenePopupIndex.EventPopup, tab);
        Frame();
        // The list is looked up after a frame with the window open. A tab without a live scroller
        // gets a ride that does nothing, so only its drawing and the fight are measured.
        var list = PopupManager.instance.Find(GameScenePopupIndex.EventPopup).Everything().OfType<Scroller>().FirstOrDefault(static one => one.IsLive);
        _ride = list is null ? static _ => { } : Ride(list, Speed);
    }

    /// <summary>Milliseconds that 99 of 100 frames stay below.</summary>
    public static double Measure(int tab)
    {
        using var events = new EventFrames(tab);
        events.Play(WarmUp, events._ride);
        return Below(.99, events.Play(Frames, events._ride));
    }
}
