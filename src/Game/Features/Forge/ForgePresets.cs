using Tarnwick.Game.Battle;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Forge;

/// <summary>Three sets of ten worn items, one of them in use.</summary>
public static class ForgePresets
{
    /// <summary>The hammer's level that opens each.</summary>
    static readonly int[] OpenFrom = [0, 20, 50];

    public static int Count => OpenFrom.Length;

    public static int Current => Player.nowForgePresetNum.Value;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static bool IsOpen(int preset) => Hammer.Level >= OpenFrom[preset];

    /// <summary>Why it is closed, in the player's words; nothing once it is open.</summary>
    public static string? ClosedBy(int preset) => IsOpen(preset) ? null : TextTable.Fill(TD.Text("New/Forge_Preset_Popup"), OpenFrom[preset]);

    /// <summary>The stage begins anew with it. Asks first where that ends a challenge; a closed one tells when it opens.</summary>
    public static void ChangePreset(int preset)
    {
        if (!IsOpen(preset)) UI_Controller.Ins.ShowToastForScene("New/Forge_Preset_Popup", OpenFrom[preset]);
        else if (preset != Current) NormalStage.RestartFor(() => Wear(preset));
    }

    static void Wear(int preset)
    {
        GrowthShop.Ins.Grow(() => Player.nowForgePresetNum.Value = preset);
        GlobalEventModule.EmitEvent(DataChanged.OnRandomEquipChanged);
        PetGrade.TellMissions();
        RandomEquipManager.instance.Tell(ForgeMoment.Equipped);
    }
}
