using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Characters;

/// <summary>The party, everyone who could join it, and the heroine who is looked at.</summary>
sealed class HeroinesPanel : Node, IGuided
{
    readonly PartyBar _party;
    readonly PartyTools _tools = new();
    readonly FormingHint _hint = new() { Active = false };
    readonly CharacterDetail _detail;
    readonly HeroineGuide _guide;
    readonly ListPage<int> _page;
    bool _opens;

    public HeroinesPanel()
    {
        Fills = true;
        _party = new PartyBar(ClickPlace);
        _guide = new HeroineGuide(this);
        Roster = new HeroineRoster(ClickHeroine, StateOf) { Grow = 1 };
        var list = new Column { Gap = Style.Gap, Content = [_party, new Node { Height = 48, Content = [_tools, _hint] }, Roster] };
        _detail = new CharacterDetail(static index => Manager.TurnPlace(index));
        _page = Add(new ListPage<int>(list, _detail, _detail.Show) { Listed = () => Roster.Heroines });
        this.Follows([DataChanged.OnGoodsChanged, DataChanged.OnDiamondChanged, DataChanged.OnLanguageChanged], Refresh);
    }

    public HeroineRoster Roster { get; }

    /// <summary>Who is looked at.</summary>
    public int Chosen => _page.Chosen;

    public Node? GuideTarget => _guide.Target;

    public bool LeavePage() => _detail.LeavePage();

    /// <summary>Goes to the heroine before or after her. While somebody picks a place, the arrows put nobody there.</summary>
    public void Step(int way)
    {
        if (_hint.Active) return;
        _page.Step(way);
        UpdateUI();
        Roster.Reveal(Chosen, ride: true);
    }

    static CharacterEquipManager Manager => CharacterEquipManager.instance;

    protected override void OnShown()
    {
        Manager.Changed += UpdateUI;
        Roster.Heroines = HeroineRoster.Everyone;
        _opens = true;
    }

    protected override void OnHidden()
    {
        Manager.Changed -= UpdateUI;
        Manager.StopForming();
    }

    void Refresh()
    {
        if (_opens) _page.Choose(CharacterEquipManager.At(CharacterEquipManager.LeaderPlace));
        UpdateUI();
        if (_opens) Roster.Reveal(_guide.Heroine ?? Chosen);
        _opens = false;
    }

    static HeroineState StateOf(int heroine) =>
        HeroineState.OfPlayer(heroine) with { Calls = FirstOwnerReward.IsMarked(heroine) || CharacterAwakening.CanAwaken(heroine) };

    void UpdateUI()
    {
        Roster.Show(CharacterEquipManager.Members, Chosen);
        _party.UpdateUI();
        _tools.UpdateUI(Roster.Heroines.Count);
        _hint.UpdateUI();
        _tools.Active = !_hint.Active;
    }

    void ClickHeroine(int heroine)
    {
        _page.Choose(heroine);
        Manager.Choose(heroine);
    }

    /// <summary>A click on somebody shows her, unless a heroine waits for a place.</summary>
    void ClickPlace(int place)
    {
        int who = CharacterEquipManager.At(place);
        if (Manager.isForming || who == CharacterEquipManager.Nobody) Manager.OnCharacterForming(place);
        else ClickHeroine(who);
    }
}
