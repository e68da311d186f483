/*
 * A card with the icon and name of one board and the player's place on it. The constructor fixes
 * the board and the click; Show may be called again whenever the place changes.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Rankings;

/// <summary>One of the player's places. A click opens its board.</summary>
sealed class PlaceEntry : Button
{
    readonly Label _place = new(Style.HeadingText, Align.End) { Name = "place" };

    public PlaceEntry(BoardKind kind, Action go) : base(Style.Card, go)
    {
        Kind = kind;
        Height = 80;
        Name = $"{kind.Number}";
        Add(new Row { Fills = true, Pad = new(14, 4, 18, 4), Gap = 12, Content = [new IconView(kind.Icon, 42), Words.Term(kind.Name, Style.BodyText).Growing(), _place] });
    }

    public BoardKind Kind { get; }

    /// <param name="place">0 without one.</param>
    public void Show(int place)
    {
        (_place.Term, _place.Values) = (Words.PlaceTerm(place), [Words.Whole(place)]);
        // A place of 0 means none, so its words are set softer than a real place.
        _place.Style = place > 0 ? Style.HeadingText : Style.SoftText;
    }
}
