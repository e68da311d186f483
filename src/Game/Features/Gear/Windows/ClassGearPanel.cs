using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Gear;

/// <summary>
/// All books or pendants, and beside them the classes that wear them. Either the chosen thing is offered to the classes, or
/// something is looked for to put into one of their places.
/// </summary>
public sealed class ClassGearPanel : Node
{
    const float PlacesWidth = 846;

    readonly ClassShelf[] _shelves;
    readonly Tabs _tabs = new(Looks.Tabs, ClassGear.Books.Name, ClassGear.Pendants.Name) { Width = 300 };
    readonly IconView[] _locks;
    readonly ClassPlaces _places;
    readonly DeedButton _merge, _dismantle;
    readonly Refresher _refresher;
    ClassGearWish? _wish;
    bool _offers;

    public ClassGearPanel()
    {
        Fills = true;
        _places = new ClassPlaces(hasHeroines: true, PressPlace);
        _shelves = [.. new[] { ClassGear.Books, ClassGear.Pendants }.Select(gear => new ClassShelf(gear, PressThing, Offer) { Fills = true })];
        _merge = new DeedButton("New/Designated_Synthesis", Style.Violet, AskToMerge) { Name = "merge", Width = 176, Height = 52 };
        _dismantle = new DeedButton("Gear/DismantleAll", Style.Violet, AskToDismantle) { Name = "dismantle", Height = 52 };
        _tabs.Changed += Turn;
        _locks = [.. _shelves.Select((_, i) => _tabs.PutBefore(i, new IconView(Icon.Lock, 24) { Tip = () => new GearTip(_shelves[i].Gear.OpensWith) }))];
        var list = new Column
        {
            Gap = 8,
            Content = [new Row { Height = 56, Gap = 10, Content = [_tabs, new Node { Grow = 1 }, _merge, _dismantle] }, new Node { Grow = 1, Content = _shelves }],
        };
        Add(new Row { Fills = true, Gap = 18, Items = Align.Stretch, Content = [list.Growing(), new Node { Width = PlacesWidth, Content = [_places] }] });
        _refresher = this.Follows([DataChanged.OnClassEquipChanged, DataChanged.OnLanguageChanged], Refresh);
    }

    ClassShelf Shelf => _shelves[_tabs.Chosen];
    ClassGear Gear => Shelf.Gear;

    /// <summary>The next thing that is clicked in the list goes there.</summary>
    public void Seek(ClassGearWish? wish)
    {
        _wish = wish;
        if (wish != null) _tabs.Chosen = wish.Gear == ClassGear.Books ? 0 : 1;
        StopOffering();
        _refresher.Ask();
    }

    protected override void OnShown()
    {
        if (!Gear.IsOpen) ChooseOpen();
    }

    protected override void OnHidden()
    {
        _wish = null;
        _offers = false;
    }

    void Turn(int page)
    {
        if (!Gear.IsOpen)
        {
            UI_Controller.Ins.ShowToastForScene(Gear.OpensWith);
            ChooseOpen();
            return;
        }
        if (_wish?.Gear != Gear) _wish = null;
        StopOffering();
        _refresher.Ask();
    }

    /// <summary>Whoever has a ring of the rank UR but no weapon begins with pendants.</summary>
    void ChooseOpen() => _tabs.Chosen = Math.Max(0, Array.FindIndex(_shelves, static shelf => shelf.Gear.IsOpen));

    void Refresh()
    {
        for (int i = 0; i < _shelves.Length; i++)
        {
            _shelves[i].Active = _shelves[i] == Shelf;
            _locks[i].Active = !_shelves[i].Gear.IsOpen;
        }
        Shelf.Refresh(_offers);
        _places.Choose(_wish?.Place, _wish?.Gear);
        _merge.Active = !Gear.CanBeDismantled;
        _merge.Interactable = Gear.CanMergeAny;
        _merge.Corner = Gear.CanMergeAny ? "!" : "";
        _dismantle.Active = Gear.CanBeDismantled;
        _dismantle.Interactable = Gear.StonesOfAll > 0;
        _dismantle.Goods = new(GoodsType.ClassEquipReinforce, Gear.StonesOfAll);
    }

    void Offer()
    {
        _wish = null;
        _offers = !_offers;
        _places.Offer(_offers ? Gear : null, Shelf.Chosen);
        _refresher.Ask();
    }

    void StopOffering()
    {
        _offers = false;
        _places.Offer(null);
    }

    void PressPlace(ClassPlace place, ClassGear gear)
    {
        if (!gear.IsOpen) UI_Controller.Ins.ShowToastForScene(gear.OpensWith);
        else if (!_offers || gear != Gear) Seek(_wish == new ClassGearWish(place, gear) ? null : new(place, gear));
        else if (Shelf.Chosen > gear.Worn[place.Number].Value) AskToWear(place, Shelf.Chosen);
        else Refuse();
    }

    void PressThing(int item)
    {
        StopOffering();
        _refresher.Ask();
        if (_wish is not { } wish || Gear.Copies[item].Value == 0) return;
        if (Gear.CanWear(wish.Place, item)) AskToWear(wish.Place, item);
        else Refuse();
    }

    void Refuse()
    {
        StopOffering();
        UI_Controller.Ins.ShowToastForScene("New/CWequipERMSG");
    }

    void AskToWear(ClassPlace place, int item)
    {
        var gear = Gear;
        string deed = Scene.Terms["New/Party_Equip_Button_On"], name = Scene.Terms[gear.NameOf(item)];
        if (gear.Worn[place.Number].Value == ClassGear.Nothing) UI_PopUp.MakePopUp_OK_CANCEL(deed, Scene.Terms.Format("New/CWequipMSG", name), Put);
        else UI_PopUp.AskBeforeLoss(deed, Scene.Terms.Format("Gear/EquipLoses", name), Put);

        void Put() => Wear(gear, place, item);
    }

    void Wear(ClassGear gear, ClassPlace place, int item)
    {
        if (!gear.Wear(place, item)) return;
        SoundManager.instance.Play("Sounds/SFX/Gacha4");
        bool cameFromPlaces = _wish != null && PopupManager.instance.IsOpen(GameScenePopupIndex.ClassEquipPopup);
        Seek(null);
        if (cameFromPlaces) PopupManager.instance.HidePopup(GameScenePopupIndex.EquipmentPopup);
    }

    void AskToMerge() => UI_PopUp.MakePopUp_OK_CANCEL(Scene.Terms["New/Designated_Synthesis"], Scene.Terms["New/Party_Equip_AllMerge"], () =>
    {
        if (Gear.MergeAll() == 0) return;
        SoundManager.instance.Play("Sounds/SFX/buff3");
        WordBurst.Play(Shelf.Floor, "Gear/Merge", "Gear/Merged");
    });

    void AskToDismantle() => UI_PopUp.AskBeforeLoss(Scene.Terms["Gear/DismantleAll"], Scene.Terms["Gear/DismantleAllQuestion"], () =>
    {
        int stones = Gear.DismantleAll();
        if (stones > 0) ItemEarnPopup.ShowPopup([new GoodsAmount(GoodsType.ClassEquipReinforce, stones).AsReward]);
    });
}
