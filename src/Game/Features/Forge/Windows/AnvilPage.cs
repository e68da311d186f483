using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Forge;

/// <summary>Both tools, what they can make, and what they make by themselves.</summary>
sealed class AnvilPage : Column
{
    readonly Workshop _workshop = new() { Height = 262 };
    readonly ChanceTable _chances = new();
    readonly AutomaticCard _automatic;

    public AnvilPage(Action<Action> openWishes)
    {
        Fills = true;
        Gap = 10;
        Refresher? refresher = null;
        _automatic = new AutomaticCard(() => openWishes(() => refresher!.Ask()), () => refresher!.Ask()) { Grow = 1 };
        Content = [_workshop, _chances, _automatic];
        refresher = this.Follows([RandomEquipManager.instance.Changes, DataChanged.OnLanguageChanged], Refresh);
    }

    void Refresh()
    {
        _workshop.Show();
        _chances.Show(Anvil.Level);
        _automatic.Show();
    }
}
