using System.Collections.Frozen;
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>All icons by name. An icon fills a box of 64 around 0,0 and stays readable at 32.</summary>
public sealed class IconPictures : IPictureBook
{
    internal static readonly FrozenDictionary<Icon, Action<Ink>> General =
        new[] { Goods.All, Equipment.All, Places.All, Growths.All, Services.All, Dungeons.All, Powers.All, Stats.All, Signs.All }
            .SelectMany(set => set).ToFrozenDictionary();

    static readonly FrozenDictionary<string, Picture> Pictures = Drawings()
        .Select(entry => KeyValuePair.Create(entry.Key, Picture.Around(64, 64, canvas => Fitting.Paint(canvas, entry.Value))))
        .Concat(Stars.All)
        .ToFrozenDictionary();

    public IEnumerable<string> Names => Pictures.Keys;

    public Picture? Find(string name) => Pictures.GetValueOrDefault(name) ?? HeroineSkillIcons.Find(name);

    /// <summary>Other pictures leave some room around them, and need more of it.</summary>
    public static bool Has(string name) => Pictures.ContainsKey(name);

    /// <summary>The name under which a general icon is found.</summary>
    public static string Name(Icon icon) => $"Icon.{icon}";

    static IEnumerable<KeyValuePair<string, Action<Ink>>> Drawings() =>
    [
        .. General.Select(entry => KeyValuePair.Create(Name(entry.Key), entry.Value)),
        .. NamedGoods.All, .. Boxes.All, .. RankMarks.All, .. TeamMarks.All,
        .. Weapons.All, .. Rings.All, .. ClassGear.All, .. ForgeItems.All, .. ForgeTools.All, .. GradeFrames.All,
        .. Skills.All, .. Orbs.All, .. FishBook.All, .. FishingTackle.All, .. PetTiles.All,
        .. Features.All, .. TradingGoods.All, .. RepeatedGifts.All,
    ];
}
