using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Skills;

/// <summary>The skills as a page of the heroines' window: the list, and beside it the one that is looked at.</summary>
public sealed class SkillsPanel : Node
{
    const float SheetHeight = 560;

    readonly ListPage<int> _page;

    public SkillsPanel()
    {
        Fills = true;
        var list = new SkillList(skill => _page!.Choose(skill)) { Grow = 1 };
        var sheet = new SkillSheet(list.Equip) { Fills = true, Pad = new(24, 20) };
        _page = Add(new ListPage<int>(
            new Column { Gap = Style.Tight, Content = [new Row { Along = Align.End, Content = [list.Presets] }, list] },
            new Column { Fills = true, Content = [new Panel(Style.Well) { Height = SheetHeight, Content = [sheet] }] },
            sheet.Show));
    }

    protected override void OnStart() => _page.Choose(0);
}
