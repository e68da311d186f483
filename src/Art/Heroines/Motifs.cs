using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Heroines;

/// <summary>Small shapes that return on clothes, hats and weapons.</summary>
public static class Motifs
{
    static readonly SKColor Gold = Colors.Hex(0xFFC845);

    public static void Star(Ink ink, SKColor color) =>
        ink.Shape("M0,-34 L10,-11 L34,-10 L15,6 L22,30 L0,16 L-22,30 L-15,6 L-34,-10 L-10,-11Z", color);

    public static void Bow(Ink ink, SKColor color)
    {
        ink.Shape("M0,4 C-18,26 -26,42 -40,44 L-28,22 C-18,10 -10,6 0,0Z M0,4 C14,26 20,40 36,46 L28,22 C18,10 10,6 0,0Z", color.Shaded(.15f));
        ink.Twice(() => ink.Shape("M4,0 C18,-32 50,-34 54,-18 C58,0 52,20 42,22 C28,22 14,12 4,0Z", color));
        ink.Oval(0, 0, 11, 12, color.Shaded(.1f));
    }

    public static void Flower(Ink ink, SKColor color)
    {
        const string Petals = "M0,-20 C10,-20 12,-10 8,-6 C16,-10 22,0 16,8 C12,14 6,10 4,6 C8,16 0,22 -6,18 C-12,14 -8,8 -5,5 C-12,10 -22,6 -20,-4 C-18,-12 -10,-8 -6,-5 C-12,-12 -8,-20 0,-20Z";
        ink.Shape(Petals, color);
        ink.Dot(0, 0, 6, 6, Gold);
    }
}
