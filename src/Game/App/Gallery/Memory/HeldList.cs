/*
 * Shows held things in recycled rows, with their count and sum above and a note in place of rows
 * when there are none. The owner calls Show with a fresh array after measuring; the rows pass a
 * thing's name to the giveBack callback.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>All things of one kind that are held, under their sum.</summary>
sealed class HeldList : Panel
{
    readonly Label _sum = new(Style.NoteText, Align.End) { Plain = true };
    readonly Label _none = Words.Term("Gallery/NothingHeld", Style.SoftText, Align.Center);
    readonly RecycledList<Held, HeldRow> _rows;
    long _most;

    public HeldList(string title, SKColor color, bool isSound, Action<string> giveBack) : base(Style.Well)
    {
        Pad = new(14, 12);
        _rows = new(() => new HeldRow(color, isSound, giveBack), (row, held) => row.Show(held, _most))
        {
            Fills = true,
            RowHeight = HeldRow.RowHeight,
            Gap = 6,
            Pad = new(0, 0, 18, 0),
            Bar = Style.Track,
        };
        Add(new Column
        {
            Gap = Style.Gap,
            Content =
            [
                new Row { Content = [Words.Term(title, Style.HeadingText).Growing(), _sum] },
                new Node { Grow = 1, Content = [_rows, _none.Pinned(.5f, .4f)] },
            ],
        });
    }

    /// <param name="held">The largest first.</param>
    /// <param name="thousands">Their sum in thousands of bytes.</param>
    public void Show(Held[] held, long thousands)
    {
        // Relies on the largest coming first: every gauge is a share of it, so 3 MB under a
        // largest of 6 MB fills half.
        _most = held is [var largest, ..] ? largest.Bytes : 0;
        _none.Active = held.Length == 0;
        _sum.Text = $"{Words.Whole(held.Length)} · {Words.Whole(thousands)} KB";
        // Comes after _most is set, since filling a row reads it.
        _rows.Items = held;
    }
}
