/*
 * Joins the stage, the merge gate, the picture strip and the sheet into one page about a single
 * item. The strip calls Show, which passes the item to stage and sheet; Refresh then decides from
 * item, page and gear whether the thing stands alone, beside the gate, or gives way to it. Merges
 * start here from the gate's or the sheet's button, and their results end in Celebrate or in a
 * word about what is kept. Films of the sheet's deeds play on the stage through Done.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Gear;

/// <summary>One weapon or ring with all that can be done with it. With five copies the gate to the next one stands beside it.</summary>
sealed class HandGearWorkshop : Row
{
    const int EnchantPage = 0;
    const float SheetWidth = 372, ThingSize = 720;

    readonly HandGear _gear;
    readonly HandGearStage _stage;
    readonly HandGearSheet _sheet;
    readonly PictureStrip _strip;
    readonly MergePlace _merge;
    readonly DeedButton _mergeBelow;
    readonly Refresher _refresher;
    int _item, _page;

    public HandGearWorkshop(HandGear gear)
    {
        _gear = gear;
        Fills = true;
        Gap = 16;
        Items = Align.Stretch;
        _stage = new HandGearStage(gear, ThingSize, new(.5f, .42f)) { Fills = true, Feet = new(166, 118) };
        _merge = new MergePlace(gear, Merge);
        _strip = new PictureStrip(gear.Count, LookOf, Show);
        // Built before the sheet, which takes it as its last row.
        _mergeBelow = new DeedButton("New/Designated_Synthesis", Style.Violet, AskToMergeBelow) { Name = "merge all" };
        _sheet = new HandGearSheet(gear, GearDesk.OfWindow, _mergeBelow) { Width = SheetWidth };
        _sheet.Done += _stage.Rejoice;
        Add(new Node { Grow = 1, Content = [_stage, _merge, _strip] });
        Add(_sheet);
        _refresher = this.Follows(gear.Changes, Refresh);
    }

    public void Show(int item)
    {
        _item = item;
        _stage.Show(item);
        _sheet.Show(item);
        // Another item is no change of the gear, so the refresher has to be asked by hand.
        _refresher.Ask();
    }

    public void Step(int way) => _strip.Step(way);

    /// <summary>Turns to the page for levels, or to the one where copies are only joined.</summary>
    public void Turn(int page)
    {
        _page = page;
        _refresher.Ask();
    }

    void Refresh()
    {
        // For a common item that can merge, the enchant page gives isBeside and the other page
        // gives joins. An EX item gives neither on both pages, so it stands alone.
        bool isCommon = !HandGear.IsEx(_item), joins = _page != EnchantPage && isCommon, isBeside = !joins && isCommon && _gear.CanMerge(_item);
        _strip.Show(_item);
        _stage.ShowOwned();
        _merge.Active = joins || isBeside;
        _merge.Show(_item, joins);
        _mergeBelow.Active = isCommon && !joins;
        // Stays pressable when something below the item is kept for a quest, so that the press can
        // explain why nothing merges. With KeptForQuest null the comparison is false.
        _mergeBelow.Interactable = _gear.CanMergeBelow(_item) || _gear.KeptForQuest < _item;
        _sheet.EnchantColor = isBeside ? Style.Mint : Style.Honey;
        Place(joins, isBeside);
    }

    /// <summary>The thing alone, the thing beside the gate, or the gate alone.</summary>
    void Place(bool joins, bool isBeside)
    {
        _stage.ShowsThing = !joins;
        _stage.Heart = new(isBeside ? .32f : .5f, joins ? .365f : .42f);
        // Follows the heart sideways, so the strip stays centred under the thing when that moves
        // over for the gate.
        _strip.Pin = new(_stage.Heart.X, 1, 0, -14);
        _merge.Pin = new(joins ? .5f : .95f, 0, 0, 46);
    }

    StripPicture LookOf(int item) => new(_gear.PictureOf(item), RankMarks.Color(GearKind.RankOf(item)), !_gear.IsOwned(item));

    void Merge()
    {
        // The last common item has no fixed successor: it becomes an EX item, and the player is
        // asked first.
        if (_item != HandGear.LastCommon)
        {
            var merged = _gear.Merge(_item);
            // No copies made means that nothing was merged, so the player hears what is kept
            // instead of a celebration.
            if (merged.Copies == 0) _gear.TellWhatIsKept();
            else Celebrate(merged);
            return;
        }
        UI_PopUp.MakePopUp_OK_CANCEL(Scene.Terms["New/Synthesis"], Scene.Terms["New/Party_Equip_ExMsg"], () =>
        {
            // A null result opens no popup.
            if (_gear.MergeToEx() is { } made) PopupManager.instance.Popup(GameScenePopupIndex.ExFeastPopup, new GearChoice(_gear, made));
        });
    }

    void AskToMergeBelow()
    {
        // The button can be pressed for the explanation alone, so whether a merge is possible is
        // asked again here.
        if (_gear.CanMergeBelow(_item))
            UI_PopUp.MakePopUp_OK_CANCEL(Scene.Terms["New/Designated_Synthesis"], Scene.Terms["New/Party_Equip_Merge"], () => Celebrate(_gear.MergeUpTo(_item)));
        else _gear.TellWhatIsKept();
    }

    void Celebrate(Merged merged)
    {
        // Shared by single and mass merges; MergeReward adds the ticket popup if the merge brought
        // any.
        SoundManager.instance.Play("Sounds/SFX/Buff 8");
        WordBurst.Play(_stage, "Gear/Merge", "Gear/Merged", 1.3f);
        MergeReward.Show(merged);
    }
}
