/*
 * Shows one panel per rocket kind, in the order of RocketKind.All, so that a panel's index can be
 * compared with the shooter's CurrentRocketIndex.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>The kinds of rockets; the next one to fly stands out.</summary>
sealed class RocketRack : Row
{
    readonly ShootManager _shooter;
    readonly Panel[] _places = [.. RocketKind.All.Select(static kind => new Panel(Style.Well) { Grow = 1, Height = 116, Content = [kind.Picture()] })];

    public RocketRack(ShootManager shooter)
    {
        _shooter = shooter;
        Gap = 8;
        Content = _places;
        shooter.Chosen += ShowNow;
        // Chosen is raised only on a choice, so the first mark is set by hand.
        ShowNow();
    }

    void ShowNow()
    {
        for (int i = 0; i < _places.Length; i++) _places[i].Surface = i == _shooter.CurrentRocketIndex ? Style.ChosenCard : Style.Well;
    }
}
