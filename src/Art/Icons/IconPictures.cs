using System.Collections.Frozen;
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>All icons by name. An icon fills a box of 64 around 0,0 and stays readable at 32.</summary>
public sealed class IconPictures : IPictureBook
{
    static readonly FrozenDictionary<string, Action<Ink>> Drawings = Collect().ToFrozenDictionary();

    public IEnumerable<string> Names => Drawings.Keys.Order(StringComparer.Ordinal);

    public Picture? Find(string name) =>
        Drawings.TryGetValue(name, out var draw) ? Picture.Around(64, 64, canvas => draw(new Ink(canvas) { Line = 2.6f, Relief = 4 })) : null;

    /// <summary>The name under which a general icon is found.</summary>
    public static string Name(Icon icon) => $"Icon.{icon}";

    public static void Draw(SKCanvas canvas, Icon icon, SKPoint centre, float size)
    {
        var ink = new Ink(canvas) { Line = 2.6f, Relief = 4 };
        ink.At(centre.X, centre.Y, 0, size / 64, () => Drawings[Name(icon)](ink));
    }

    static Dictionary<string, Action<Ink>> Collect()
    {
        var all = new Dictionary<string, Action<Ink>>();
        foreach (var set in new[] { Goods.All, Equipment.All, Places.All, Powers.All })
            foreach (var (icon, draw) in set) all.Add(Name(icon), draw);
        foreach (var family in new[] { NamedGoods.All, Weapons.All, Rings.All, ClassGear.All })
            foreach (var (name, draw) in family) all.Add(name, draw);
        return all;
    }
}
