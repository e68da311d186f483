/*
 * Shows the state of the orbs and passes the player's deeds on to WorldGrowth, OrbStones and
 * OrbMaking. Build creates the nodes once and has a Refresher follow the data; Refresh then writes
 * all that varies. The deeds change the data and leave the redrawing to those followed sources.
 * Only the chosen slot is the window's own state, so Choose asks for the refresh itself.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>The orbs in their slots, the level that they share, what the day brings, and the ways to new ones.</summary>
public sealed class OrbPopup() : PopupObjectParent(WindowKind.Side)
{
    readonly OrbMaking _making = OrbMaking.Ins;
    readonly SlotFacts _facts = new();
    readonly LevelMarks _marks = new();
    readonly SweepButton _sweep = new(Growth) { Grow = 1, Height = Buttons.Height };
    readonly Label _today = new Label(Style.NoteLight) { Name = "today", Term = "Orbs/Today" }.Pinned(0, 1, 16, -8);
    /// <summary>
    /// These stay null until Build has run, so Refresh and Choose can't be called before it.
    /// </summary>
    OrbSky _sky = null!;
    UpgradeRow _level = null!;
    DeedButton _stones = null!, _continue = null!;
    PriceButton _begin = null!;
    Refresher _refresher = null!;
    /// <summary>
    /// The first slot is open at any quality, so the window starts with one that can be described.
    /// </summary>
    OrbSlot _chosen = OrbSlot.All[0];

    static WorldGrowth Growth => WorldGrowth.Orbs;

    protected override Node Build()
    {
        _sky = new OrbSky(Choose) { Grow = 1, Content = [_today] };
        _level = new UpgradeRow(new PatchedIcon(Icon.Orbs, Style.Violet, UpgradeRow.PictureSize), "Orbs/Attack", new PriceButton(LevelUp, Style.Mint) { Name = "level up" });
        _stones = new DeedButton("Kit/Claim", Style.Mint, Claim) { Name = "stones", LeadsOn = true, Grow = 1 };
        // This button and _continue fill the same node and share the name "main"; Refresh keeps
        // just one of them active.
        _begin = new PriceButton(Make, Style.Honey, "Orbs/New", ButtonForm.Tall, repeats: false) { Name = "main", Fills = true };
        _continue = new DeedButton("Orbs/Continue", Style.Honey, Make, ButtonForm.Tall) { Name = "main", Fills = true };
        _stones.Add(new BoundBadge("Menu/GrowthBoards/Orbs/Stones") { Pin = new(1, 0, 8, -10) });
        var shop = new DeedButton("Orbs/Shop", Style.Sky, static () => PopupManager.instance.Popup(GameScenePopupIndex.OrbShopPopup), ButtonForm.Tall, Icon.Shop)
        {
            Name = "shop",
            Width = 210,
        };
        shop.Add(new BoundBadge("Menu/GrowthBoards/Orbs/Shop") { Pin = new(1, 0, 8, -10) });
        _refresher = this.Follows([.. Growth.Changes, .. _making.Changes, DB_PlayerGameData.Ins.orbStoneLimit, PlayerStat.OnStatChanged, DataChanged.OnLanguageChanged], Refresh);
        return new WindowFrame("Orbs/Title", new Column
        {
            Gap = 10,
            Content =
            [
                _sky, _facts, _level, _marks,
                new Row { Gap = Style.Gap, Content = [_stones, _sweep] },
                new Row { Gap = Style.Gap, Content = [new Node { Grow = 1, Height = 76, Content = [_begin, _continue] }, shop] },
            ],
        }, Leave, new Row { Gap = 8, Content = [new GoodsPill(GoodsType.OrbSoul) { Width = 160 }, new GoodsPill(GoodsType.OrbStone) { Width = 130 }] });
    }

    void Refresh()
    {
        int level = Growth.Level;
        _sky.Show(_chosen);
        _facts.Show(_chosen);
        _marks.Show(level);
        string words = Words.Level(level, WorldGrowth.HighestLevel);
        // At the highest level there is no next step, so no price is given and the gain shows one
        // value; below it, the gain shows this level and the next.
        if (level >= WorldGrowth.HighestLevel) _level.Show(words, null, new Gain(Attack(level)));
        else _level.Show(words, (Growth.Material, Growth.Price), new Gain(Attack(level), Attack(level + 1)));
        _today.Values = [Words.Whole(Growth.Today), Words.Whole(Growth.DailyLimit)];
        _sweep.Show();
        // A claim stores the day's count in orbStoneLimit, which ends the waiting. That value is
        // followed above, so the button turns to tomorrow's words without a call from Claim.
        _stones.Interactable = OrbStones.AreWaiting;
        _stones.Deed.Term = OrbStones.AreWaiting ? "Kit/Claim" : "Orbs/StonesTomorrow";
        _stones.Goods = new(GoodsType.OrbStone, OrbStones.OfDay);
        // Three cases: while an orb is being made, the button continues it; when all is done, it
        // stays visible but can't be clicked and says so; otherwise it hides and _begin takes its
        // place.
        _continue.Active = _making.IsUnderWay || OrbMaking.IsDone;
        _continue.Interactable = _making.IsUnderWay;
        _continue.Deed.Term = _making.IsUnderWay ? "Orbs/Continue" : "Orbs/AllPerfect";
        _begin.Active = !_continue.Active;
        _begin.Show(GoodsType.OrbStone, 1);
    }

    void Choose(OrbSlot slot)
    {
        _chosen = slot;
        _refresher.Ask();
    }

    static void LevelUp()
    {
        if (Growth.LevelUp()) SoundManager.instance.Play("Sounds/SFX/Gacha1", useRewind: true);
    }

    static void Claim()
    {
        // Claim returns null if the stones were already taken, and then no popup opens.
        if (OrbStones.Claim() is { } claimed) ItemEarnPopup.ShowPopup([claimed]);
    }

    void Make()
    {
        // Begin is called only when no orb is under way, so continuing doesn't start a second one.
        // If Begin returns false, the window stays shut.
        if (_making.IsUnderWay || _making.Begin()) PopupManager.instance.Popup(GameScenePopupIndex.OrbRerollPopup);
    }

    static string Attack(int level) => $"+{Words.Whole(OrbStat.PercentOfLevel(level))}%";
}
