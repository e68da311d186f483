using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boards;

/// <summary>The values of a board's stars in two rows. A click keeps one out of rolls.</summary>
sealed class BoardPlaces : Column
{
    const int FirstRow = 5;
    const float RowHeight = 106, Pale = .55f;

    readonly BoardFace _face;
    readonly RolledPlace[] _places;

    public BoardPlaces(BoardFace face)
    {
        _face = face;
        Gap = 10;
        _places = [.. face.Board.Places.Select(place => new RolledPlace(() => face.Board.TurnLock(place.Number)) { Name = $"place{place.Number}", Grow = 1 })];
        Content = [RowOf(_places[..FirstRow]), RowOf(_places[FirstRow..])];
    }

    /// <param name="works">What is switched off is pale.</param>
    public void Show(bool works)
    {
        int next = _face.Board.Next?.Number ?? -1;
        foreach (var place in _face.Board.Places)
        {
            var shown = _places[place.Number];
            shown.Alpha = works ? 1 : Pale;
            shown.HasLock = _face.Board.IsRolling;
            if (place.IsOpen) shown.Show((RolledGrade)place.Grade, _face.Write(place.Value), place.IsLocked);
            else shown.ShowClosed(new($"Lv. {place.OpensAt}", IsNext: place.Number == next));
        }
    }

    public void FlashRolled()
    {
        foreach (var place in _face.Board.Places)
            if (place.Rolls) _places[place.Number].Flash();
    }

    static Row RowOf(RolledPlace[] places) => new() { Height = RowHeight, Gap = 10, Items = Align.Stretch, Content = places };
}
