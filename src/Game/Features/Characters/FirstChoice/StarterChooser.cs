using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>Three heroines side by side; the one that is looked at tells how she fights.</summary>
public sealed class StarterChooser : Node
{
    const float Gap = 36, Top = 120;

    readonly Dictionary<Starter, StarterCard> _cards = [];
    readonly StarterInfo _info;
    readonly CharacterTwoWayPopup _question;
    readonly TouchBlocker _veil;
    bool _looksAround;
    Starter _looked = SelectCharacter.Offered.OrderBy(static starter => starter.Switch).First();

    public StarterChooser()
    {
        Name = "first choice";
        Fills = true;
        _info = new(Ask);
        _question = new CharacterTwoWayPopup(static chosen => SelectCharacter.instance.SelectCharacterFnc(chosen), Decline) { Pin = Engine.Pin.Middle };
        _veil = new TouchBlocker(Style.Dusk) { Active = false, Content = [_question] };
        foreach (var starter in SelectCharacter.Offered) _cards[starter] = new StarterCard(starter, () => ChangeInfo(starter));
        Content =
        [
            Words.Term("Party/ChooseFirst", Style.DisplayLight, Align.Center).Pinned(.5f, 0, 0, 26),
            new Row { Pin = new(.5f, 0, 0, Top), Gap = Gap, Content = _cards.Values },
            _info,
            _veil,
        ];
    }

    /// <summary>Enter asks for somebody once the arrows have moved: until then it may still be meant for the talk before.</summary>
    /// <returns>Whether the key meant something.</returns>
    public bool TakeKey(Key key)
    {
        switch (key)
        {
            case Key.Left or Key.Right when !_veil.Active: Step(key == Key.Left ? -1 : 1); return true;
            // who presses on has only asked for her
            case Key.Enter when _veil.Active && Scene.Input.KeyGoesOn: return true;
            case Key.Enter when _veil.Active: SelectCharacter.instance.SelectCharacterFnc(_looked.Character); return true;
            case Key.Enter when _looksAround: Ask(); return true;
            case Key.Escape when _veil.Active: Decline(); return true;
            default: return false;
        }
    }

    protected override void OnStart() => ChangeInfo(_looked);

    void ChangeInfo(Starter starter)
    {
        _looked = starter;
        foreach (var (other, card) in _cards) card.IsLookedAt = other == starter;
        _info.Show(starter);
    }

    void Step(int way)
    {
        Starter[] offered = [.. _cards.Keys];
        _looksAround = true;
        ChangeInfo(offered[(Array.IndexOf(offered, _looked) + way + offered.Length) % offered.Length]);
    }

    void Ask()
    {
        _veil.Active = true;
        _question.SetPopup(_looked.Character);
    }

    void Decline() => _veil.Active = false;
}
