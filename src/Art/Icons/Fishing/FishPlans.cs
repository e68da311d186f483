using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Icons;

/// <summary>Bodies of fish. All look to the left and are about 58 wide around 0,0.</summary>
static class FishPlans
{
    public static void Carp(Ink ink, FishLook look)
    {
        ink.Shape("M10,1 L28,-15 Q22,1 28,17Z", look.Fin);
        ink.Shape("M-13,-10 Q-2,-27 11,-8Z", look.Fin);
        look.Skin(ink, "M-28,2 C-22,-17 2,-20 15,-3 Q17,1 15,5 C2,21 -20,19 -28,2Z");
        ink.Shape("M-4,9 C4,9 8,14 6,20 C-1,20 -5,16 -4,9Z", look.Fin);
        look.Face(ink, -17, -2);
    }

    public static void Trout(Ink ink, FishLook look)
    {
        ink.Shape("M13,1 L29,-12 Q24,1 29,14Z", look.Fin);
        ink.Shape("M-8,-8 L2,-19 L8,-6Z", look.Fin);
        ink.Shape("M-6,8 L4,19 L6,6Z", look.Fin);
        look.Skin(ink, "M-30,2 C-20,-12 4,-13 18,-3 L18,5 C4,14 -20,13 -30,2Z");
        look.Face(ink, -19, -1, .86f);
    }

    public static void Puffer(Ink ink, FishLook look)
    {
        ink.Shape("M14,0 L28,-10 L25,0 L28,11Z", look.Fin);
        for (int spike = 0; spike < 12; spike++)
            ink.At(-4, 0, spike * 30, 1, () => ink.Shape("M-4,-18 L0,-27 L4,-18Z", look.Body));
        look.Skin(ink, "M-4,-21 A21,21 0 1,0 -3.9,-21Z");
        ink.Shape("M2,2 C10,-2 16,2 15,8 C10,11 4,8 2,2Z", look.Fin);
        look.Face(ink, -16, -3, 1.15f);
    }

    public static void Angelfish(Ink ink, FishLook look)
    {
        ink.Shape("M9,1 L27,-12 L22,1 L27,14Z", look.Fin);
        ink.Shape("M-10,-12 C0,-24 12,-30 22,-30 C14,-22 12,-12 10,-4Z M-10,14 C0,26 12,31 22,31 C14,24 12,14 10,6Z", look.Fin);
        look.Skin(ink, "M-27,2 C-18,-10 -8,-19 0,-20 C10,-16 15,-6 15,1 C15,8 10,18 0,22 C-8,21 -18,14 -27,2Z");
        look.Face(ink, -15, -2);
    }

    public static void Goldfish(Ink ink, FishLook look)
    {
        ink.Shape("M6,0 C14,-22 26,-24 31,-18 C26,-12 25,-6 27,0 C30,8 30,16 26,25 C16,22 8,14 6,0Z", look.Fin);
        ink.Shape("M-14,-12 Q-6,-27 8,-21 L8,-8Z", look.Fin);
        look.Skin(ink, "M-27,2 C-26,-18 4,-20 12,-2 C10,18 -22,22 -27,2Z");
        ink.Shape("M-6,10 C2,12 4,20 0,26 C-6,24 -9,17 -6,10Z", look.Fin);
        look.Face(ink, -17, -2, 1.05f);
    }

    public static void Catfish(Ink ink, FishLook look)
    {
        ink.Shape("M13,0 L29,-11 L25,1 L29,13Z", look.Fin);
        ink.Shape("M-6,-10 L2,-22 L9,-7Z", look.Fin);
        look.Skin(ink, "M-28,4 C-29,-13 -8,-15 4,-11 Q14,-8 18,-3 L18,5 C8,14 -10,18 -20,16 Q-28,13 -28,4Z");
        ink.Wire("M-24,10 Q-30,20 -22,27 M-18,12 Q-20,22 -11,27", look.Fin, 2);
        look.Face(ink, -17, -2);
    }

    public static void Shark(Ink ink, FishLook look)
    {
        ink.Shape("M14,1 C20,-6 24,-14 30,-18 Q26,0 31,14 C24,12 18,8 14,1Z", look.Body);
        ink.Shape("M-6,-10 C0,-16 2,-24 8,-29 C10,-20 10,-14 12,-7Z", look.Body);
        look.Skin(ink, "M-31,2 C-18,-15 6,-15 20,-4 L20,4 C8,14 -14,17 -25,11Z");
        ink.Shape("M-4,9 C2,12 4,20 2,27 C-6,24 -9,16 -10,10Z", look.Body);
        ink.Stroke("M-5,-4 L-4,3 M0,-4 L1,3", look.Body.Shaded(.5f), 2);
        ink.Patch("M-26,8 L-16,6 L-18,11 L-14,6 L-15,12 L-11,7Z", SKColors.White);
        look.Face(ink, -15, -3, .8f);
    }

    public static void Swordfish(Ink ink, FishLook look)
    {
        ink.Shape("M-12,0 L-32,5 L-12,6Z", look.Fin);
        ink.Shape("M17,1 C20,-6 23,-14 30,-18 Q25,1 30,19 C23,14 20,8 17,1Z", look.Fin);
        ink.Shape("M-8,-8 C-8,-20 -2,-29 6,-29 C6,-22 10,-14 16,-6Z", look.Fin);
        look.Skin(ink, "M-18,3 C-12,-11 8,-13 21,-2 L21,5 C8,14 -8,14 -18,3Z");
        look.Face(ink, -8, -1, .8f);
    }

    public static void Eel(Ink ink, FishLook look)
    {
        ink.Taper(look.Body, (-23, -11, 9), (-17, 3, 8.5f), (-7, 7, 8), (1, -2, 7.5f), (9, -7, 7), (16, 2, 6), (22, 9, 4.5f), (30, 2, 0));
        ink.Beads("M-18,0 Q-12,10 -4,4 Q4,-10 10,-5 Q16,4 22,8", look.Second, 4.5f, 7);
        ink.Shape("M-18,-19 L-10,-26 L-10,-14Z", look.Fin);
        look.Face(ink, -24, -14, .8f);
    }

    public static void Angler(Ink ink, FishLook look)
    {
        ink.Glow(-23, -21, 12, look.Fin);
        ink.Wire("M-2,-14 Q-8,-30 -20,-24", look.Body, 2);
        Ornament.Gem(ink, -23, -20, 5, look.Fin);
        ink.Shape("M14,2 L29,-10 L26,3 L29,17Z", look.Body);
        look.Skin(ink, "M-27,8 C-26,-12 -8,-18 4,-15 C16,-12 19,-4 19,3 C18,16 4,25 -8,24 C-20,23 -27,18 -27,8Z");
        ink.Shape("M-25,8 Q-12,3 2,9 Q-4,19 -14,19 Q-23,17 -25,8Z", Colors.Hex(0x5A2040));
        ink.Patch("M-21,6 L-16,6 L-18,12Z M-13,5 L-8,6 L-10,12Z M-5,7 L0,8 L-4,13Z", SKColors.White);
        ink.Dot(-11, -3, 4.6f, 5, SKColors.White);
        ink.Dot(-12, -3, 2.6f, 3.4f, Colors.Ink);
    }

    public static void Whale(Ink ink, FishLook look)
    {
        ink.Wire("M-8,-17 Q-8,-26 -16,-27 M-8,-17 Q-8,-26 0,-27", Colors.Hex(0x8FD8F5), 2.4f);
        ink.Shape("M16,2 C18,-8 14,-14 12,-20 C20,-20 23,-16 24,-12 C26,-16 29,-18 32,-17 C32,-6 28,4 20,10Z", look.Body);
        look.Skin(ink, "M-29,4 C-29,-16 -4,-18 8,-8 C14,-2 18,0 22,-2 C22,14 10,24 -8,24 C-22,24 -29,16 -29,4Z");
        look.Face(ink, -18, 1);
    }
}
