using Tarnwick.Game.Battle.Stage;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle.Skills;

// Three sets of equipped skills, one of them in use.
public sealed partial class SkillManager
{
    /// <summary>Asks first where the change would end a special fight.</summary>
    public void SetPreset(int presetIndex) => NormalStage.ReturnFor(() => SetPresetDoint(presetIndex));

    void SetPresetDoint(int presetIndex)
    {
        _player.skillPresetIndex.Value = presetIndex;
        InitSkillAll(false);
        GlobalEventModule.EmitEvent(DataChanged.OnSkillDataChanged);
    }
}
