/*
 * Sorts a book's picture names ordinally and shows them in a recycled list, which makes tiles with
 * one callback and fills them with another. A tile gets its size once and its name through Show.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Every picture of one book with its name.</summary>
sealed class PicturesPage : Node
{
    public PicturesPage(IPictureBook book, float size = 100)
    {
        Fills = true;
        Add(new RecycledList<string, PictureTile>(() => new PictureTile(size), static (tile, name) => tile.Show(name))
        {
            Fills = true,
            RowHeight = size + 26,
            LeastTileWidth = size + 10,
            Items = [.. book.Names.Order(StringComparer.Ordinal)],
        });
    }

    sealed class PictureTile : Node
    {
        readonly Sprite _picture;
        readonly Label _name = new(Style.NoteText, Align.Center) { Plain = true, Height = 22 };

        public PictureTile(float size)
        {
            _picture = new Sprite { Width = size, Height = size };
            Add(new Column { Fills = true, Items = Align.Center, Content = [_picture, _name] });
        }

        public void Show(string name)
        {
            _picture.Picture = name;
            // Keeps what follows the last slash: "a/b" gives "b". Without a slash LastIndexOf
            // gives -1, so the slice starts at 0.
            _name.Text = name[(name.LastIndexOf('/') + 1)..];
        }
    }
}
