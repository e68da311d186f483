/*
 * Plays each effect film in a loop inside a recycled grid sorted by name. The list hands a tile
 * its name through Show, and the tile then draws the film over its panel, at a moment taken from
 * the scene's clock.
 */
using Tarnwick.Art.Effects;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>The short films of light, each playing again and again.</summary>
sealed class FilmsPage : Node
{
    static readonly EffectFilms Films = new();

    public FilmsPage()
    {
        Fills = true;
        Add(new RecycledList<string, FilmTile>(static () => new FilmTile(), static (tile, name) => tile.Show(name))
        {
            Fills = true,
            RowHeight = 240,
            LeastTileWidth = 260,
            Items = [.. Films.Names.Order(StringComparer.Ordinal)],
        });
    }

    sealed class FilmTile : Node
    {
        readonly Label _name = new(Style.NoteLight, Align.Center) { Plain = true, Pin = new(.5f, 1, 0, -4) };
        EffectFilm? _film;

        public FilmTile()
        {
            Add(new Panel(Style.Hud) { Fills = true });
            Add(_name);
        }

        public void Show(string name)
        {
            _film = Films.Find(name);
            // Drops everything up to the first slash; without one, IndexOf gives -1 and the whole
            // name stays.
            _name.Text = name[(name.IndexOf('/') + 1)..];
        }

        protected override void OnFrame() => Parent?.Repaint();

        protected override void DrawOver(SKCanvas canvas)
        {
            if (_film is not { } film) return;
            float fit = Math.Min((Size.Width - 20) / film.Box.Width, (Size.Height - 40) / film.Box.Height);
            canvas.Save();
            // The film's middle lands 10 above the tile's, which leaves room for the name below.
            canvas.Translate(Size.Width / 2, (Size.Height - 20) / 2);
            canvas.Scale(fit);
            canvas.Translate(-film.Box.MidX, -film.Box.MidY);
            // The fraction of the current round: at 5 seconds a film of 2 seconds stands at .5.
            film.Paint(canvas, (float)(Scene.Clock.RealTime / film.Seconds % 1));
            canvas.Restore();
        }
    }
}
