/*
 * Gathers the pictures of goods and rewards, keyed by the exact names in which they are listed.
 * Most are a shared form from Tokens, such as a coin, key, ticket, card, soul or seal, given a
 * colour and an emblem; the rest are drawn in place. Small factories at the end turn a team, class
 * or rank number into a painting action, looking up colour and emblem in Marks or RankMarks.
 * Nothing is painted while the lists are built, only when an action is called with an Ink.
 */
using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Icons;

/// <summary>Every kind of goods, under the name that goods and rewards are listed with.</summary>
static class NamedGoods
{
    /// <summary>
    /// IconPictures puts these into one dictionary with many other sets. There a repeated name
    /// raises no error: the later entry wins, so a new name must be unique across all the sets.
    /// </summary>
    public static IEnumerable<KeyValuePair<string, Action<Ink>>> All =>
        [.. Currencies, .. Keys, .. Tickets, .. SummonCards, .. Souls, .. Materials.All, .. EventThings.All, .. Packs];

    /// <summary>
    /// The team numbers below are positions in Marks.Teams: 0 is the leaf, 5 the moon. Reordering
    /// that array would change these coins without any error.
    /// </summary>
    static Dictionary<string, Action<Ink>> Currencies => new()
    {
        ["coin"] = Goods.All[Icon.Gold],
        ["diamond"] = Goods.All[Icon.Diamond],
        ["heroCoin"] = Goods.All[Icon.HeroCoin],
        ["abilityDice"] = Goods.All[Icon.Dice],
        ["enchantStone"] = Goods.All[Icon.EnchantStone],
        ["forestCoin"] = TeamCoin(0),
        ["eastCoin"] = TeamCoin(1),
        ["southCoin"] = TeamCoin(2),
        ["mercenaryCoin"] = TeamCoin(3),
        ["empireCoin"] = TeamCoin(4),
        ["otherworldCoin"] = TeamCoin(5),
        ["randomCoin"] = ink =>
        {
            // TeamCoin returns an action, which is called at once with the same ink. The two rear
            // coins come first so that the front one overlaps them.
            ink.At(-9, -6, 0, .74f, () => TeamCoin(4)(ink));
            ink.At(10, -4, 0, .74f, () => TeamCoin(0)(ink));
            // The path M0,0Z has no area and leaves the face free for a written sign.
            ink.At(0, 8, 0, .76f, () => Tokens.Coin(ink, Gold, "M0,0Z"));
            ink.Write("?", 0, 8, 1.05f, SKColors.White);
        },
        ["mileage"] = ink => { Tokens.Coin(ink, Teal, "M0,0Z"); ink.Write("M", 0, 0, 1.1f, Cream); },
        ["eventPoint"] = ink => { Tokens.Plaque(ink, Pink, "M0,0Z"); ink.Write("P", 0, 0, 1.3f, Cream); },
        ["EventCoin"] = ink => Tokens.Plaque(ink, Orange, Marks.Ring),
        ["halfGameMoney"] = ink => Tokens.Plaque(ink, Orange, Marks.Ring),
        ["tokenOfCourage"] = ink =>
        {
            // The crossed ribbons come before the shield, whose upper edge covers their lower
            // ends.
            ink.Shape("M-17,-30 L-3,-30 L5,-8 L-7,-4Z M17,-30 L3,-30 L-5,-8 L7,-4Z", Red);
            ink.Shape("M0,-10 L18,-4 C18,14 12,24 0,31 C-12,24 -18,14 -18,-4Z", Gold);
            // A flat mark has no outline, so the wolf looks stamped into the gold.
            ink.FlatMark(Marks.Wolf, 0, 9, .86f, Wood.Shaded(.3f));
        },
        ["exp"] = ink =>
        {
            // The trailing streaks lie behind the star, which is drawn over their upper ends.
            ink.Patch("M-30,24 L-8,-8 L8,8Z M-30,4 L-14,-8 L-6,2Z M-10,29 L4,10 L11,17Z", Blue.Lit(.35f));
            ink.Mark(Marks.Star, 7, -6, 1.75f, Blue, 14);
        },
    };

    /// <summary>
    /// Each key has its own bow outline as well as its own colours and emblem, which tells them
    /// apart at a small size. The cube's emblem is four squares written as one path.
    /// </summary>
    static Dictionary<string, Action<Ink>> Keys => new()
    {
        ["treasureIslandKey"] = ink => Tokens.Key(ink, Gold, "M-15,0 A15,15 0 1,1 15,0 A15,15 0 1,1 -15,0Z", Wood.Shaded(.3f), Marks.Crown),
        ["soulKey"] = ink => Tokens.Key(ink, Violet, "M0,-17 C12,-10 18,0 12,9 Q0,18 -12,9 C-18,0 -12,-10 0,-17Z", Cream, Marks.Drop),
        ["mineKey"] = ink => Tokens.Key(ink, Steel, "M-8,-15 L8,-15 L16,-3 L8,13 L-8,13 L-16,-3Z", Orange, Marks.Gem),
        ["landOfTrialsKey"] = ink => Tokens.Key(ink, Red, "M-16,-15 L-6,-11 L0,-17 L6,-11 L16,-15 L13,7 L0,15 L-13,7Z", Cream, Marks.Skull),
        ["cubeKey"] = ink => Tokens.Key(ink, Cream, "M-14,-14 L14,-14 L14,14 L-14,14Z", Red, "M-9,-9 h7 v7 h-7Z M3,-9 h7 v7 h-7Z M-9,3 h7 v7 h-7Z M3,3 h7 v7 h-7Z"),
        ["exploreKey"] = ink => Tokens.Key(ink, Green, "M-15,0 A15,15 0 1,1 15,0 A15,15 0 1,1 -15,0Z", Cream, Marks.Spark),
    };

    /// <summary>
    /// Tickets share one form, so only colour and emblem separate them; check both against the
    /// others when adding one.
    /// </summary>
    static Dictionary<string, Action<Ink>> Tickets => new()
    {
        ["characterTicket"] = ink => Tokens.Ticket(ink, Red, Marks.Heart),
        ["pickupTicket"] = ink => Tokens.Ticket(ink, Gold.Shaded(.12f), Marks.Star),
        ["skillTicket"] = ink => Tokens.Ticket(ink, Violet, Marks.Bolt),
        ["weaponTicket"] = ink => Tokens.Ticket(ink, Blue, Marks.Sword),
        ["accessoryTicket"] = ink => Tokens.Ticket(ink, Green, Marks.Ring),
        ["equipmentTicket"] = ink =>
        {
            // Joins the accessory and the weapon ticket. The green one is tilted and drawn first,
            // so that it shows behind the blue one.
            ink.At(3, -7, 10, .88f, () => Tokens.Ticket(ink, Green, Marks.Ring));
            ink.At(-3, 7, 0, .88f, () => Tokens.Ticket(ink, Blue, Marks.Sword));
        },
        ["ClassEquipTicket"] = ink => Tokens.Ticket(ink, Teal, Marks.Hat),
        ["SetChangeTicket"] = ink => Tokens.Ticket(ink, Night, "M-12,-3 A12,12 0 0,1 8,-9 L11,-13 L13,-1 L2,-3 L5,-6 A8,8 0 0,0 -8,-1Z M12,3 A12,12 0 0,1 -8,9 L-11,13 L-13,1 L-2,3 L-5,6 A8,8 0 0,0 8,1Z"),
        ["mini2Coin"] = ink => Tokens.Ticket(ink, Pink, Marks.Note),
    };

    /// <summary>
    /// RankCard takes a position in RankMarks.Names, TeamCard one in Marks.Teams. Two names lead to
    /// the empire card, as both are listed.
    /// </summary>
    static Dictionary<string, Action<Ink>> SummonCards => new()
    {
        ["cSummonTicket"] = RankCard(1),
        ["rSummonTicket"] = RankCard(3),
        ["srSummonTicket"] = RankCard(4),
        ["urSummonTicket"] = RankCard(5),
        ["urForestSummonTicket"] = TeamCard(0),
        ["urEastSummonTicket"] = TeamCard(1),
        ["urSouthSummonTicket"] = TeamCard(2),
        ["urMercenaryTicket"] = TeamCard(3),
        ["empireurTicket"] = TeamCard(4),
        ["urEmpireSummonTicket"] = TeamCard(4),
        ["urOtherWorldSummonTicket"] = TeamCard(5),
        ["urOldSummonTicket"] = ink => Tokens.Card(ink, Sand, Wood, face =>
        {
            // Text and star share the face: one is centred 9 above the middle, the other 10 below.
            face.Write("UR", 0, -9, .72f, Wood.Shaded(.4f));
            face.At(0, 10, 0, .8f, () => face.Patch(Marks.Star, Wood));
        }),
    };

    /// <summary>
    /// Souls and seals of a class use the same number, a position in Marks.Classes, so both show
    /// the same colour and emblem.
    /// </summary>
    static Dictionary<string, Action<Ink>> Souls => new()
    {
        ["warriorSoul"] = ClassSoul(0),
        ["commanderSoul"] = ClassSoul(1),
        ["wizardSoul"] = ClassSoul(2),
        ["heroSoul"] = ink => Tokens.Soul(ink, Gold, Marks.Heart),
        ["fightSoul"] = ink =>
        {
            // The horns run out to a width of 0 at the tip and are drawn before the flame, which
            // covers their base.
            ink.Twice(() => ink.Taper(Dark, (13, -8, 6), (25, -17, 4), (23, -30, 0)));
            ink.Shape("M0,-24 C8,-12 24,-6 22,10 C20,26 8,30 0,30 C-8,30 -20,26 -22,10 C-24,-6 -8,-12 0,-24Z", Red);
            ink.Patch("M0,-8 C5,0 14,4 13,13 C11,23 5,26 0,26 C-5,26 -11,23 -13,13 C-14,4 -5,0 0,-8Z", Gold);
        },
        ["warriorStone"] = ClassSeal(0),
        ["commanderStone"] = ClassSeal(1),
        ["wizardStone"] = ClassSeal(2),
        ["seal"] = ink => Tokens.Seal(ink, Gold, Marks.Star),
        ["classStone"] = ink => { Tokens.Seal(ink, Teal, "M0,0Z"); ink.Write("?", 0, 1, 1.3f, Cream); },
        ["puriSoul"] = ink =>
        {
            // Mark keeps the outline at its usual width although the splinter is enlarged 2.05
            // times; the small piece next to it thus gets an equal line.
            ink.Mark("M0,-14 L4,-4 L14,-4 L6,2 L2,0 L3,6 L-2,6 L-8,12 L-6,2 L-14,-4 L-4,-4Z", -3, 3, 2.05f, Teal.Lit(.3f), -10);
            ink.Mark("M-4,-4 L5,-5 L6,4 L-2,6Z", 17, 18, 1.1f, Teal.Lit(.3f));
            ink.Sparkle(-6, -2, .7f);
        },
    };

    static Dictionary<string, Action<Ink>> Packs => new()
    {
        ["bluePack"] = Pack(Blue, Cream),
        ["redPack"] = Pack(Red, Gold),
        ["goldPack"] = Pack(Gold, Red),
    };

    /// <summary>
    /// The array is read when the coin is painted, so a team number outside it fails only then, not
    /// when the list is built.
    /// </summary>
    static Action<Ink> TeamCoin(int team) => ink => Tokens.Coin(ink, Marks.Teams[team].Color, Marks.Teams[team].Mark);

    static Action<Ink> ClassSoul(int kind) => ink => Tokens.Soul(ink, Marks.Classes[kind].Color, Marks.Classes[kind].Mark);

    static Action<Ink> ClassSeal(int kind) => ink => Tokens.Seal(ink, Marks.Classes[kind].Color, Marks.Classes[kind].Mark);

    /// <summary>
    /// A rank of one letter is written at 1.3, a longer one at .74 so that it takes less of the
    /// card's width.
    /// </summary>
    static Action<Ink> RankCard(int rank) => ink => Tokens.Card(ink, RankMarks.Color(rank), Cream, face =>
        face.Write(RankMarks.Names[rank], 0, 0, RankMarks.Names[rank].Length > 1 ? .74f : 1.3f, SKColors.White, 5.5f));

    /// <summary>
    /// The emblem is patched flat in cream, through the ink that Card passes to the action.
    /// </summary>
    static Action<Ink> TeamCard(int team) => ink => Tokens.Card(ink, Marks.Teams[team].Color, Gold, face =>
        face.At(0, 0, 0, 1.05f, () => face.Patch(Marks.Teams[team].Mark, Cream)));

    /// <summary>
    /// The ribbon colour serves handle, band and star alike, so it should stand out against the
    /// bag's colour.
    /// </summary>
    static Action<Ink> Pack(SKColor color, SKColor ribbon) => ink =>
    {
        ink.Shape("M-22,-8 L22,-8 L26,28 L-26,28Z", color);
        ink.Wire("M-10,-8 C-10,-28 10,-28 10,-8", ribbon, 4);
        // The bag is about 23.3 wide to each side at this height and the band 24, so the band
        // covers the bag's side lines.
        ink.Patch("M-24,4 L24,4 L25,11 L-25,11Z", ribbon);
        // Shape gives the star an outline, without which it would merge with the band of the same
        // colour.
        ink.At(0, 8, 0, .95f, () => ink.Shape(Marks.Star, ribbon));
    };
}
