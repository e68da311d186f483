using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Skills;

/// <summary>One skill in a window of its own.</summary>
public sealed class SkillDetailPopup() : PopupObjectParent(WindowKind.Dialog)
{
    SkillSheet _sheet = null!;

    public override void PopupStart()
    {
        base.PopupStart();
        _sheet.Show(myArgs as int? ?? _sheet.Skill);
    }

    protected override Node Build()
    {
        _sheet = new SkillSheet(Equip);
        return new WindowFrame("Skills/Title", _sheet, Leave);
    }

    void Equip(int skill)
    {
        Leave();
        var list = PopupManager.instance.Find<SkillPopup>(GameScenePopupIndex.SkillPopup);
        if (!PopupManager.instance.IsOpen(GameScenePopupIndex.SkillPopup)) PopupManager.instance.Popup(GameScenePopupIndex.SkillPopup);
        list.List.Equip(skill);
    }
}
