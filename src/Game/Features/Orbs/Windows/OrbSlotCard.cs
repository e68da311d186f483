using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>A slot with its orb and how good that is, or with what opens it.</summary>
sealed class OrbSlotCard : Button
{
    readonly OrbSlot _slot;
    readonly bool _isLarge;
    readonly IconView _orb;
    readonly Label _below = new(Style.NoteText, Align.Center) { Name = "below" };

    /// <param name="isLarge">With the slot's number, to be chosen from.</param>
    public OrbSlotCard(OrbSlot slot, Action? clicked = null, bool isLarge = false) : base(Style.Card, clicked)
    {
        (_slot, _isLarge) = (slot, isLarge);
        Name = $"slot {slot.Number + 1}";
        Grow = 1;
        _orb = new IconView("", 0);
        Add(new Column
        {
            Fills = true,
            Items = Align.Center,
            Along = Align.Center,
            Gap = 2,
            Content = [_orb, isLarge ? Words.Term("Orbs/Slot", Style.BodyText, Align.Center, slot.Number + 1) : null, _below],
        });
    }

    public void Show(bool isChosen = false)
    {
        bool isOpen = _slot.IsOpen;
        _orb.Picture = _slot.Picture;
        _orb.Width = _orb.Height = isOpen ? 60 : 48;
        Surface = isChosen ? Style.ChosenCard with { BorderWidth = 4 } : isOpen && !(_isLarge && _slot.IsPerfect) ? Style.Card : Style.Well;
        _below.Style = isChosen ? Style.BodyText : Style.NoteText;
        if (isOpen) _below.Text = $"{_slot.Quality.Value * 10}%";
        else
        {
            _below.Term = "Orbs/OpensWith";
            _below.Values = [_slot.Number];
        }
    }
}
