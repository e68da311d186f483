using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>The chosen fish in its own water, what it gives, and the deed that comes next.</summary>
sealed class FishPane : Panel
{
    const float PictureHeight = 270, SwimSeconds = 3.4f;

    readonly FloorView _floor = new() { Fills = true };
    readonly Sprite _fish = new() { Width = 240, Height = 240, Pin = new(1, .5f, -70, 0) };
    readonly IconView _rarity = new("", 46);
    readonly Label _water = new(Style.BodyLight), _name = new(Style.TitleLight) { Name = "name" }, _story = new(Style.BodyLight) { Name = "story", Wraps = true };
    readonly Label _level = new(Style.HeadingText) { Name = "level", Grow = 1 };
    readonly Gauge _gauge = Looks.Gauge(Style.Sky, 20);
    readonly GainLine _gain = new();
    readonly Label _stat = new(Style.BodyText) { Name = "stat", Grow = 1 };
    readonly DeedButton _deed;

    public FishPane(Action act) : base(Style.Card)
    {
        Height = 430;
        _deed = new DeedButton("", Style.Mint, act, ButtonForm.Tall) { Name = "main", Width = 240 };
        _deed.Deed.Active = true;
        var picture = new RoundedView(12)
        {
            Height = PictureHeight,
            Content =
            [
                _floor,
                _fish,
                new Column { Width = 350, Pin = new(0, 0, 24, 20), Gap = 8, Items = Align.Stretch, Content = [new Row { Gap = 10, Content = [_rarity, _water] }, _name, _story] },
            ],
        };
        var growth = new Column
        {
            Grow = 1,
            Gap = 8,
            Along = Align.Center,
            Content =
            [
                new Row { Content = [_level, Words.Term("Fishing/OfLevels", Style.SoftText, Align.End, Fish.MaxLevel - 1)] },
                _gauge,
                new Row { Gap = 8, Content = [_stat, _gain] },
            ],
        };
        Add(new Column { Fills = true, Pad = new(8, 8, 8, 12), Gap = Style.Gap, Content = [picture, new Row { Grow = 1, Pad = new(14, 0), Gap = 20, Content = [growth, _deed] }] });
    }

    public static string Write(float value, bool isPercent) => string.Create(Numbers.Marks, $"+{value:#,0.#}") + (isPercent ? "%" : "");

    public void Show(Fish fish)
    {
        _floor.Show(fish.Water.Number);
        _fish.Picture = fish.Picture;
        _fish.Color = fish.IsRegistered ? default : Colors.Ink;
        _fish.Alpha = fish.IsRegistered ? 1 : .7f;
        _rarity.Picture = fish.Rarity.Picture;
        (_water.Term, _name.Term, _story.Term) = (fish.Water.Name, fish.Name, fish.Story);
        int level = Math.Max(0, fish.Level - 1);
        (_level.Term, _level.Values) = (fish.IsRegistered ? "Fishing/Level" : "Fishing/Unknown", [level]);
        _gauge.Fill = level / (Fish.MaxLevel - 1f);
        ShowGain(fish);
        _deed.Deed.Term = fish.IsFull ? "Fishing/Grind" : fish.IsRegistered ? "Fishing/LevelUp" : "Fishing/Register";
        (_deed.Second.Term, _deed.Second.Values) = ("Fishing/CopiesOf", [fish.Copies, fish.IsRegistered ? fish.Need : 1]);
        _deed.Interactable = fish.CanGrow || fish.CanBeGround;
    }

    protected override void OnFrame()
    {
        float time = (float)Scene.Clock.RealTime * MathF.Tau / SwimSeconds;
        _fish.ShiftX = MathF.Round(10 * MathF.Sin(time * .5f));
        _fish.ShiftY = MathF.Round(6 * MathF.Sin(time));
    }

    void ShowGain(Fish fish)
    {
        var line = FishStatLine.All[fish.Bonus.Line];
        string At(int level) => Write(fish.Bonus.At(level), line.IsPercent);
        _stat.Term = line.Name;
        _gain.Show(new(At(fish.Level), fish.IsFull ? null : At(fish.Level + 1)));
    }
}
