using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>All that the player knows about a heroine, and the buttons that raise her.</summary>
sealed class HeroineSheet : Column
{
    readonly StarRow _stars = new() { Width = 180, Height = 34 };
    readonly Label _level = new(Style.BodyText) { Name = "level", Grow = 1 };
    readonly Label _most = new(Style.NoteText, Align.End) { Term = "Party/OfLevels", Values = [CharacterLevelUp.Highest] };
    readonly Gauge _progress = Looks.Gauge(Style.Sky);
    readonly HeroineFacts _facts = new(static () => PopupManager.instance.Popup(GameScenePopupIndex.CharacterStatPopup));
    readonly SkillCard _skills = new() { Grow = 1 };
    readonly PriceButton _rise;
    readonly Button _awaken, _place;
    readonly Badge _ready = new() { Pin = new(1, 0, 12, -14), Active = false };
    readonly Label _copies = new(Style.BodyLight, Align.Center) { Name = "copies" };
    readonly Label _placeText = new(Style.BodyLight, Align.Center) { Name = "place" };

    CharacterInfo _she = CharacterInfoManager.instance.characters[0];

    /// <param name="awaken">Shows what awakenings give.</param>
    /// <param name="place">Puts her into the party or takes her out.</param>
    public HeroineSheet(Action awaken, Action place)
    {
        Gap = Style.Tight + 2;
        _rise = new PriceButton(Rise, Style.Honey, "Party/LevelUp") { Name = "level up" };
        _awaken = new Button(Style.Button(Style.Violet), awaken)
        {
            Name = "awaken",
            Grow = 1.3f,
            Height = Buttons.Height,
            Pad = new(8, 4),
            Content = [_copies.Pinned(.5f, .5f), _ready],
        };
        _place = new Button(Style.Button(Style.Sky), place)
        {
            Name = "equip",
            Grow = 1,
            Height = Buttons.Height,
            Pad = new(8, 4),
            IdleSurface = Style.Button(Style.Idle),
            Content = [_placeText.Pinned(.5f, .5f)],
        };
        Add(new Row { Content = [_stars] });
        Add(new Row { Content = [_level, _most] });
        Add(_progress);
        Add(_facts);
        Add(_skills);
        Add(_rise);
        Add(new Row { Gap = Style.Tight + 2, Content = [_awaken, _place] });
    }

    /// <summary>Raised when she has gained a level.</summary>
    public event Action? Risen;

    /// <summary>Whether the player's own party is formed from here.</summary>
    public bool FormsParty { set => _place.Active = value; }

    public void Show(CharacterInfo she)
    {
        _she = she;
        _skills.Show(she);
        UpdateUI();
    }

    public void UpdateUI()
    {
        var player = DB_PlayerGameData.Ins;
        int level = player.characterLevelArr[_she.index].Value, awakening = player.characterAwakeningArr[_she.index].Value;
        _stars.Lit = awakening;
        _level.Text = Scene.Terms.Format("Party/Level", level);
        _progress.Fill = (float)level / CharacterLevelUp.Highest;
        _facts.Show(_she, CharacterLevelUp.IsFull(_she.index) ? null : _she.AttackAt(level + 1, awakening));
        _skills.Describe();
        ShowPrice();
        ShowCopies(player.characterCount[_she.index].Value);
        ShowPlace();
    }

    void Rise()
    {
        if (!CharacterLevelUp.Rise(_she.index)) return;
        Risen?.Invoke();
        SoundManager.instance.Play("Sounds/SFX/buff2");
    }

    void ShowPrice()
    {
        if (CharacterLevelUp.IsFull(_she.index)) _rise.ShowFull();
        else _rise.Show(GoodsType.HeroCoin, CharacterLevelUp.GetCostHeroCoin(_she.index), CharacterInfo.IsOwned(_she.index));
    }

    void ShowCopies(int copies)
    {
        bool full = CharacterAwakening.IsFull(_she.index);
        _copies.Text = full ? Scene.Terms["Party/Awakened"] : Scene.Terms.Format("Party/Awaken", copies, CharacterAwakening.GetCostAwakening(_she.index));
        _ready.Active = CharacterAwakening.CanAwaken(_she.index);
        _awaken.Surface = Style.Button(_ready.Active ? Style.Violet : Style.Idle);
    }

    void ShowPlace()
    {
        int place = CharacterEquipManager.PlaceOf(_she.index);
        bool supports = place > CharacterEquipManager.LeaderPlace;
        _placeText.Term = supports ? "Party/TakeOut" : place == CharacterEquipManager.LeaderPlace ? "Party/Leads" : "Party/Equip";
        _place.Surface = Style.Button(supports ? Style.Coral : Style.Sky);
        _place.Interactable = CharacterInfo.IsOwned(_she.index) && place != CharacterEquipManager.LeaderPlace;
    }
}
