using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Events;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>What runs today, in one row that grows to the left.</summary>
public sealed class EventRow : Row
{
    static readonly Mark[] Marks =
    [
        new(Icon.PurchaseDays, "Hud/PurchaseDays", "Shop/Packages/PurchaseDays", static _ => PurchaseDays.IsUnderWay, GameScenePopupIndex.ShopPopup),
        new(Icon.Collaboration, "Hud/Collaboration", null, WithCollaboration, GameScenePopupIndex.SpecialEvent),
        new(Icon.SevenDays, "Hud/SevenDays", "SevenDays", Place("SevenDays"), GameScenePopupIndex.EventPopup),
        new(Icon.SoulBox, "Hud/SoulBox", "SoulBox", static _ => QuestGate.IsOpen("SoulBox"), GameScenePopupIndex.SoulBoxInfoPopup) { Make = static () => new SoulBoxMark() },
        new(Icon.Wheel, "Hud/Roulette", "Roulette", Place("Roulette"), GameScenePopupIndex.RoulettePopup) { Make = static () => new RouletteMark() },
        new(Icon.Calendar, "Hud/Days28", "Days28", Place("Days28"), GameScenePopupIndex.DailyAttendancePopup),
        new(Icon.Trophy, "Hud/Ranking", "Menu/Ranking", Place("Menu/Ranking"), GameScenePopupIndex.Ranking_Popup) { Make = static () => new RankingMark() },
        new(Icon.Mail, "Hud/Mail", "Mail", Place("Mail"), GameScenePopupIndex.MailPopup),
    ];

    /// <summary>Offers stand before the ranking and the mail, which are always there.</summary>
    const int AfterOffers = 2, PurchaseDaysMark = 0, TabOfPurchaseDays = 2;

    readonly RoundMark[] _marks;

    readonly record struct Mark(Icon Icon, string Term, string? Badge, Func<GameManager, bool> Runs, GameScenePopupIndex Window)
    {
        /// <summary>For those that tell more than their name.</summary>
        public Func<RoundMark>? Make { get; init; }
    }

    readonly OfferMark _offers = new();

    public EventRow(Action<GameScenePopupIndex> open)
    {
        Width = 920;
        Height = 88;
        Along = Align.End;
        _marks = [.. Marks.Select(mark => mark.Make?.Invoke() ?? new RoundMark(mark.Icon, mark.Term, mark.Badge, () => Open(mark.Window, open)))];
        foreach (var mark in (ReadOnlySpan<RoundMark>)[.. _marks[..^AfterOffers], _offers, .. _marks[^AfterOffers..]]) Add(mark);
    }

    protected override void OnWake()
    {
        var hub = GameManager.instance;
        this.Follows([.. PurchaseDays.Changes, .. hub.unlockMenuGoArr, Today.Ins.specialEventButton, DB_PlayerGameData.Ins.questGuideNumber], () =>
        {
            for (int i = 0; i < _marks.Length; i++) _marks[i].Active = Marks[i].Runs(hub);
            _marks[PurchaseDaysMark].Below = $"{PurchaseDays.Counted}/{PurchaseDays.Rewards.Count}";
        });
        this.Follows([LimitedOffers.Ins], () => _offers.Active = LimitedOffers.Ins.Running.Any());
    }

    static void Open(GameScenePopupIndex window, Action<GameScenePopupIndex> open)
    {
        if (window == GameScenePopupIndex.ShopPopup) PopupManager.instance.Popup(window, TabOfPurchaseDays);
        else if (window == GameScenePopupIndex.EventPopup) PopupManager.instance.Popup(window, EventTab.SevenDays);
        else open(window);
    }

    static Func<GameManager, bool> Place(string name) => hub => hub.MenuPlace(name).Shown;

    /// <summary>Summons bring what its shop takes.</summary>
    static bool WithCollaboration(GameManager hub) => Today.Ins.specialEventButton.Shown && hub.MenuPlace("Summon").Shown;
}
