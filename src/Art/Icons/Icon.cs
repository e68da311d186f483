namespace Tarnwick.Art.Icons;

/// <summary>Icons that screens ask for by what they mean; those of single goods and items are found by name.</summary>
public enum Icon
{
    Gold, Diamond, HeroCoin, EnchantStone, Ticket, Key, Potion, Elixir, Scroll, Egg, Feather, Honey, Apple, Crystal, Gift, Chest,
    Sword, Axe, Bow, Wand, Tome, Shield, Helmet, Armour, Gloves, Boots, Ring, Necklace, Cloak, Crown, Belt, Charm,
    Heroes, Growth, Summon, Dungeon, Forge, Pets, Shop, Calendar, Mail, Trophy, Map,
    Flame, Slash, Frost, Bolt, Heal, Meteor, Ward, Arrows, Target, Clover, Heart, Boot, Boss,
    Reload, Lock, Ore, Dice, Wheel, Offer, Festival, Pass, Menu,
}
