using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boards;

/// <summary>A board's picture with the way to its next star at the foot.</summary>
sealed class BoardSky : Node
{
    /// <summary>How long a spark flies from the button to its star.</summary>
    public const float FlightSeconds = .4f;

    const float Radius = 18, SparkSize = 46;

    readonly GrowthBoard _board;
    readonly BoardPicture _picture;
    readonly BoardSparks _sparks;
    readonly Label _way = new(Style.NoteLight) { Name = "way" };
    readonly Gauge _gauge = Looks.Gauge(Style.Honey, 14, groove: Style.PictureGroove).Sized(96, 14);

    /// <param name="beside">Stands at the right of the foot.</param>
    public BoardSky(GrowthBoard board, Node? beside)
    {
        _board = board;
        _picture = new BoardPicture(board.Name, .9f, 24, Radius) { Fills = true, LightAfter = FlightSeconds };
        _sparks = new BoardSparks(_picture) { Fills = true };
        var foot = new Row { Height = 46, Pad = new(16, 0), Gap = 10, Content = [new IconView(Icon.Star, 26), _way, _gauge, new Node { Grow = 1 }, beside] };
        Content = [_picture, _sparks, new PictureFoot(84, Radius), new Column { Fills = true, Along = Align.End, Content = [foot] }];
    }

    public void Show(bool works)
    {
        bool waits = _board.Waiting != null;
        _picture.Shade = works ? default : Style.Idle;
        _picture.Show(_board.Lit);
        _sparks.Active = works;
        _sparks.Show(_board.Lit, _board.Next?.Number, waits);
        _gauge.Active = _board.Next != null && !waits;
        if (_board.Next is not { } next)
        {
            (_way.Term, _way.Values) = ("Boards/AllLit", []);
            return;
        }
        int left = next.OpensAt - _board.Level, from = next.Number == 0 ? 0 : _board[next.Number - 1].OpensAt;
        (_way.Term, _way.Values) = waits ? ("Boards/StarWaits", [next.Number + 1]) : ("Boards/ToStar", new object?[] { next.Number + 1, left });
        _gauge.Fill = Math.Clamp((_board.Level - from) / (float)Math.Max(1, next.OpensAt - from), 0, 1);
    }

    /// <summary>A spark flies to a star that was lit just now, and bursts there.</summary>
    public void Send(Node button, int star)
    {
        var (from, here, to) = (button.BoundsOnCanvas, BoundsOnCanvas, _picture.PlaceOf(star));
        var spark = Add(new IconView(Icon.Star, SparkSize) { X = from.MidX - here.Left - SparkSize / 2, Y = from.MidY - here.Top - SparkSize / 2 });
        spark.MoveTo(to.X - SparkSize / 2, to.Y - SparkSize / 2, FlightSeconds, Ease.InOutQuad).Then(() =>
        {
            spark.Destroy();
            var burst = Add(new Node { Width = 0, Height = 0, X = to.X, Y = to.Y });
            FilmBurst.Play(burst, "Gear/Awaken", .5f);
        });
    }
}
