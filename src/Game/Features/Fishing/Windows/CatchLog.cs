using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>What this stay has brought, a row for each kind of fish.</summary>
sealed class CatchLog : Column
{
    const float RowHeight = 61, LandSeconds = .18f, Fall = -26, Apart = .06f;

    readonly FishingTrip _trip;
    readonly Label _sum = new(Style.SoftText) { Name = "caught" };
    readonly Column _rows = new() { Gap = 7 };
    readonly Label _none = new(Style.SoftText, Align.Center) { Term = "Fishing/NothingYet", Wraps = true, Pin = new(.5f, .3f), Width = 300 };

    public CatchLog(FishingTrip trip)
    {
        _trip = trip;
        Gap = 10;
        Content =
        [
            new Row { Height = 32, Content = [Words.Term("Fishing/JustCaught", Style.HeadingText).Growing(), _sum] },
            new Node { Grow = 1, Content = [_none, new ScrollView(_rows) { Fills = true }] },
        ];
    }

    public void Write()
    {
        int kinds = _trip.Log.Count;
        (_sum.Term, _sum.Values) = ("Fishing/Caught", [_trip.Log.Sum(static caught => caught.Count)]);
        _none.Active = kinds == 0;
        while (_rows.Kids.Count < kinds) _rows.Add(new Line());
        for (int i = 0; i < _rows.Kids.Count; i++)
        {
            _rows.Kids[i].Active = i < kinds;
            if (i < kinds) ((Line)_rows.Kids[i]).Show(_trip.Log[i]);
        }
    }

    /// <summary>A series is over: its rows land one by one.</summary>
    public void Land()
    {
        for (int i = 0; i < _trip.Log.Count; i++)
        {
            var line = _rows.Kids[i];
            (line.ShiftY, line.Alpha) = (Fall, 0);
            line.Run(LandLater(line, i * Apart));
        }
    }

    static IEnumerator<Wait> LandLater(Node line, float seconds)
    {
        yield return Wait.RealSeconds(seconds);
        line.ShiftTo(0, 0, LandSeconds);
        line.FadeTo(1, LandSeconds);
    }

    sealed class Line : Panel
    {
        readonly Panel _ground = new(Surface.None) { Width = 51, Height = 51 };
        readonly IconView _fish = new IconView("", 46).Pinned(.5f, .5f), _rarity = new("", 38);
        readonly Label _name = new(Style.BodyText) { Name = "name", Grow = 1 }, _count = new(Style.BodyText, Align.End) { Plain = true, Width = 50 };

        public Line() : base(Style.Card)
        {
            Height = RowHeight;
            _ground.Add(_fish);
            Add(new Row { Fills = true, Pad = new(8, 5, 14, 5), Gap = Style.Gap, Content = [_ground, _name, _rarity, _count] });
        }

        public void Show(FishingTrip.Caught caught)
        {
            var fish = caught.Fish;
            _ground.Surface = Style.Patch(RankMarks.Color(fish.Rarity.Number));
            _fish.Picture = fish.Picture;
            _rarity.Picture = fish.Rarity.Picture;
            _name.Term = fish.Name;
            _count.Text = $"×{caught.Count}";
        }
    }
}
