namespace Tarnwick.Game.UI;

/// <summary>Everyone who could join a mode's party, and what the next click decides.</summary>
public sealed class PartyRoster : Panel
{
    const float HeadHeight = 46;

    readonly PartyForming _forming;
    readonly HeroineRoster _roster;
    readonly Label _met = new(Style.SoftText) { Name = "met", Grow = 1 }, _hint = new(Style.HeadingText) { Name = "hint", Grow = 1 };
    readonly Button _about, _form;
    readonly Row _title, _choice;

    public PartyRoster(PartyForming forming) : base(Style.Window with { Shadow = 14 })
    {
        _forming = forming;
        Solid = true;
        _roster = new HeroineRoster(forming.ClickHeroine) { Grow = 1 };
        _form = Buttons.Make("Party/Form", Style.Violet, forming.FormItself).Named("form").Sized(190, HeadHeight);
        _about = Buttons.Help(forming.LookAtChosen);
        _title = new Row { Height = HeadHeight, Gap = Style.Gap, Content = [Words.Term("Party/WhoComes", Style.HeadingText), _met, _form] };
        var stop = Buttons.Make("Party/Cancel", Style.Sky, forming.Stop).Named("never mind").Sized(150, HeadHeight);
        _choice = new Row { Height = HeadHeight, Gap = Style.Gap, Content = [_hint, _about, stop] };
        Add(new Column { Fills = true, Pad = new(14, 10, 14, 14), Gap = 8, Content = [_title, _choice, _roster] });
        this.Follows([GlobalEventModule_EventNames.DataChanged.OnLanguageChanged], Write);
    }

    protected override void OnShown()
    {
        base.OnShown();
        _forming.Changed += Write;
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        _forming.Changed -= Write;
    }

    void Write()
    {
        var party = _forming.Party;
        _roster.Heroines = party.Heroines;
        _roster.Show([.. party.Members.Where(static who => who != ModeParty.Nobody)], _forming.Heroine);
        _met.Text = Scene.Terms.Format("Party/MetOf", _roster.Heroines.Count(CharacterInfo.IsOwned), _roster.Heroines.Count);
        _form.Active = party.FormsItself;
        (_title.Active, _choice.Active) = (!_forming.IsChoosing, _forming.IsChoosing);
        _about.Active = _forming.Heroine != ModeParty.Nobody;
        _hint.Text = _about.Active
            ? Scene.Terms.Format("Party/WhereTo", CharacterInfoManager.instance.characters[_forming.Heroine].name)
            : Scene.Terms["Party/WhoStands"];
    }
}
