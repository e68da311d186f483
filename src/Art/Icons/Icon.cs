namespace Tarnwick.Art.Icons;

/// <summary>Icons that screens ask for by what they mean; those of single goods and items are found by name.</summary>
public enum Icon
{
    // things
    Gold, Diamond, HeroCoin, EnchantStone, Ticket, Key, Potion, Elixir, Scroll, Egg, Feather, Honey, Apple, Crystal, Gift, Chest, Ore, Dice,
    Sword, Axe, Bow, Wand, Tome, Shield, Helmet, Armour, Gloves, Boots, Ring, Necklace, Cloak, Crown, Belt, Charm,

    // where the menus lead
    Heroes, Growth, Summon, Dungeon, Forge, Pets, Shop, Calendar, Mail, Trophy, Map, Wheel, Offer, Festival, Pass, Menu,
    Tree, Purification, FightingSoul, Slate, Orbs, ClassGear, Essence, Collection, Achievements, Fate, Fishing,
    Settings, Notice, Coupon, PowerSaving, Boosts, Profile, Help, Community, Invite, SoulBox, SevenDays, Collaboration, PurchaseDays, Seals, Teams, Abilities,
    Exploration, TreasureIsland, SoulTower, TeamDungeon, Mine, Trials, DiceDungeon, WorldRaid,

    // what a fight is made of
    Flame, Slash, Frost, Bolt, Heal, Meteor, Ward, Arrows, Target, Clover, Heart, Boot, Boss, Reload,
    BrokenShield, Evasion, Hourglass, GoldGain, ExpGain, ItemGain, Power,

    // marks on windows and controls
    Close, Question, Info, Alert, Lock, Check, Plus, Minus, Left, Right, Up, Down, Better, Worse, Swap, Search, Edit, Trash, Copy,
    Sound, SoundOff, Music, MusicOff, Play, Pause, Skip, Clock, Chat, Send, Globe, Eye, Expand, Shrink, Exit, Star, StarOff, Link, Full, Taken, Ad, Unlocked,
}
