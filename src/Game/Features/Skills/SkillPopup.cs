using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Skills;

/// <summary>The window of the 24 skills that any heroine can use, with the places for them and three presets.</summary>
public sealed class SkillPopup() : PopupObjectParent(WindowKind.Side)
{
    public SkillList List { get; private set; } = null!;

    public override void PopupStart()
    {
        base.PopupStart();
        List.Refresh();
    }

    protected override Node Build()
    {
        List = new SkillList(static skill => PopupManager.instance.Popup(GameScenePopupIndex.SkillDetailPopup, skill));
        return new WindowFrame("Skills/Title", List, Leave, List.Presets);
    }
}
