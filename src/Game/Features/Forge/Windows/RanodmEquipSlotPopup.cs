using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>The forge beside the fight: what is worn and what has come off the anvil, and the anvil itself.</summary>
public sealed class RanodmEquipSlotPopup() : PopupObjectParent(WindowKind.Side)
{
    readonly RandomEquipManager _forge = RandomEquipManager.instance;
    GearPage? _gear;
    TabPages? _pages;
    WishSheet? _wishes;
    ForgeState _seen;

    /// <summary>What waits on the anvil is before the player's eyes.</summary>
    public bool ShowsWaiting => _forge.State == ForgeState.Waiting && _gear is { IsLive: true };

    /// <summary>Opened without a page it shows what waits, or else the page it was left on.</summary>
    public override void PopupStart()
    {
        base.PopupStart();
        if (myArgs is ForgePage page) _pages?.Show((int)page);
        else if (_forge.State == ForgeState.Waiting) _pages?.Show((int)ForgePage.Gear);
    }

    public override bool LeavePage()
    {
        if (_wishes is not { Active: true }) return _gear is { IsLive: true } && _gear.LeaveItem();
        _wishes.Close();
        return true;
    }

    /// <summary>While something waits, Enter is meant for it and opens no chat over it.</summary>
    public override bool TakeKey(KeyPress key)
    {
        if (key.Key != Key.Enter || !ShowsWaiting) return false;
        if (_wishes is not { Active: true }) _gear!.Confirm();
        return true;
    }

    public override void StepItem(int way)
    {
        if (_gear is { IsLive: true }) _gear.Step(way);
    }

    protected override Node Build()
    {
        _wishes = new WishSheet { Fills = true, Active = false };
        _pages = new TabPages(
        [
            new("Forge/Gear", () => _gear = new GearPage(_wishes.Open)),
            new("Forge/Anvil", () => new AnvilPage(_wishes.Open), Badge: "Forge/Anvil"),
            new("Forge/Extras", static () => new ExtrasPage(), static () => QuestGate.ClosedBy("Forge/Extras"), Badge: "Forge/Extras"),
        ], inTitle: true);
        this.Follows([_forge.Changes], TurnToWhatWaits);
        return new Node
        {
            Content =
            [
                new WindowFrame("Menu/Forge", _pages, Leave, _pages.Tabs.Sized(350, 46)) { Fills = true },
                _wishes,
            ],
        };
    }

    protected override void OnHidden() => _wishes?.Close();

    void TurnToWhatWaits()
    {
        if (_forge.State == ForgeState.Waiting && _seen != ForgeState.Waiting)
        {
            _wishes!.Close();
            _pages!.Show((int)ForgePage.Gear);
        }
        _seen = _forge.State;
    }
}
