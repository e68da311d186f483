/*
 * Builds the column that describes one item of a HandGear and offers the deeds for it: enchant,
 * break through, awaken, wear. Show stores the item number and asks the refresher; Refresh then
 * rewrites labels, gauge, facts and buttons from the gear's current data, so the sheet keeps no
 * copy of levels or ownership. A press of enchant, break through or awaken goes through Work,
 * which runs the deed and raises Done with a film name if it succeeded. Wearing goes straight to
 * the desk and raises nothing. Changes in the gear come back through the same refresher.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Gear;

/// <summary>All about one weapon or ring, and what can be done with it.</summary>
sealed class HandGearSheet : Column
{
    readonly HandGear _gear;
    readonly GearDesk _desk;
    readonly Label _name = new(Style.TitleText) { Name = "name" }, _about = new(Style.NoteText) { Name = "about" };
    readonly Label _level = new(Style.BodyText) { Name = "level", Grow = 1 }, _cap = new(Style.NoteText, Align.End);
    readonly Gauge _progress = Looks.Gauge(Style.Sky);
    readonly GearFacts _worn, _owned;
    readonly AwakeningCard _awakening = new();
    readonly Label _skill = new(Style.NoteText with { Color = Style.Text }) { Name = "skill", Wraps = true };
    readonly Panel _skillCard;
    readonly PriceButton _enchant;
    readonly DeedButton _break, _awaken, _wear;
    readonly Refresher _refresher;

    /// <param name="more">Another deed of the window that it stands in.</param>
    public HandGearSheet(HandGear gear, GearDesk desk, Node? more = null)
    {
        (_gear, _desk) = (gear, desk);
        Gap = 10;
        Keeps = true;
        // Item 0 merely gives both fact blocks something to be built from; Refresh hands them the
        // real item through their Show.
        _worn = new GearFacts("Gear/WhenEquipped", [.. gear.EffectsWorn(0)]);
        _owned = new GearFacts("Gear/WhenOwned", gear.EffectOwned(0));
        _skillCard = new Panel(Style.ChosenCard) { Content = [new Row { Pad = new(12, 8), Gap = 10, Items = Align.Stretch, Content = [new IconView(Icon.Power, 40), _skill.Growing()] }] };
        _enchant = new PriceButton(Enchant, Style.Honey, "Gear/Enchant", ButtonForm.Tall) { Name = "enchant" };
        _break = new DeedButton("Gear/BreakThrough", Style.Honey, BreakThrough, ButtonForm.Tall) { Name = "break through" };
        _awaken = new DeedButton("Party/Awaken", Style.Violet, Awaken) { Name = "awaken", Grow = 1.3f };
        // The lambda reads Item when pressed, not when built, so one button serves whichever item
        // the sheet has been turned to.
        _wear = new DeedButton("New/Party_Equip_Button_On", Style.Sky, () => _desk.Wear(_gear, Item)) { Name = "equip", Grow = 1 };
        Content =
        [
            new Column { Content = [_name, _about] },
            new Column { Gap = 4, Content = [new Row { Content = [_level, _cap] }, _progress] },
            _worn, _owned, _awakening,
            new Rest { Grow = 1, Content = [_skillCard] },
            _enchant, _break,
            new Row { Gap = 8, Content = [_awaken, _wear] },
            more,
        ];
        // The language is followed too, because Refresh stores finished strings in places such as
        // _about.Text, and those would stay in the old language until something about the gear
        // changed.
        _refresher = this.Follows([.. gear.Changes, DataChanged.OnLanguageChanged], Refresh);
    }

    /// <summary>Something was done with the thing; it gets the name of the film that shows it.</summary>
    public event Action<string>? Done;

    /// <summary>
    /// Index into the gear's Copies and Levels; it is 0 until the first Show.
    /// </summary>
    public int Item { get; private set; }

    /// <summary>Whether what changes now is its own doing.</summary>
    public bool IsAtWork { get; private set; }

    /// <summary>The colour of the button for levels, where a rarer deed stands beside it.</summary>
    public SKColor EnchantColor { set => _enchant.Offer = value; }

    public void Show(int item)
    {
        // Set before asking, since Refresh reads Item and gets no argument.
        Item = item;
        _refresher.Ask();
    }

    void Refresh()
    {
        _name.Term = _gear.NameOf(Item);
        _name.SetParameter("level", $"{_gear.BreakthroughsOf(Item)}");
        // Being worn wins over being owned: a worn item names its wearer, an owned one its number
        // of copies, and the rest say that they are not owned.
        bool isWorn = _gear.Worn.Value == Item, isOwned = _gear.IsOwned(Item);
        if (isWorn) _about.Text = Scene.Terms.Format("Gear/EquippedBy", CharacterInfoManager.instance.characters[DB_PlayerGameData.Ins.equippedCharacter.Value].name);
        else _about.Text = isOwned ? Scene.Terms.Format("Gear/Copies", Words.Whole(_gear.Copies[Item].Value)) : Scene.Terms["Kit/NotOwned"];
        ShowLevel(_gear.Levels[Item].Value, _gear.CapOf(Item));
        _worn.Show([.. _gear.EffectsWorn(Item)]);
        _owned.Show(_gear.EffectOwned(Item));
        _awakening.Show(_gear, Item);
        _skill.Text = _gear.SkillOf(Item);
        // An item without skill text would otherwise leave an empty card.
        _skillCard.Active = _skill.Text != "";
        ShowDeeds(isWorn);
    }

    void ShowLevel(int level, int cap)
    {
        (_level.Term, _level.Values) = ("Party/Level", [level]);
        (_cap.Term, _cap.Values) = ("Party/OfLevels", [cap]);
        // The cast keeps the fraction: level 30 of 40 fills .75, where whole-number division would
        // give 0 for levels below the cap.
        _progress.Fill = (float)level / cap;
    }

    void ShowDeeds(bool isWorn)
    {
        int copies = _gear.Copies[Item].Value;
        bool isHeld = _gear.IsHeld(Item);
        // Enchanting and breaking through share one place: IsHeld decides which of the two buttons
        // is seen, so both are never active together.
        _enchant.Active = !isHeld;
        _break.Active = isHeld;
        _break.Second.Text = $"{Words.Whole(copies)} / {_gear.CopiesToBreakThrough(Item)}";
        _break.Interactable = _gear.CanBreakThrough(Item);
        // Full is for an owned item that can't be enchanted. One that isn't owned takes the other
        // branch and still shows its price, with false as the last argument.
        if (_gear.IsOwned(Item) && !_gear.CanEnchant(Item)) _enchant.ShowFull();
        else _enchant.Show(GoodsType.EnchantStone, _desk.Price(_gear, Item), _gear.IsOwned(Item));
        _awaken.Active = !_gear.IsAwakened(Item);
        _awaken.Deed.Values = [ToStringWithUnit.GetValueWithUnit(copies, 0), GearKind.ToMerge];
        _awaken.Interactable = _gear.CanAwaken(Item);
        _wear.Deed.Term = isWorn ? "New/Party_Equip_Button_Already" : "New/Party_Equip_Button_On";
        _wear.Interactable = _gear.CanWear(Item);
    }

    void Enchant() => Work(_desk.Enchant, "Gear/Enchant", "Sounds/SFX/buff2");

    void Awaken() => Work(_desk.Awaken, "Gear/Awaken", "Sounds/SFX/Gacha4");

    /// <summary>
    /// This deed is asked of the gear itself, while the other two go through the desk. It shares
    /// its film with awakening but has its own sound.
    /// </summary>
    void BreakThrough() => Work(static (gear, item) => gear.BreakThrough(item), "Gear/Awaken", "Sounds/SFX/buff3");

    /// <summary>What the rest of the sheet leaves: long words become smaller in it before they push the buttons out.</summary>
    sealed class Rest : Node
    {
        /// <summary>
        /// Full width, but no more height than the kid measures: in a room 120 high, a kid of 80
        /// gets 80 and one of 150 gets 120.
        /// </summary>
        protected override void Stand(Node kid, SKRect room) =>
            kid.Arrange(room.Left, room.Top, room.Width, Math.Min(room.Height, kid.Measure(room.Size).Height));
    }

    /// <summary>
    /// Common path of the three deeds. The deed's bool tells whether anything happened; on false
    /// there is neither sound nor film.
    /// </summary>
    void Work(Func<HandGear, int, bool> deed, string film, string sound)
    {
        // Raised just around the deed, so that a listener called during it can tell this sheet's
        // own change from one made elsewhere. It is down again before Done is raised.
        IsAtWork = true;
        bool isDone = deed(_gear, Item);
        IsAtWork = false;
        if (!isDone) return;
        SoundManager.instance.Play(sound, useRewind: true);
        Done?.Invoke(film);
    }
}
