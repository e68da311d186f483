using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>What bites and is no fish.</summary>
static class SeaCreatures
{
    public static void Ray(Ink ink, FishLook look)
    {
        ink.Taper(look.Fin, (8, 2, 3), (22, 8, 2.4f), (30, -4, 0));
        look.Skin(ink, "M-25,0 C-14,-4 -10,-26 8,-28 C6,-14 14,-6 15,1 C14,8 6,16 8,29 C-10,27 -14,6 -25,0Z");
        look.Eye(ink, -13, -5, 2.6f, 3.2f);
        look.Eye(ink, -13, 6, 2.6f, 3.2f);
    }

    public static void Seahorse(Ink ink, FishLook look)
    {
        ink.Shape("M8,-4 C18,-8 22,0 18,10 C13,10 9,8 7,5Z", look.Fin);
        ink.Taper(look.Body, (-3, -17, 9), (3, -2, 9.5f), (0, 12, 7), (2, 23, 4.5f), (-8, 25, 3.5f), (-6, 18, 2));
        ink.Stroke("M-4,-3 L4,-1 M-5,4 L3,6 M-5,11 L2,13", look.Second, 2.6f);
        ink.Taper(look.Body, (-4, -18, 6), (-20, -13, 4));
        ink.Shape("M-6,-25 L-4,-31 L0,-27 L5,-31 L6,-24 L11,-24 L7,-18Z", look.Fin);
        look.Face(ink, -3, -19, .75f);
    }

    public static void Squid(Ink ink, FishLook look)
    {
        foreach (int arm in new[] { -13, -4, 5, 14 })
            ink.Taper(look.Fin, (arm * .7f, 8, 4.5f), (arm, 20, 3.6f), (arm * 1.35f, 28, 2.2f));
        ink.Shape("M0,-30 L17,-12 L0,-6 L-17,-12Z", look.Fin);
        look.Skin(ink, "M0,-29 C10,-18 14,-2 13,12 Q0,19 -13,12 C-14,-2 -10,-18 0,-29Z");
        look.Front(ink, 3, 5.5f);
    }

    public static void Octopus(Ink ink, FishLook look)
    {
        ink.Twice(() => ink.Taper(look.Body, (10, 6, 6), (24, 12, 5), (26, 0, 3)));
        ink.Twice(() => ink.Taper(look.Body, (6, 10, 6), (12, 24, 5), (20, 26, 3)));
        ink.Taper(look.Body, (0, 10, 6), (0, 26, 4));
        look.Skin(ink, "M0,-28 C22,-28 24,-4 17,8 Q0,20 -17,8 C-24,-4 -22,-28 0,-28Z");
        look.Front(ink, -3, 7);
    }

    public static void Jelly(Ink ink, FishLook look)
    {
        foreach (int arm in new[] { -15, -5, 5, 15 })
            ink.Taper(look.Fin, (arm, 2, 3.4f), (arm + 4, 12, 3), (arm - 3, 20, 2.6f), (arm + 2, 29, 1.4f));
        look.Skin(ink, "M-25,5 C-26,-32 26,-32 25,5 Q18,12 12,5 Q6,12 0,5 Q-6,12 -12,5 Q-18,12 -25,5Z");
        look.Front(ink, -7, 7);
    }

    public static void Crab(Ink ink, FishLook look)
    {
        ink.Twice(() => ink.Wire("M14,10 L25,12 L27,21 M10,14 L18,20 L17,27", look.Body.Shaded(.15f), 3));
        ink.Twice(() => ink.Taper(look.Body, (16, -2, 4), (22, -10, 4)));
        ink.Twice(() => ink.Shape("M18,-10 C12,-20 18,-29 24,-28 L22,-20 L30,-23 C32,-14 26,-7 18,-10Z", look.Fin));
        look.Skin(ink, "M-22,4 C-22,-14 22,-14 22,4 C20,22 -20,22 -22,4Z");
        ink.Twice(() => ink.Taper(look.Body, (6, -8, 2.6f), (7, -15, 2.6f)));
        ink.Twice(() => ink.Oval(7, -16, 4, 4.4f, SKColors.White));
        ink.Dot(-7, -16, 2, 2.6f, Colors.Ink);
        ink.Dot(7, -16, 2, 2.6f, Colors.Ink);
        ink.Stroke("M-4,6 Q0,10 4,6", Colors.Ink, 2);
    }

    public static void Turtle(Ink ink, FishLook look)
    {
        ink.Shape("M-4,8 C-10,16 -14,24 -20,26 C-20,18 -16,10 -10,4Z M12,8 C18,12 24,20 26,25 C18,24 10,18 6,12Z", look.Fin);
        ink.Taper(look.Fin, (-10, 0, 7), (-23, -7, 8));
        look.Skin(ink, "M-16,6 C-14,-24 20,-26 26,6 Q5,17 -16,6Z");
        ink.Stroke("M-13,4 Q5,14 24,4", look.Fin.Lit(.4f), 3.4f);
        look.Face(ink, -25, -9, .78f);
    }

    public static void Starfish(Ink ink, FishLook look)
    {
        ink.Sized(0, 2, 0, 2.15f, () => look.Skin(ink, "M0,-14 C3,-10 3,-6 4,-5 C6,-4 11,-6 14,-4 C13,0 8,2 7,3 C7,5 10,10 8,12 C5,13 2,8 0,8 C-2,8 -5,13 -8,12 C-10,10 -7,5 -7,3 C-8,2 -13,0 -14,-4 C-11,-6 -6,-4 -4,-5 C-3,-6 -3,-10 0,-14Z"));
        look.Front(ink, -1, 6);
    }

    public static void Shrimp(Ink ink, FishLook look)
    {
        ink.Wire("M-16,-12 Q-28,-26 -30,-10 M-14,-15 Q-20,-30 -29,-27", look.Fin, 1.8f);
        ink.Shape("M14,20 L28,27 L27,11Z", look.Fin);
        ink.Taper(look.Body, (20, 17, 5), (18, -3, 9), (2, -16, 12), (-17, -8, 9), (-21, 1, 3));
        ink.Stroke("M26,5 L11,7 M21,-11 L9,-1 M8,-26 L3,-7", look.Second, 3);
        ink.Wire("M-6,1 L-8,9 M2,0 L2,9 M9,4 L11,12", look.Fin, 1.8f);
        look.Eye(ink, -14, -9, 2.8f, 3.6f);
    }

    public static void Shell(Ink ink, FishLook look)
    {
        ink.Shape("M-9,14 L9,14 L14,26 L-14,26Z", look.Fin);
        look.Skin(ink, "M0,20 L-10,18 C-28,8 -30,-8 -24,-16 Q-20,-24 -12,-22 Q-6,-30 0,-25 Q6,-30 12,-22 Q20,-24 24,-16 C30,-8 28,8 10,18Z");
        ink.Stroke("M0,15 L0,-20 M-5,15 L-13,-17 M5,15 L13,-17 M-9,13 L-23,-9 M9,13 L23,-9", look.Second, 2.4f);
        look.Front(ink, 2, 6);
    }
}
