/*
 * Lets the player move between the fishing places and shows how many of the fish biting here have
 * been found. A click on a round goes to Choose, which asks the water for a visit; the look
 * follows through Write, called when one of the watched values changes. Each round remembers the
 * state it last painted and repaints its rim only when that differs.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Art.Waters;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>The four waters; the one where she fishes has its name beside it.</summary>
sealed class PlaceBar : Panel
{
    readonly Round[] _rounds;
    readonly Label _name = new(Style.HeadingLight) { Name = "water" }, _found = new(Style.NoteLight) { Name = "found" };
    readonly FishingTrip _trip;

    public PlaceBar(FishingTrip trip) : base(Style.Hud with { Radius = 40 })
    {
        _trip = trip;
        Height = 80;
        _rounds = [.. Water.Places.Select(water => new Round(water, () => Choose(water)))];
        Add(new Row { Pad = new(10, 8, 26, 8), Gap = 10, Content = [.. _rounds, new Column { Pad = new(6, 0, 0, 0), Content = [_name, _found] }] });
        var player = DB_PlayerGameData.Ins;
        this.Follows([player.fishMap, player.fishingLev, player.stageClearIndex, DataChanged.OnFishingChanged], Write);
    }

    void Choose(Water water)
    {
        // A line in the water comes first: nobody moves while it is out, whatever the water needs.
        // After that a refused visit tells what is missing, and a granted one needs no call here,
        // as the bar follows the values in its constructor.
        if (_trip.IsLineOut) UI_Controller.Ins.ShowToast(TD.Text("Fishing/LineIsOut"));
        else if (!water.Visit()) UI_Controller.Ins.ShowToast(water.Needs);
    }

    void Write()
    {
        foreach (var round in _rounds) round.Write();
        var here = Water.Present;
        _name.Term = here.Name;
        _found.Term = "Fishing/Found";
        // Both numbers count the fish that bite here, which need not be the water's own list.
        _found.Values = [here.Biting.Count(static fish => fish.IsFound), here.Biting.Count()];
    }

    sealed class Round : Button
    {
        const float Edge = 64, Radius = 29;

        readonly Water _water;
        readonly Painting _rim;
        readonly Node _lock;
        (bool IsHere, bool IsOpen) _shown;

        public Round(Water water, Action clicked) : base(Surface.None, clicked)
        {
            _water = water;
            Name = water.Name;
            Width = Height = Edge;
            var look = Style.NoteLight with { Color = Style.White, OutlineWidth = 2.5f };
            // Under the lock stands the stage that opens the water, or level 10 for a water
            // without a stage.
            var opens = water.Stage > 0 ? Words.Plain(Words.Whole(water.Stage), look, Align.Center) : Words.Term("Kit/Lv", look, Align.Center, 10);
            _rim = new Painting(Paint, 6) { Fills = true };
            _lock = new Node
            {
                Fills = true,
                Content =
                [
                    new IconView(Icon.Lock, 28).Pinned(.5f, .2f),
                    opens.Pinned(.5f, .9f),
                ],
            };
            Content = [new Heart(water.Number - 1) { Fills = true }, _rim, _lock];
        }

        public void Write()
        {
            // Nothing is done while the pair is unchanged. The first call is right too: _shown
            // starts as not here and closed, which is how the lock and rim begin.
            var now = (_water == Water.Present, _water.IsOpen);
            if (now == _shown) return;
            _shown = now;
            _lock.Active = !_water.IsOpen;
            _rim.PaintAnew();
        }

        void Paint(Ink ink, SKSize size)
        {
            // Shades the round while its water is closed; the rim is then drawn over that, thick
            // and honey where she fishes, thin and pale elsewhere.
            if (!_shown.IsOpen) ink.Dot(Edge / 2, Edge / 2, Radius, Radius, Style.PlumDeep.WithAlpha(150));
            ink.Canvas.DrawCircle(Edge / 2, Edge / 2, Radius, Pens.Stroke(_shown.IsHere ? Style.Honey : Style.White.WithAlpha(150), _shown.IsHere ? 6 : 3));
        }
    }

    /// <summary>A whole water is in it, so it is painted on another thread.</summary>
    sealed class Heart(int water) : Node
    {
        /// <summary>
        /// Counts from 0, unlike Water.Number, and the name is the key under which the picture is
        /// kept, so it must differ for each water.
        /// </summary>
        readonly string _name = $"water/{water}";

        protected override void Draw(SKCanvas canvas)
        {
            using var stamps = new Stamps(canvas);
            stamps.Put(Scene.Pictures.Get(_name, Waters.Rounds[water], Density), 0, 0);
        }
    }
}
