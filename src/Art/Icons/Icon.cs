using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

public enum Icon
{
    Gold, Diamond, HeroCoin, EnchantStone, Ticket, Key, Potion, Elixir, Scroll, Egg, Feather, Honey, Apple, Crystal, Gift, Chest,
    Sword, Axe, Bow, Wand, Tome, Shield, Helmet, Armour, Gloves, Boots, Ring, Necklace, Cloak, Crown, Belt, Charm,
    Heroes, Growth, Summon, Dungeon, Forge, Pets, Shop, Calendar, Mail, Trophy, Map,
    Flame, Slash, Frost, Bolt, Heal, Meteor, Ward, Arrows, Target, Clover, Heart, Boot, Boss,
    Reload, Lock, Ore, Dice, Wheel, Offer, Festival, Pass, Menu,
}

/// <summary>Finds the drawing of an icon. An icon fills a box of 64 around 0,0 and stays readable at 32.</summary>
public static class IconArt
{
    static readonly Dictionary<Icon, Action<Ink>> Drawings = new[] { Goods.All, Equipment.All, Places.All, Powers.All }
        .SelectMany(set => set)
        .ToDictionary(entry => entry.Key, entry => entry.Value);

    public static void Draw(SKCanvas canvas, Icon icon, SKPoint centre, float size)
    {
        var ink = new Ink(canvas) { Line = 2.6f, Relief = 4 };
        ink.At(centre.X, centre.Y, 0, size / 64, () => Drawings[icon](ink));
    }
}
