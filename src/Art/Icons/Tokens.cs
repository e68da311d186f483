using Tarnwick.Art.Hand;
using static Tarnwick.Art.Icons.Palette;

namespace Tarnwick.Art.Icons;

/// <summary>Shapes that many goods share; colour and emblem make each its own.</summary>
static class Tokens
{
    public static void Coin(Ink ink, SKColor color, string mark, SKColor? on = null)
    {
        ink.Oval(0, 0, 27, 27, color);
        ink.Canvas.DrawCircle(0, 0, 20.5f, Pens.Stroke(color.Shaded(.34f), 2.5f));
        ink.At(0, 0, 0, 1.12f, () => ink.Patch(mark, on ?? Cream));
    }

    /// <summary>A coin of square cut, for currencies that are not money.</summary>
    public static void Plaque(Ink ink, SKColor color, string mark)
    {
        ink.Shape("M-15,-27 L15,-27 L27,-15 L27,15 L15,27 L-15,27 L-27,15 L-27,-15Z", color);
        ink.Stroke("M-12,-20 L12,-20 L20,-12 L20,12 L12,20 L-12,20 L-20,12 L-20,-12Z", color.Shaded(.34f), 2.5f);
        ink.At(0, 0, 0, 1.12f, () => ink.Patch(mark, Cream));
    }

    public static void Ticket(Ink ink, SKColor color, string mark) => ink.At(0, 0, -14, 1, () =>
    {
        ink.Shape("M-29,-18 L29,-18 L29,-6 Q21,0 29,6 L29,18 L-29,18 L-29,6 Q-21,0 -29,-6Z", color);
        ink.Beads("M-17,-14 L-17,15", Cream, 2.4f, 5);
        ink.Beads("M17,-14 L17,15", Cream, 2.4f, 5);
        ink.Patch(mark, Cream);
    });

    /// <summary>A summon card: more precious than a ticket, upright and framed.</summary>
    public static void Card(Ink ink, SKColor color, SKColor frame, Action<Ink> face) => ink.At(0, 0, 8, 1, () =>
    {
        ink.Shape("M-16,-28 L16,-28 Q21,-28 21,-23 L21,23 Q21,28 16,28 L-16,28 Q-21,28 -21,23 L-21,-23 Q-21,-28 -16,-28Z", frame);
        ink.Patch("M-15,-22 L15,-22 L15,22 L-15,22Z", color);
        ink.Patch("M-15,-22 L4,-22 L-15,6Z", SKColors.White.WithAlpha(60));
        face(ink);
    });

    /// <summary>A key whose head is the given shape with a hole or emblem in it.</summary>
    public static void Key(Ink ink, SKColor color, string head, SKColor inside, string emblem) => ink.At(-1, 1, 40, 1, () =>
    {
        ink.Shape("M-4,-4 L4,-4 L4,13 L13,13 L13,20 L4,20 L4,24 L10,24 L10,30 L-4,30Z", color);
        ink.At(0, -14, 0, 1, () => ink.Shape(head, color));
        ink.At(0, -14, 0, .66f, () => ink.Patch(emblem, inside));
    });

    /// <summary>A stone cut as a seal.</summary>
    public static void Seal(Ink ink, SKColor color, string mark)
    {
        ink.Shape("M0,-29 L25,-15 L25,14 L0,29 L-25,14 L-25,-15Z", color);
        ink.Patch("M0,-29 L25,-15 L12,-8 L-12,-8 L-25,-15Z", SKColors.White.WithAlpha(70));
        ink.At(0, 1, 0, 1.2f, () => ink.Patch(mark, Cream));
    }

    /// <summary>A flame with a heart of light: souls of all kinds.</summary>
    public static void Soul(Ink ink, SKColor color, string mark)
    {
        ink.Shape("M4,-30 C6,-18 26,-10 24,8 C22,26 8,30 0,30 C-8,30 -22,26 -24,8 C-25,-2 -18,-8 -16,-18 C-10,-14 -8,-12 -6,-8 C-2,-14 2,-22 4,-30Z", color);
        ink.Dot(0, 10, 15, 15, color.Lit(.62f));
        ink.At(0, 10, 0, .86f, () => ink.Patch(mark, color.Shaded(.45f)));
    }

    public static void Flask(Ink ink, SKColor color)
    {
        ink.Shape("M-7,-22 L7,-22 L7,-8 C24,0 28,26 10,27 L-10,27 C-28,26 -24,0 -7,-8Z", Cream);
        ink.Patch("M-19,6 Q-8,1 0,6 Q10,11 19,6 C22,18 18,24 9,24 L-9,24 C-18,24 -22,18 -19,6Z", color);
        ink.Dot(-6, 16, 3, 3, SKColors.White.WithAlpha(190));
        ink.Shape("M-9,-29 L9,-29 L7,-19 L-7,-19Z", Wood);
    }

    /// <summary>Three faceted stones; for dust and shards each is small, for ore they lie close.</summary>
    public static void Shards(Ink ink, SKColor color)
    {
        ink.At(13, 12, 24, .62f, () => Facet(ink, color.Shaded(.1f)));
        ink.At(-14, 10, -30, .7f, () => Facet(ink, color));
        ink.At(2, -11, 8, .78f, () => Facet(ink, color.Lit(.12f)));
    }

    static void Facet(Ink ink, SKColor color)
    {
        ink.Shape("M0,-24 L15,-6 L9,20 L-8,22 L-16,-4Z", color);
        ink.Patch("M0,-24 L-16,-4 L-3,0Z", SKColors.White.WithAlpha(130));
    }
}
