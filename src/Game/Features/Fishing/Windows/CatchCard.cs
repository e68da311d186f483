using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>What came out of the water, and the rod's new level. It grows out of the float and stays until it is clicked away.</summary>
sealed class CatchCard : Button
{
    const string EmptyHook = "BX_fish_Map_00_F";
    const float GrowSeconds = .35f, Small = .12f, CardWidth = 460;

    readonly Panel _ground = new(Surface.None) { Height = 190 };
    readonly Sprite _fish = new() { Width = 176, Height = 176, Pin = new(.5f, .5f) };
    readonly IconView _rarity = new IconView("", 52).Pinned(0, 0, 12, 8);
    readonly Label _name = new(Style.TitleText, Align.Center) { Name = "name" };
    readonly Label _story = new(Style.SoftText, Align.Center) { Name = "story", Wraps = true };
    readonly IconView _oldRod = new("", 44), _newRod = new("", 44);
    readonly Label _level = new(Style.GainText) { Name = "level" };
    readonly Row _rod;

    public CatchCard() : base(Style.Window with { Radius = 24 })
    {
        Active = false;
        Width = CardWidth;
        Pin = new(0, 0, CastMoment.Float.X - CardWidth / 2, 190);
        Clicked += () => Active = false;
        _ground.Add(_fish);
        _ground.Add(_rarity);
        _rod = new Row { Height = 48, Gap = Style.Tight, Along = Align.Center, Content = [_oldRod, new GrowthArrow(), _newRod, _level] };
        Add(new Column { Width = CardWidth, Items = Align.Stretch, Pad = new(12, 12, 12, 18), Gap = 8, Content = [_ground, _name, _story, _rod] });
    }

    public void Show(Cast cast)
    {
        var fish = cast.Fish;
        _ground.Surface = Style.Patch(fish is null ? Style.Idle : RankMarks.Color(fish.Rarity.Number));
        _fish.Picture = fish?.Picture ?? EmptyHook;
        _rarity.Picture = fish?.Rarity.Picture ?? "";
        _name.Term = fish?.Name ?? "Fishing/GotAway";
        _story.Term = fish?.Story ?? "Fishing/NextTime";
        _rod.Active = cast.RodHasGrown;
        if (cast.RodHasGrown) ShowRod();
        Active = true;
        (ScaleX, ScaleY, ShiftY) = (Small, Small, CastMoment.Float.Y - 340);
        this.ScaleTo(1, GrowSeconds, Ease.OutBack);
        this.ShiftTo(0, 0, GrowSeconds);
    }

    /// <summary>Every fourth level the old rod turns into the next one.</summary>
    void ShowRod()
    {
        _oldRod.Picture = Rod.PictureAt(Rod.Level - 1);
        _newRod.Picture = Rod.PictureAt(Rod.Level);
        _oldRod.Active = _rod.Kids[1].Active = Rod.TierOf(Rod.Level) != Rod.TierOf(Rod.Level - 1);
        _level.Term = "Fishing/RodGrew";
        _level.Values = [Rod.Level + 1];
    }
}
