namespace Tarnwick.Game.Features.Characters;

/// <summary>The leader and the places of her supporters.</summary>
sealed class PartyBar : Row
{
    readonly PartyCard[] _cards;

    public PartyBar(Action<int> clicked)
    {
        Gap = 10;
        _cards = [.. Enumerable.Range(0, SupportPlaces.Count + 1).Select(place => new PartyCard(place, () => clicked(place)) { Grow = place == 0 ? 1.25f : 1 })];
        foreach (var card in _cards) Add(card);
    }

    public void UpdateUI()
    {
        var party = CharacterEquipManager.instance;
        for (int place = 0; place < _cards.Length; place++)
            _cards[place].Show(CharacterEquipManager.At(place), party.isForming || party.isCharacterForming && party.currentSlot == place);
    }
}
