using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>One kind of fish: a shadow until it is registered, with its copies against what the next deed takes.</summary>
sealed class FishTile : Button
{
    const float ColourSeconds = .5f, Hop = -14, HopSeconds = .1f;

    readonly Sprite _picture = new() { Width = 94, Height = 94, Pin = new(.5f, 0, 0, 17) };
    readonly Sprite _shadow = new() { Width = 94, Height = 94, Pin = new(.5f, 0, 0, 17), Color = Colors.Ink };
    readonly Label _name = new(Style.NoteText with { Color = Style.Text }, Align.Center) { Name = "name" };
    readonly Label _level = new(Style.NoteLight with { Color = Style.White, OutlineWidth = 2.5f }) { Name = "level", Pin = new(0, 0, 9, 5) };
    readonly Label _copies = new(Style.NoteLight with { Color = Style.White, OutlineWidth = 3 }, Align.Center) { Name = "copies", Plain = true };
    readonly Panel _frame = Looks.ChosenRim(19, 5);
    readonly Badge _badge = new() { Active = false, Pin = new(1, 0, 6, -6) };
    readonly Gauge _gauge;

    public FishTile(Action<Fish> choose) : base(Surface.None)
    {
        Clicked += () => choose(Fish);
        _gauge = Looks.Gauge(Style.Sky, 22, inside: _copies);
        Content = [_shadow, _picture, new Column { Pin = new(.5f, 1, 0, -7), Width = 158, Gap = 2, Items = Align.Stretch, Content = [_name, _gauge] }, _level, _frame, _badge];
    }

    public Fish Fish { get; private set; } = null!;

    public bool IsChosen { set => _frame.Active = value; }

    public void Show(Fish fish)
    {
        bool isSame = Fish == fish, wasShadow = _shadow.Active;
        Fish = fish;
        Name = fish.Name;
        _picture.Picture = _shadow.Picture = fish.Picture;
        _shadow.Active = !fish.IsRegistered;
        _shadow.Alpha = .8f;
        _picture.Alpha = fish.IsRegistered ? 1 : 0;
        // the colour runs into the shadow
        if (isSame && wasShadow && fish.IsRegistered)
        {
            _picture.Alpha = 0;
            _picture.FadeTo(1, ColourSeconds);
        }
        Write();
    }

    public void Jump() => this.ShiftTo(0, Hop, HopSeconds).Then(() => this.ShiftTo(0, 0, HopSeconds, Ease.InQuad));

    void Write()
    {
        var color = RankMarks.Color(Fish.Rarity.Number);
        bool isKnown = Fish.IsRegistered, waits = Fish.CanGrow || Fish.CanBeGround;
        Surface = new(color.Lit(isKnown ? .8f : .66f), color.Lit(isKnown ? .5f : .42f), 16, color, 3, Lip: 4);
        _name.Term = Fish.Name;
        _level.Active = isKnown;
        if (Fish.IsFull) _level.Term = "Fishing/Max";
        else _level.Text = Words.Level(Fish.Level - 1);
        _copies.Text = $"{Fish.Copies}/{Fish.Need}";
        _gauge.Fill = Math.Min(1, (float)Fish.Copies / Fish.Need);
        _gauge.Filled = Looks.Bar(waits ? Style.Mint : Style.Sky);
        _badge.Active = waits;
    }
}
