/*
 * Announces a fish that has just entered the book, as a button that fills its parent, so a click
 * anywhere on it hides it. The nodes are built once, and Show refills them with the next fish.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>A fish has just come into the book. The next click puts the notice away.</summary>
sealed class NewFishCard : Button
{
    const float GrowSeconds = .3f;

    readonly Panel _card = new(Style.Window) { Width = 440, Height = 420, Pin = new(.5f, .5f) };
    readonly Sprite _fish = new() { Width = 190, Height = 190, Pin = new(.5f, .5f) };
    readonly IconView _rarity = new IconView("", 52).Pinned(0, 0, 12, 8);
    readonly Label _name = new(Style.TitleText, Align.Center) { Name = "name" }, _gives = new(Style.GainText, Align.Center) { Name = "gives" };
    readonly Panel _ground;

    public NewFishCard() : base(new(Style.Dusk, Style.Dusk, 20))
    {
        Fills = true;
        Active = false;
        Clicked += () => Active = false;
        _ground = new Panel(Surface.None) { Height = 230, Content = [_fish, _rarity] };
        _card.Add(new Column { Fills = true, Pad = new(14), Gap = 10, Content = [Words.Term("Fishing/NewInBook", Style.HeadingText, Align.Center), _ground, _name, _gives] });
        Add(_card);
    }

    public void Show(Fish fish)
    {
        var line = FishStatLine.All[fish.Bonus.Line];
        // The ground takes the colour of the rarity.
        _ground.Surface = Style.Patch(RankMarks.Color(fish.Rarity.Number));
        (_fish.Picture, _rarity.Picture, _name.Term) = (fish.Picture, fish.Rarity.Picture, fish.Name);
        // Gives the starting bonus, which is what a newly entered fish brings, written as a
        // percentage where its line calls for it.
        _gives.Text = $"{Scene.Terms[line.Name]} {FishPane.Write(fish.Bonus.Start, line.IsPercent)}";
        Active = true;
        // The small scale must be set before the animation, which would otherwise have nowhere to
        // grow from on a second showing.
        _card.Scale = .6f;
        _card.ScaleTo(1, GrowSeconds, Ease.OutBack);
    }
}
