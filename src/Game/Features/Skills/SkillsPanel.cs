using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Skills;

/// <summary>The skills as a page of the heroines' window: the list, and beside it the one that is looked at.</summary>
public sealed class SkillsPanel : Row
{
    const float SheetWidth = 846, SheetHeight = 560;

    readonly SkillList _list;
    readonly SkillSheet _sheet;

    public SkillsPanel()
    {
        Fills = true;
        Gap = 18;
        Items = Align.Stretch;
        _list = new SkillList(skill => _sheet!.Show(skill)) { Grow = 1 };
        _sheet = new SkillSheet(_list.Equip) { Fills = true, Pad = new(24, 20) };
        Add(new Column { Grow = 1, Gap = Style.Tight, Content = [new Row { Along = Align.End, Content = [_list.Presets] }, _list] });
        Add(new Column { Width = SheetWidth, Content = [new Panel(Style.Well) { Height = SheetHeight, Content = [_sheet] }] });
    }

    protected override void OnStart() => _sheet.Show(0);
}
