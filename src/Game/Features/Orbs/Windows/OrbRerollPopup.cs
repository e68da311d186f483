/*
 * Runs the making of an orb, whose state lives in OrbMaking, so it outlasts the window. While no
 * slot is chosen, the stage shows the chooser and the side shows the chances; after that come the
 * tries and the stakes. Clicks go through AskSlot, Try, AskPlace or AskDismantle to OrbMaking,
 * whose changes bring about Refresh. A try also updates the stage directly, so that its reaction
 * can play at once.
 */
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>An orb is made: first its slot is chosen, then the tries are spent. It can be left and taken up again.</summary>
public sealed class OrbRerollPopup() : PopupObjectParent(WindowKind.LargeDialog)
{
    const float SideWidth = 396;

    readonly OrbMaking _making = OrbMaking.Ins;
    readonly OrbStage _stage = new() { Fills = true };
    readonly OrbStakes _stakes = new() { Fills = true };
    readonly OrbChances _chances = new() { Fills = true };
    OrbSlotCard[] _slots = [], _choice = [];
    OrbTries _tries = null!;
    Node _chooser = null!;
    DeedButton _place = null!, _dismantle = null!;
    Refresher _refresher = null!;
    bool _showsChances;

    public override void PopupDestoryed()
    {
        base.PopupDestoryed();
        _showsChances = false;
        _making.Leave();
    }

    /// <summary>
    /// Gives true after turning back from the chances to the stakes. Without a slot it gives false:
    /// the chances show in any case then, so there is no page to go back to.
    /// </summary>
    public override bool LeavePage()
    {
        if (!_showsChances || _making.Slot is null) return false;
        TurnChances();
        return true;
    }

    protected override Node Build()
    {
        // These cards only show the slots beside the stage; the large ones below take the clicks
        // that choose.
        _slots = [.. OrbSlot.All.Select(static slot => new OrbSlotCard(slot) { TakesClicks = false })];
        _choice = [.. OrbSlot.All.Select(slot => new OrbSlotCard(slot, () => AskSlot(slot), isLarge: true))];
        _tries = new OrbTries(Try);
        var choice = new Row { Height = 126, Gap = Style.Gap, Items = Align.Stretch, Content = _choice };
        _chooser = new Column { Gap = 8, Content = [Words.Term("Orbs/Choose", Style.BodyLight, Align.Center), choice] };
        _place = new DeedButton("Orbs/Place", Style.Mint, AskPlace, style: Style.HeadingLight) { Name = "main", Height = 68 };
        _dismantle = new DeedButton("Orbs/Dismantle", Style.Sky, AskDismantle)
        {
            Name = "dismantle",
            Writes = static goods => $"+{goods.Count}",
            Goods = new(GoodsType.OrbDust, 1),
        };
        var side = new Column
        {
            Width = SideWidth,
            Gap = Style.Gap,
            Content =
            [
                new Row { Gap = 8, Height = 104, Items = Align.Stretch, Content = _slots },
                new Panel(Style.Card) { Grow = 1, Content = [_stakes, _chances] },
                _place,
                _dismantle,
            ],
        };
        var stage = new Node { Grow = 1, Content = [_stage, new Column { Fills = true, Along = Align.End, Pad = new(18), Content = [_tries, _chooser] }] };
        _refresher = this.Follows([.. _making.Changes, DataChanged.OnLanguageChanged], Refresh);
        return new WindowFrame("Orbs/Making", new Row { Gap = Style.Margin, Items = Align.Stretch, Content = [stage, side] }, Leave,
            new Row { Gap = 8, Content = [new GoodsPill(GoodsType.OrbStone) { Width = 150 }, new GoodsPill(GoodsType.OrbDust) { Width = 150 }] }, TurnChances);
    }

    void Refresh()
    {
        var slot = _making.Slot;
        // The stakes compare the new orb with a slot, so without one the chances are forced. This
        // also means that the stakes branch below is reached only with a slot set.
        bool showsChances = slot is null || _showsChances;
        _stage.Show(_making);
        _tries.Active = slot != null;
        _chooser.Active = slot is null;
        if (_tries.Active) _tries.Refresh();
        foreach (var card in _choice) card.Show();
        foreach (var each in OrbSlot.All) _slots[each.Number].Show(each == slot);
        _chances.Active = showsChances;
        _stakes.Active = !showsChances;
        if (showsChances) _chances.Refresh();
        else _stakes.Show(slot!, _making.Quality);
        ShowDeeds(slot);
    }

    void ShowDeeds(OrbSlot? slot)
    {
        _place.Interactable = _making.CanBePlaced;
        // The words and the number depend on the same cases. With a slot of quality 7 numbered 2,
        // a placeable orb names place 3; one that can't be placed yet names the 70% that the slot
        // already has.
        _place.Deed.Term = slot is null ? "Orbs/NeedsSlot" : _making.CanBePlaced ? "Orbs/Place" : "Orbs/NeedsMore";
        _place.Deed.Values = slot is null ? [] : [_making.CanBePlaced ? slot.Number + 1 : slot.Quality.Value * 10];
        _dismantle.Interactable = _making.IsUnderWay;
    }

    void TurnChances()
    {
        _showsChances = !_showsChances;
        // _showsChances is not among the followed changes, so the refresh has to be asked for.
        _refresher.Ask();
    }

    void Try(OrbSide side)
    {
        // A try that isn't allowed ends here, without sound or motion.
        if (!_making.CanTry(side)) return;
        bool succeeds = _making.Try(side);
        // The stage takes on the state after the try first, and React then plays over it; a failed
        // try goes the same way.
        _stage.Show(_making);
        _stage.React(_making, side, succeeds);
        SoundManager.instance.Play(succeeds ? "Sounds/SFX/Gacha2" : "Sounds/SFX/Gun_hit");
    }

    void AskSlot(OrbSlot slot)
    {
        // The order matters: a closed slot is refused before its quality is looked at. Its toast
        // gives Number unchanged, which is the shown number of the slot before it, the one that
        // opens it: for Number 3 it names place 3.
        if (!slot.IsOpen) UI_Controller.Ins.ShowToastForScene("Orbs/OpensWithToast", slot.Number);
        else if (slot.IsPerfect) UI_Controller.Ins.ShowToastForScene("Orbs/Perfect", slot.Number + 1);
        else if (_making.IsUnderWay)
            UI_PopUp.MakePopUp_OK_CANCEL(Scene.Terms["Orbs/Making"], Scene.Terms.Format("Orbs/ChooseAsk", slot.Number + 1), () => _making.Choose(slot));
    }

    void AskPlace()
    {
        // Unused tries would be lost, so only then is there a question; with none left the orb is
        // placed at once.
        if (_making.TriesLeft > 0) AskBeforeLoss("Orbs/PlaceAsk", _making.TriesLeft, Place);
        else Place();
    }

    void Place()
    {
        // The window closes only if the placing succeeded.
        if (_making.Place()) Leave();
    }

    void AskDismantle() => AskBeforeLoss("Orbs/DismantleAsk", 1, () =>
    {
        // Null means that nothing was dismantled, and the window stays open. Otherwise it leaves
        // first, and the popup with the goods opens after it.
        if (_making.Dismantle() is not { } left) return;
        Leave();
        ItemEarnPopup.ShowPopup([left]);
    });

    void AskBeforeLoss(string question, int number, Action yes) => UI_PopUp.AskBeforeLoss(Scene.Terms["Orbs/Making"], Scene.Terms.Format(question, number), yes);
}
