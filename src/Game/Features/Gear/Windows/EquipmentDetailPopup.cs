/*
 * Shows the workshop of the weapon or ring passed in myArgs. PopupStart hides the workshop shown
 * before, then finds or builds the one for the requested kind. Tabs and item steps go to whichever
 * workshop is current.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>A weapon or ring to look at.</summary>
public sealed record GearChoice(HandGear Gear, int Item);

/// <summary>The window of one weapon or ring. It keeps the last one of each kind.</summary>
public sealed class EquipmentDetailPopup() : PopupObjectParent(WindowKind.Full)
{
    readonly Dictionary<HandGear, HandGearWorkshop> _workshops = [];
    readonly Node _shown = new();
    readonly Tabs _tabs = new(Looks.Tabs, "Gear/Enchant", "Gear/Merge") { Width = 300, Height = 46 };
    HandGearWorkshop? _workshop;

    public override void PopupStart()
    {
        base.PopupStart();
        var choice = myArgs as GearChoice ?? new(HandGear.Weapons, 0);
        this.Find<Label>("title").Term = choice.Gear.Name;
        // Must come before the lookup, which overwrites _workshop; otherwise the old workshop
        // would stay visible.
        if (_workshop != null) _workshop.Active = false;
        if (!_workshops.TryGetValue(choice.Gear, out _workshop)) _workshops[choice.Gear] = _workshop = _shown.Add(new HandGearWorkshop(choice.Gear));
        _workshop.Active = true;
        _workshop.Show(choice.Item);
        // A newly built workshop has missed earlier tab changes, so it is told the page here.
        _workshop.Turn(_tabs.Chosen);
    }

    public override void StepItem(int way) => _workshop?.Step(way);

    protected override Node Build()
    {
        _tabs.Changed += page => _workshop?.Turn(page);
        return new WindowFrame("Party/Weapons", _shown, Leave, new Row { Gap = 20, Content = [_tabs, new GoodsPill(GoodsType.EnchantStone) { Width = 182 }] });
    }
}
