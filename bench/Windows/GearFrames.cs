using Tarnwick.Game.Core;
using Tarnwick.Game.Features.Gear;
using Tarnwick.Game.UI;

namespace Tarnwick.Bench;

/// <summary>One weapon after the other is looked at, in the list or in its own window; other threads paint them.</summary>
sealed class GearFrames : WindowFrames
{
    const int WeaponPage = 1, WarmUp = 200, Frames = 900, FramesALook = 30;

    readonly Action _look;

    GearFrames(bool inItsWindow) : base(paintsAtOnce: false)
    {
        for (int item = 0; item < HandGear.Weapons.Count; item++) HandGear.Weapons.Give(item, GearKind.ToMerge);
        ShowWindows();
        _look = inItsWindow ? OpenDetail() : OpenList();
    }

    /// <summary>Milliseconds that 99 of 100 frames stay below.</summary>
    public static double Measure(bool inItsWindow)
    {
        using var gear = new GearFrames(inItsWindow);
        gear.Play(WarmUp, gear.LookOn);
        return Below(.99, gear.Play(Frames, gear.LookOn));
    }

    static Action OpenDetail()
    {
        PopupManager.instance.Popup(GameScenePopupIndex.EquipmentDetailPopup, new GearChoice(HandGear.Weapons, 0));
        var window = (EquipmentDetailPopup)PopupManager.instance.Find(GameScenePopupIndex.EquipmentDetailPopup);
        return () => window.StepItem(1);
    }

    Action OpenList()
    {
        PopupManager.instance.Popup(GameScenePopupIndex.EquipmentPopup);
        var window = PopupManager.instance.Find(GameScenePopupIndex.EquipmentPopup);
        Frame();
        window.Find<TabPages>().Show(WeaponPage);
        Frame();
        var tiles = window.Everything().OfType<ItemTile>().Where(static tile => tile.IsLive).ToArray();
        int looks = 0;
        return () => tiles[looks++ % tiles.Length].Click();
    }

    void LookOn(int frame)
    {
        if (frame % FramesALook == 0) _look();
    }
}
