using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>The 120 forged items: ten places on the body in twelve grades. Grade gives material and crest, craft the cut.</summary>
static class ForgeItems
{
    static readonly Action<Ink, ForgeGrade>[] Slots =
    [
        ForgeArms.Sword, ForgeArms.Helmet, ForgeArms.Gloves, ForgeArms.Armour, ForgeWear.Cloak,
        ForgeWear.Boots, ForgeWear.Ring, ForgeWear.Necklace, ForgeWear.Belt, ForgeWear.Charm,
    ];

    public static IEnumerable<KeyValuePair<string, Action<Ink>>> All =>
        from grade in ForgeGrade.All
        from slot in Enumerable.Range(0, Slots.Length)
        select KeyValuePair.Create<string, Action<Ink>>($"bx_set_{grade.Number + 1}_{slot + 1}", ink =>
        {
            Slots[slot](ink, grade);
            if (grade.Craft == 3) ink.Sparkle(-22, -20, .45f);
        });
}
