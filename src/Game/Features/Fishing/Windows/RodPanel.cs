/*
 * Shows the rod's picture, level, experience and gains, all read afresh from Rod by Write. The
 * panel follows no data itself, so its owner decides when a change becomes visible.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>The rod with its level. What a catch has taught it shows together with the catch.</summary>
sealed class RodPanel : Row
{
    readonly Panel _ground = new(Surface.None) { Width = 88, Height = 88 };
    readonly IconView _rod = new IconView("", 76).Pinned(.5f, .5f);
    readonly Label _level = new(Style.HeadingText) { Name = "rod level", Plain = true }, _gives = new(Style.NoteText) { Name = "gives" };
    readonly Label _experience = new(Style.NoteLight with { Color = Style.White, OutlineWidth = 3 }, Align.Center) { Name = "experience", Plain = true };
    readonly Gauge _gauge;

    public RodPanel()
    {
        Height = 88;
        Gap = 14;
        _ground.Add(_rod);
        _gauge = Looks.Gauge(Style.Sky, 26, inside: _experience);
        Content = [_ground, new Column { Grow = 1, Gap = 5, Content = [new Row { Content = [Words.Term("Fishing/Rod", Style.HeadingText).Growing(), _level] }, _gauge, _gives] }];
    }

    public void Write()
    {
        _rod.Picture = Rod.PictureAt(Rod.Level);
        _ground.Surface = Style.Patch(RankMarks.Color(Rod.TierOf(Rod.Level)));
        // Levels count from 0 inside and from 1 for the player, while the gains below take the
        // inner number.
        _level.Text = Words.Level(Rod.Level + 1);
        // A need of 0 means the last level: the gauge is full and nothing is divided by zero.
        // Otherwise 30 of 120 fills .25, and experience beyond the need stops at 1.
        _gauge.Fill = Rod.Need == 0 ? 1 : Math.Min(1, (float)Rod.Experience / Rod.Need);
        if (Rod.Need == 0) _experience.Term = "Fishing/Max";
        else _experience.Text = $"{Words.Whole(Rod.Experience)}/{Words.Whole(Rod.Need)}";
        (_gives.Term, _gives.Values) = ("Fishing/RodGives", [Rod.Level]);
    }
}
