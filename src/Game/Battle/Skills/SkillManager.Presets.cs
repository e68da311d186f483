using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

// Three sets of equipped skills, one of them in use.
public sealed partial class SkillManager
{
    /// <summary>Asks first where the change would end a special fight.</summary>
    public void SetPreset(int presetIndex)
    {
        // the stage to which she returns finds all skills ready, as every new stage does
        bool isNewStage = !NormalStage.IsPlayed;
        NormalStage.ReturnFor(() => SetPresetDoint(presetIndex, isNewStage));
    }

    void SetPresetDoint(int presetIndex, bool isNewStage)
    {
        _player.skillPresetIndex.Value = presetIndex;
        InitSkillAll(isNewStage);
        GlobalEventModule.EmitEvent(DataChanged.OnSkillDataChanged);
    }
}
