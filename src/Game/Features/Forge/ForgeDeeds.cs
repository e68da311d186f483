namespace Tarnwick.Game.Features.Forge;

/// <summary>A tab of the forge's window; the window can be opened on one.</summary>
public enum ForgePage { Gear, Anvil, Extras }

/// <summary>What the forge's buttons do, wherever they stand.</summary>
public static class ForgeDeeds
{
    /// <summary>Starts a run or ends it. Without a wish it would be over after one strike, so the wishes come first.</summary>
    public static void TurnAutomatic()
    {
        var forge = RandomEquipManager.instance;
        if (forge.State == ForgeState.Running) forge.StopAutomatic();
        else if (forge.State == ForgeState.Idle && !forge.Wishes.AreAny) PopupManager.instance.Popup(GameScenePopupIndex.RanodmEquipSlotPopup, ForgePage.Anvil);
        else forge.StartCreateEquip();
    }

    public static void OpenMaterial()
    {
        if (MaterialRecovery.IsClockWrong) UI_PopUp.MakePopUp_ERROR(TD.Text("New/Warning"), TD.Text("New/Time_Warning"));
        else PopupManager.instance.Popup(GameScenePopupIndex.RandomEquipMaterialPopup);
    }
}
