using Tarnwick.Game.Features.Collaboration;
using Tarnwick.Game.Features.MiniGames;
using Tarnwick.Game.Features.Platform;
using Tarnwick.Game.Features.SevenDays;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Events;

/// <summary>What runs beside the journey. Opened with the number of a tab it begins there, else where something waits.</summary>
public sealed class EventPopup() : PopupObjectParent(WindowKind.Full)
{
    const float TabsWidth = 1550;

    TabPages _pages = null!;

    public override string TakesBy => _pages.Chosen == EventTab.SevenDays ? "claim" : "claim all";

    public override void PopupStart()
    {
        base.PopupStart();
        Review();
        if (myArgs is int page) _pages.Show(page);
        else _pages.ShowWaiting();
    }

    protected override Node Build()
    {
        _pages = new TabPages(
        [
            new("Events/Gifts", static () => new GiftsPage(), Badge: "Events/Gifts"),
            new("Hud/SevenDays", static () => new SevenDaysPage(), static () => QuestGate.ClosedBy("Events/SevenDays"), "Events/SevenDays", static () => SevenDayBook.Ins.AreAllClaimed),
            new("Events/Kills", static () => new KillsPage(), static () => QuestGate.ClosedBy("Events/Kills"), "Events/Kills"),
            new("New/Item_LuckyBox", static () => new LuckyBoxPage(), static () => QuestGate.ClosedBy("Events/LuckyBoxes")),
            new("Events/Exchange", static () => new RotationPage()),
            new("Events/Collaboration", static () => new CollaborationDaysPage(), Badge: "Events/Collaboration", IsHidden: static () => !CollaborationDays.IsUnderWay),
            new("Events/Invite", static () => new InvitePage(), IsHidden: static () => ZtGameSetting.Ins.i_share_evt_tab != 1),
            new("Events/MiniGames", static () => new MiniGamePage(), Badge: "Events/MiniGame", IsHidden: static () => ZtGameSetting.Ins.i_mini_tap_lock != 1),
        ], inTitle: true);
        this.Follows(DayGifts.Changes, Review);
        return new WindowFrame("Menu/Events", _pages, Leave, _pages.Tabs.Sized(TabsWidth, 46));
    }

    void Review()
    {
        _pages.Review();
        _pages.Tabs[EventTab.Gifts].Find<Label>().Term = DayGifts.IsNewcomer ? "Events/Gifts" : "Events/PlayTime";
    }
}
