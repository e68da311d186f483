using Tarnwick.Game.App;
using Tarnwick.Game.Battle.Stage;
using Tarnwick.Game.Battle.Units;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle.Skills;

// Three sets of equipped skills, one of them in use.
public sealed partial class SkillManager
{
    static DungeonType Mode => EnemySpawnManager.instance?.dungeonType ?? DungeonType.NORMAL;

    /// <summary>Asks first where the change would end a special fight.</summary>
    public void SetPreset(int presetIndex)
    {
        if (Mode == DungeonType.NORMAL)
        {
            SetPresetDoint(presetIndex);
            return;
        }
        string question = Mode == DungeonType.NORMAL_BOSS ? "New/Party_Preset_Msg_Boss" : "New/Party_Preset_Msg_Con";
        UI_PopUp.MakePopUp_OK_CANCEL(TD.Text("New/Popup_Guidance"), TD.Text(question), () => SetPresetDoint(presetIndex));
    }

    void SetPresetDoint(int presetIndex)
    {
        _player.skillPresetIndex.Value = presetIndex;
        InitSkillAll(false);
        GlobalEventModule.EmitEvent(DataChanged.OnSkillDataChanged);
        NormalStage.Return();
    }
}
