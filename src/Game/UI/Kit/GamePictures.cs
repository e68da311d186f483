using Tarnwick.Art.Backdrops;
using Tarnwick.Art.Boards;
using Tarnwick.Art.Effects;
using Tarnwick.Art.Heroines;
using Tarnwick.Art.Icons;
using Tarnwick.Art.Illustrations;
using Tarnwick.Art.Maps;
using Tarnwick.Art.Monsters;
using Tarnwick.Art.Monsters.Bosses;
using Tarnwick.Art.Packs;
using Tarnwick.Art.Places;
using Tarnwick.Art.Tower;

namespace Tarnwick.Game.UI;

/// <summary>All books of pictures and of living figures, in the order they are asked.</summary>
public static class GamePictures
{
    static readonly HeroinePictures Heroines = new();
    static readonly MonsterPictures Monsters = new();

    public static readonly IPictureBook[] Books =
    [
        new IconPictures(), Heroines, new EffectPictures(), Monsters, new PlacePictures(), new BackdropPictures(), new IllustrationPictures(),
        new PackPictures(), new Showpieces(), new BoardPictures(), new MapPictures(), new FogPictures(), new RaidFaces(),
    ];

    public static readonly IFigureBook[] Figures = [Heroines, Monsters, new IllustrationFigures()];

    public static Figure? Figure(string name) => Figures.Select(book => book.Find(name)).FirstOrDefault(static figure => figure != null);
}
