using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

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
    readonly MergeGate _gate;
    readonly Node _aside;
    readonly Label _about = new(Style.HeadingLight, Align.Center);
    readonly DeedButton _merge, _mergeBelow, _join, _joinAll;
    readonly Row _joining;
    readonly Refresher _refresher;
    int _item, _page;

    public HandGearWorkshop(HandGear gear)
    {
        _gear = gear;
        Fills = true;
        Gap = 16;
        Items = Align.Stretch;
        _stage = new HandGearStage(gear, ThingSize, new(.5f, .42f)) { Fills = true, Feet = new(166, 118) };
        _gate = new MergeGate(gear) { Pin = new(.5f, 0) };
        _strip = new PictureStrip(gear.Count, LookOf, Show);
        _merge = new DeedButton("Gear/Merge", Style.Honey, Merge, ButtonForm.Large) { Name = "merge" };
        _join = new DeedButton("Gear/Merge", Style.Honey, null) { Name = "join", Grow = 1 };
        _join.SetActions(null, null, () => Join(1));
        _joinAll = new DeedButton("New/Designated_Synthesis", Style.Violet, () => Join(int.MaxValue)) { Name = "join all", Grow = 1 };
        _joining = new Row { Gap = Style.Gap, Content = [_join, _joinAll] };
        _mergeBelow = new DeedButton("New/Designated_Synthesis", Style.Violet, AskToMergeBelow) { Name = "merge all" };
        _sheet = new HandGearSheet(gear, GearDesk.OfWindow, _mergeBelow) { Width = SheetWidth };
        _sheet.Done += _stage.Rejoice;
        _aside = new Column { Width = MergeGate.Side, Gap = 10, Content = [_gate, _about, new Node { Height = 96, Content = [new Column { Width = 420, Pin = new(.5f, 0), Content = [_merge, _joining] }] }] };
        Add(new Node { Grow = 1, Content = [_stage, _aside, _strip] });
        Add(_sheet);
        _refresher = this.Follows(gear.Changes, Refresh);
    }

    public void Show(int item)
    {
        _item = item;
        _stage.Show(item);
        _sheet.Show(item);
        _strip.Show(item);
        _refresher.Ask();
    }

    public void Step(int way) => _strip.Step(way);

    /// <summary>To the page for levels, or to the one where copies are only joined.</summary>
    public void Turn(int page)
    {
        _page = page;
        _refresher.Ask();
    }

    void Refresh()
    {
        bool isCommon = !HandGear.IsEx(_item), joins = _page != EnchantPage, canMerge = isCommon && _gear.CanMerge(_item);
        _aside.Active = joins ? isCommon : canMerge;
        _stage.ShowsThing = !(joins && isCommon);
        _stage.Heart = new(_aside.Active && !joins ? .32f : .5f, joins ? .365f : .42f);
        _strip.Pin = new(_stage.Heart.X, 1, 0, -14);
        _aside.Pin = new(joins ? .5f : .95f, 0, 0, 46);
        _stage.ShowOwned();
        _gate.Show(_item);
        ShowDeeds(joins, isCommon);
    }

    void ShowDeeds(bool joins, bool isCommon)
    {
        bool isSecret = _item == HandGear.LastCommon, hasFive = _gear.CanMerge(_item);
        _about.Term = isSecret ? "Gear/MakesEx" : "Gear/MakesNext";
        _merge.Deed.Term = isSecret ? "New/Synthesis" : "Gear/Merge";
        _merge.Second.Text = $"{Words.Whole(_gear.Copies[_item].Value)} / {GearKind.ToMerge}";
        _merge.Active = !joins;
        _joining.Active = joins;
        _join.Interactable = _joinAll.Interactable = hasFive;
        if (!hasFive) _join.PointerUp();
        _mergeBelow.Active = isCommon && !joins;
        _sheet.EnchantColor = _aside.Active && !joins ? Style.Mint : Style.Honey;
    }

    StripPicture LookOf(int item) => new(_gear.PictureOf(item), RankMarks.Color(GearKind.RankOf(item)), !_gear.IsOwned(item));

    void Merge()
    {
        if (_item != HandGear.LastCommon)
        {
            Celebrate(_gear.Merge(_item));
            return;
        }
        UI_PopUp.MakePopUp_OK_CANCEL(Scene.Terms["New/Synthesis"], Scene.Terms["New/Party_Equip_ExMsg"], () =>
        {
            if (_gear.MergeToEx() is { } made) PopupManager.instance.Popup(GameScenePopupIndex.ExFeastPopup, new GearChoice(_gear, made));
        });
    }

    void AskToMergeBelow() => UI_PopUp.MakePopUp_OK_CANCEL(
        Scene.Terms["New/Designated_Synthesis"], Scene.Terms["New/Party_Equip_Merge"], () => Celebrate(_gear.MergeUpTo(_item)));

    void Celebrate(Merged merged)
    {
        if (merged.Copies == 0) return;
        SoundManager.instance.Play("Sounds/SFX/Buff 8");
        WordBurst.Play(_stage, "Gear/Merge", "Gear/Merged", 1.3f);
        MergeReward.Show(merged);
    }

    /// <summary>Its light shows whether or not there was anything to join.</summary>
    void Join(int most)
    {
        _gear.Join(_item, most);
        SoundManager.instance.Play("Sounds/SFX/buff3", useRewind: true);
        FilmBurst.Play(_gate, "Gear/Merge");
    }
}
