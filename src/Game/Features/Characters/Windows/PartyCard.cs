using Tarnwick.Art.Heroines;
using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>A place of the party: who stands there, that it is free, or what opens it.</summary>
sealed class PartyCard : Button
{
    static readonly Surface Free = new(Style.Well.Top, Style.Well.Bottom, 18, Style.PaperLine, 3), Called = Free with { Border = Style.Honey, BorderWidth = 5 };

    const int Unknown = -2;

    readonly int _place;
    readonly FaceWindow _face = new() { Height = 116 };
    readonly Label _name = new(Style.BodyLight, Align.Center) { Name = "name" }, _skill = new(Style.NoteLight, Align.Center) { Name = "skill" };
    readonly Label _rank = new(Style.HeadingLight) { Plain = true, Pin = new(1, 0, -10, 2) };
    readonly Node _someone, _nobody;
    readonly PlusMark _plus = new() { Width = 40, Height = 40 };
    readonly IconView _lock = new(Icon.Lock, 40);
    readonly Label _why = new(Style.NoteText, Align.Center) { Wraps = true };

    public PartyCard(int place, Action clicked) : base(Surface.None, clicked)
    {
        _place = place;
        Name = $"place{place}";
        Height = 176;
        _someone = Add(new Node
        {
            Fills = true,
            Content =
            [
                new Column { Fills = true, Pad = new(7, 7, 7, 4), Content = [_face, new Column { Grow = 1, Along = Align.Center, Content = [_name, _skill] }] },
                _rank,
                place == CharacterEquipManager.LeaderPlace
                    ? new Panel(Style.Ribbon) { X = 10, Y = 8, Pad = new(10, 1), Content = [Words.Term("New/Leader", Style.NoteLight)] }
                    : null,
            ],
        });
        _nobody = Add(new Column { Fills = true, Pad = new(10), Gap = Style.Tight, Along = Align.Center, Items = Align.Center, Content = [_plus, _lock, _why] });
    }

    int _character = Unknown;

    /// <param name="called">A heroine waits for her place.</param>
    public void Show(int character, bool called)
    {
        if (_character != character && _character != Unknown && character != CharacterEquipManager.Nobody) FilmBurst.Play(this, "Prefabs/UI/Char_equip");
        _character = character;
        bool open = _place == CharacterEquipManager.LeaderPlace || SupportPlaces.IsOpen(_place - 1);
        _someone.Active = character != CharacterEquipManager.Nobody;
        _nobody.Active = !_someone.Active;
        Tip = _someone.Active ? Explain : null;
        Interactable = open || _someone.Active;
        if (_someone.Active) ShowSomeone(character, called);
        else ShowNobody(open, called && open);
    }

    void ShowSomeone(int character, bool called)
    {
        var she = CharacterInfoManager.instance.characters[character];
        var color = Style.Of((Rank)she.characterRank);
        Surface = new(color.Lit(.3f), color, 18, called ? Style.White : color, 5, Lip: 5);
        _face.Index = character;
        _name.Text = she.name;
        _skill.Text = CharacterInfoManager.instance.SkillInfoSet(character).skillNameFour;
        _rank.Text = $"{she.characterRank}";
    }

    /// <summary>What her skill does, for those she fights beside.</summary>
    Node Explain()
    {
        var skills = CharacterInfoManager.instance.SkillInfoSet(_character);
        return new Panel(Style.Bubble)
        {
            Width = 380,
            Pad = new(20, 12),
            Content = [new Column { Content = [new Label(skills.skillNameFour, Style.BodyText), new Label(skills.skillInfoFour, Style.NoteText) { Wraps = true }] }],
        };
    }

    void ShowNobody(bool open, bool called)
    {
        Surface = called ? Called : Free;
        _plus.Active = open;
        _lock.Active = !open;
        _why.Text = open ? Scene.Terms["Party/Empty"] : SupportPlaces.Why(_place - 1);
    }
}
