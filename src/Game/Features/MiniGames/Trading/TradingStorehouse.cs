/*
 * Lists the goods she holds and offers more room. There is one row for each good, made at the
 * start in the order of TradingGood.All, so that a good's Number finds its row; sorting changes
 * the Order of the rows and not the array. Show first lets the rows update themselves and then
 * sorts, because the sort reads what they have just set. MoveUp changes only an age, so its effect
 * is seen at the next Show.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>All that she holds, and more room for money. What sells today is at the top, then what was bought last.</summary>
sealed class TradingStorehouse : Panel
{
    const float Away = 640, EnterSeconds = .35f;

    readonly Label _used = new(Style.HeadingText, Align.End) { Name = "used", Plain = true };
    readonly Gauge _share = UI.Looks.Gauge(Style.Violet, 20);
    readonly TradingStoreRow[] _rows;
    readonly Column _list = new() { Gap = Style.RowGap };
    readonly Node _empty;
    readonly DeedButton _room;

    public TradingStorehouse(Action<TradingGood> choose, Action enlarge) : base(Style.Window with { Radius = 24, Shadow = 14 })
    {
        Solid = true;
        _rows = [.. TradingGood.All.Select(good => _list.Add(new TradingStoreRow(good, choose)))];
        _empty = new Column
        {
            Pin = new(.5f, .42f),
            Width = 400,
            Gap = Style.Margin,
            Items = Align.Center,
            Content =
            [
                new IconView(Icon.Chest, 130) { Color = Style.Unseen, Alpha = .25f },
                new Label(Style.SoftText, Align.Center) { Term = "MiniGame/Trading/Empty", Wraps = true },
            ],
        };
        // The price shown comes from the constant that EnlargeStore charges, so the two can't
        // drift apart.
        _room = new DeedButton("", Style.Violet, enlarge) { Name = "room", Width = 176, Goods = new(GoodsType.Gold, TradingRound.RoomPrice) };
        Add(new Column
        {
            Fills = true,
            Pad = new(18, 14, 18, 16),
            Gap = Style.Gap,
            Content =
            [
                new Row { Height = 40, Content = [Words.Term("MiniGame/Trading/Storehouse", Style.TitleText).Growing(), _used] },
                _share,
                new Node { Grow = 1, Content = [new ScrollView(_list) { Fills = true }, _empty] },
                new Row
                {
                    Height = 62,
                    Gap = Style.Gap,
                    Content =
                    [
                        new Column
                        {
                            Grow = 1,
                            Along = Align.Center,
                            Content =
                            [
                                Words.Term("MiniGame/Trading/MoreRoom", Style.BodyText, Align.Start, TradingRound.MoreRoom),
                                Words.Term("MiniGame/Trading/CountsAsPaid", Style.NoteText),
                            ],
                        },
                        _room,
                    ],
                },
            ],
        });
    }

    /// <summary>It comes from the side when the game begins.</summary>
    public void Enter()
    {
        Active = true;
        // Put aside first, so that the shift back to 0 has a way to go.
        ShiftX = Away;
        this.ShiftTo(0, 0, EnterSeconds, Ease.OutCubic);
    }

    /// <summary>
    /// At a first purchase the row is still hidden when its picture is asked for, since
    /// TradingWorld redraws the store only after starting the effect.
    /// </summary>
    public Node PictureOf(TradingGood good) => _rows[good.Number].Picture;

    /// <summary>It was bought just now.</summary>
    public void MoveUp(TradingGood good) => _rows[good.Number].Age = _rows.Min(static row => row.Age) - 1;

    public void Show(TradingRound round, TradingGood? chosen)
    {
        _used.Text = $"{round.Store.Used} / {round.Store.Room}";
        // Without the cast this would be a whole-number division, 0 until the store is full. Room
        // starts at 100 and only grows, so it isn't 0.
        _share.Fill = (float)round.Store.Used / round.Store.Room;
        _empty.Active = round.Store.Used == 0;
        _room.Interactable = round.Money >= TradingRound.RoomPrice;
        // With nothing chosen the comparison is false for each row.
        for (int i = 0; i < _rows.Length; i++) _rows[i].Show(round, chosen?.Number == i);
        // False sorts before true, so rows that can be sold come first. Ages start at 0 and each
        // purchase takes one less than the lowest: the first gets -1, the next -2 and stands above
        // it. Equal ages keep the order of the goods.
        var sorted = _rows.OrderBy(static row => !row.Interactable).ThenBy(static row => row.Age).ToArray();
        for (int i = 0; i < sorted.Length; i++) sorted[i].Order = i;
    }
}
