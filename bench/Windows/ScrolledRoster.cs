using Tarnwick.Game.Core;

namespace Tarnwick.Bench;

/// <summary>The heroines' window, its list always in motion, beside a living heroine.</summary>
sealed class ScrolledRoster : WindowFrames
{
    const int WarmUp = 200, Frames = 900;
    const float Speed = 14;

    ScrolledRoster() : base(paintsAtOnce: true)
    {
        var player = DB_PlayerGameData.Ins;
        foreach (var owned in player.characterUnlockArr) owned.Value = 1;
        player.equippedCharacter.Value = 28;
        ShowWindows();
        PopupManager.instance.Popup(GameScenePopupIndex.EquipmentPopup);
        Frame();
    }

    /// <summary>Milliseconds that this share of the frames stays below.</summary>
    public static double Measure(double share)
    {
        using var heroines = new ScrolledRoster();
        var ride = Ride((Scroller)heroines.Game.Scene.Root.Everything().First(static node => node.Name == "roster"), Speed);
        heroines.Play(WarmUp, ride);
        return Below(share, heroines.Play(Frames, ride));
    }
}
