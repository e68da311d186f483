using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>The ten places: two rows with levels, or one row while something else needs the room.</summary>
sealed class WornPlaces : Node
{
    const float Between = 8, TileHeight = 88, NarrowHeight = 62;

    readonly WornPlace[] _places;

    public WornPlaces(Action<ForgePlace> clicked)
    {
        _places = [.. ForgePlace.All.Select(place => Add(new WornPlace(place, () => clicked(place))))];
        IsNarrow = false;
    }

    public bool IsNarrow
    {
        get;
        set
        {
            field = value;
            Height = value ? NarrowHeight : 2 * TileHeight + Between;
        }
    }

    /// <param name="chosen">The one that is looked at, if any.</param>
    /// <param name="waiting">A light shows where one of these would be better.</param>
    public void Show(ForgeItem[] worn, ForgePlace? chosen, ForgeItem[] waiting)
    {
        foreach (var place in _places)
        {
            var item = worn[place.Place.Number];
            bool hasBetter = waiting.Any(other => other.Place == place.Place && other.Against(item).IsBetter);
            place.Show(item, place.Place == chosen, hasBetter, hasLevel: !IsNarrow && item.IsThere);
        }
    }

    protected override void LayOut(SKRect room)
    {
        int columns = IsNarrow ? _places.Length : _places.Length / 2;
        float width = (room.Width - Between * (columns - 1)) / columns, height = IsNarrow ? NarrowHeight : TileHeight;
        for (int i = 0; i < _places.Length; i++)
            _places[i].Arrange(i % columns * (width + Between), i / columns * (height + Between), width, height);
    }

    sealed class WornPlace : Button
    {
        readonly Sprite _picture = new();
        readonly Label _level = new(Style.NoteText with { Color = Style.Text }, Align.Center) { Name = "level", Plain = true };
        readonly Panel _better = new(new(Style.Mint.Lit(.2f), Style.Mint, 14, Style.White, 3))
        {
            Width = 28,
            Height = 28,
            Pin = new(1, 0, 6, -8),
            Content = [new IconView(Icon.Up, 20).Pinned(.5f, .5f)],
        };

        public WornPlace(ForgePlace place, Action clicked) : base(Style.Well, clicked)
        {
            Place = place;
            Name = $"place{place.Number}";
            Content = [_picture, _level, _better];
            Tip = () => new Panel(Style.Bubble) { Pad = new(18, 10), Content = [Words.Term(place.Title, Style.BodyText)] };
        }

        public ForgePlace Place { get; }

        public void Show(ForgeItem item, bool isChosen, bool hasBetter, bool hasLevel)
        {
            _better.Active = hasBetter;
            _picture.Picture = item.IsThere ? item.Picture : $"bx_set_1_{Place.Number + 1}";
            _picture.Color = item.IsThere ? default : Style.Unseen;
            _picture.Alpha = item.IsThere ? 1 : .28f;
            _level.Active = hasLevel;
            if (hasLevel) _level.Text = Words.Level(item.Level);
            var rim = item.IsThere ? item.Colour : Style.PaperLine;
            Surface = new(
                item.IsThere ? rim.Lit(.75f) : Style.Well.Top, item.IsThere ? rim.Lit(.5f) : Style.Well.Bottom, 14,
                isChosen ? Style.PlumDeep : rim, isChosen ? 5 : 3);
        }

        protected override void LayOut(SKRect room)
        {
            base.LayOut(room);
            float side = room.Height - (_level.Active ? 30 : 14), left = _level.Active ? 4 : room.MidX - side / 2;
            _picture.Arrange(left, room.MidY - side / 2, side, side);
            if (_level.Active) _level.Arrange(left + side, room.Top, room.Right - left - side - 5, room.Height);
        }
    }
}
