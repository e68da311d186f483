using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Gear;

/// <summary>The three classes with what they wear, and the bonus of all their levels.</summary>
sealed class ClassPlaces : Column
{
    readonly ClassCard[] _cards;
    readonly TotalLevelBar _total = new();
    readonly Refresher _refresher;

    /// <param name="pressed">The player wants something for this place, or put something into it.</param>
    public ClassPlaces(bool hasHeroines, Action<ClassPlace, ClassGear> pressed)
    {
        Fills = true;
        Gap = 10;
        _cards = [.. ClassPlace.All.Select(place => new ClassCard(place, hasHeroines, pressed) { Name = $"{place.Class}", Grow = 1 })];
        Content = [.. _cards, _total];
        _refresher = this.Follows([DataChanged.OnClassEquipChanged, DataChanged.OnCharacterChanged], Refresh);
    }

    /// <summary>Shows where this one would be better than what is worn; nothing ends it.</summary>
    public void Offer(ClassGear? gear, int item = ClassGear.Nothing)
    {
        foreach (var card in _cards)
            for (int i = 0; i < card.Worn.Length; i++) card.Worn[i].Offered = gear == Kinds[i] ? item : ClassGear.Nothing;
        _refresher.Ask();
    }

    /// <summary>Marks the place that something is looked for.</summary>
    public void Choose(ClassPlace? place, ClassGear? gear)
    {
        foreach (var card in _cards)
            for (int i = 0; i < card.Worn.Length; i++) card.Worn[i].IsChosen = card.Name == $"{place?.Class}" && gear == Kinds[i];
    }

    static ClassGear[] Kinds => [ClassGear.Books, ClassGear.Pendants];

    void Refresh()
    {
        foreach (var card in _cards) card.Show();
        _total.Show();
    }
}
