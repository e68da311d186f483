using Tarnwick.Art.Icons;
using Tarnwick.Game.Features.Skills;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>The window of the heroines and of all that they wear and know.</summary>
public sealed class EquipmentPopup() : PopupObjectParent(WindowKind.Full)
{
    HeroinesPanel? _heroines;

    public override Node? GuideTarget => _heroines is { IsLive: true } ? _heroines.GuideTarget : null;

    public override bool LeavePage() => _heroines is { IsLive: true } && _heroines.LeavePage();

    protected override Node Build()
    {
        var pages = new TabPages(
        [
            new("Menu/Heroines", () => _heroines = new HeroinesPanel(), Badge: "Heroines/List"),
            ToCome("Party/Weapons"),
            ToCome("Party/Rings"),
            new("Party/Skills", static () => new SkillsPanel(), static () => QuestGate.ClosedBy("Heroines/Skills"), "Heroines/Skills"),
            ToCome("Party/Abilities"),
            ToCome("Party/Pets"),
            ToCome("Party/ClassGear"),
        ], inTitle: true);
        return new WindowFrame("Menu/Heroines", pages, Leave, new Row { Gap = 20, Content = [pages.Tabs.Sized(960, 46), new GoodsPill(GoodsType.HeroCoin) { Width = 172 }] });
    }

    /// <summary>A page that is still to be built says so.</summary>
    static TabPage ToCome(string name) => new(name, static () => new Node(), static () => TD.FUNCTION_DEVELOPING);
}
