using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boards;

/// <summary>The values of a board's stars in two rows. A click keeps one out of rolls.</summary>
sealed class BoardPlaces : Column
{
    const int FirstRow = 5;
    const float RowHeight = 106, Pale = .75f, TurnSeconds = .12f;

    readonly BoardFace _face;
    readonly RolledPlace[] _places;
    int _turning = -1;

    public BoardPlaces(BoardFace face)
    {
        _face = face;
        Gap = 10;
        _places = [.. face.Board.Places.Select(place => new RolledPlace(() => Press(place.Number)) { Name = $"place{place.Number}", Grow = 1 })];
        Content = [RowOf(_places[..FirstRow]), RowOf(_places[FirstRow..])];
    }

    /// <param name="works">What is switched off is pale.</param>
    public void Show(bool works)
    {
        foreach (var place in _face.Board.Places)
        {
            _places[place.Number].Alpha = works ? 1 : Pale;
            if (place.Number != _turning) Show(place);
        }
    }

    /// <summary>A place that has just opened shows its first value like a card that is turned over.</summary>
    public void TurnOver(int number, float after)
    {
        var turned = _places[number];
        _turning = number;
        turned.ScaleXTo(0, TurnSeconds, Ease.Linear).After(after).Then(() =>
        {
            _turning = -1;
            Show(_face.Board[number]);
            turned.ScaleXTo(1, TurnSeconds, Ease.Linear);
        });
    }

    public void FlashRolled()
    {
        foreach (var place in _face.Board.Places)
            if (place.Rolls) _places[place.Number].Flash();
    }

    void Press(int number)
    {
        var place = _face.Board[number];
        if (place.IsOpen) _face.Board.TurnLock(number);
        else UI_Controller.Ins.ShowToast(Scene.Terms.Format("Boards/StarAt", place.OpensAt));
    }

    void Show(BoardPlace place)
    {
        var shown = _places[place.Number];
        shown.HasLock = _face.Board.IsRolling;
        if (place.IsOpen) shown.Show((RolledGrade)place.Grade, _face.Write(place.Value), place.IsLocked);
        else shown.ShowClosed(new(Words.Level(place.OpensAt), IsNext: place.Number == _face.Board.Next?.Number));
    }

    static Row RowOf(RolledPlace[] places) => new() { Height = RowHeight, Gap = 10, Items = Align.Stretch, Content = places };
}
