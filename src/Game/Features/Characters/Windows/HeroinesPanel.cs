using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Characters;

/// <summary>The party, everyone who could join it, and the heroine who is looked at.</summary>
sealed class HeroinesPanel : Row
{
    const float DetailWidth = 846;

    readonly PartyBar _party;
    readonly PartyTools _tools = new();
    readonly FormingHint _hint = new() { Active = false };
    readonly CharacterDetail _detail;
    readonly HeroineGuide _guide;
    bool _isFilled;

    public HeroinesPanel()
    {
        Fills = true;
        Gap = 18;
        Items = Align.Stretch;
        _party = new PartyBar(ClickPlace);
        _guide = new HeroineGuide(this);
        Roster = new HeroineRoster(static index => Manager.Choose(index)) { Grow = 1 };
        _detail = new CharacterDetail(TurnPlace);
        Add(new Column { Grow = 1, Gap = Style.Gap, Content = [_party, new Node { Height = 48, Content = [_tools, _hint] }, Roster] });
        Add(new Node { Width = DetailWidth, Content = [_detail] });
    }

    public HeroineRoster Roster { get; }

    /// <summary>Where the guide's pointer belongs now.</summary>
    public Node? GuideTarget => _guide.Target;

    public bool LeavePage() => _detail.LeavePage();

    static CharacterEquipManager Manager => CharacterEquipManager.instance;

    protected override void OnStart()
    {
        GlobalEventModule.AddEvent(DataChanged.OnGoodsChanged, Refresh);
        GlobalEventModule.AddEvent(DataChanged.OnDiamondChanged, Refresh);
        GlobalEventModule.AddEvent(DataChanged.OnLanguageChanged, Refresh);
    }

    protected override void OnShown()
    {
        Manager.Changed += UpdateUI;
        Manager.currentIndex = DB_PlayerGameData.Ins.equippedCharacter.Value;
        Roster.Gather();
        _isFilled = false;
    }

    protected override void OnHidden()
    {
        Manager.Changed -= UpdateUI;
        Manager.StopForming();
    }

    /// <summary>What it holds can only be filled once it has appeared too.</summary>
    protected override void OnFrame()
    {
        if (_isFilled) return;
        _isFilled = true;
        _detail.Show(Manager.currentIndex);
        UpdateUI();
        Roster.Reveal(_guide.Heroine ?? Manager.currentIndex, ride: false);
    }

    void Refresh(object? _)
    {
        if (IsLive) UpdateUI();
    }

    void UpdateUI()
    {
        if (_detail.Heroine.index != Manager.currentIndex) _detail.Show(Manager.currentIndex);
        Roster.Chosen = Manager.currentIndex;
        _party.UpdateUI();
        Roster.UpdateUI();
        _tools.UpdateUI(Roster.Count);
        _hint.Active = Manager.isForming || Manager.isCharacterForming;
        _tools.Active = !_hint.Active;
    }

    /// <summary>A click on somebody shows her, unless a heroine waits for a place.</summary>
    static void ClickPlace(int place)
    {
        int who = CharacterEquipManager.At(place);
        if (Manager.isForming || who == CharacterEquipManager.Nobody) Manager.OnCharacterForming(place);
        else Manager.Choose(who);
    }

    void TurnPlace()
    {
        int place = CharacterEquipManager.PlaceOf(_detail.Heroine.index);
        if (place > CharacterEquipManager.LeaderPlace) Manager.ClickUnEquip(place - 1);
        else Manager.ClickEquipButton();
    }
}
