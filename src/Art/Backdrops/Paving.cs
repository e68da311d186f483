/*
 * Draws the surface of the road in one of several materials, each with the signature of Paving so
 * that a Floor can hold it. The methods take shades from the road colour and lay their marks
 * between top and bottom; PaintRoad clips whatever runs over the edges. Chance comes from constant
 * seeds or from arithmetic on the index, so a road looks the same at each painting. Tiles and
 * Checks share Slabs, and marks that may cross an end of the strip go through Wrapped.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Backdrops;

/// <summary>What the road is made of. It is drawn on a strip 1920 wide; top and bottom are the road's edges.</summary>
public delegate void Paving(Ink ink, SKColor road, float top, float bottom);

public static class Pavings
{
    const float Width = 1920;

    public static void Earth(Ink ink, SKColor road, float top, float bottom)
    {
        // The strokes need no wrapping, since x runs from 60 to 1759 and they reach from 10 to
        // 1849. The road must be at least 30 high, or the upper bound given to dice.Next turns
        // negative and throws.
        var dice = new Random(3);
        for (int i = 0; i < 9; i++)
        {
            float x = 60 + dice.Next(1700), y = top + 18 + dice.Next((int)(bottom - top) - 30);
            ink.Canvas.DrawPath(Taper.Path((x - 50, y, 0), (x, y - 2, 5), (x + 90, y + 2, 0)), Pens.Fill(road.Shaded(.13f)));
        }
        for (int i = 0; i < 38; i++)
        {
            float x = 20 + dice.Next(1880), y = top + 14 + dice.Next((int)(bottom - top) - 22), size = 5 + dice.Next(9);
            ink.Dot(x, y + 2, size, size * .5f, road.Shaded(.26f));
            ink.Dot(x, y, size, size * .5f, road.Lit(.3f));
        }
    }

    public static void Ripples(Ink ink, SKColor road, float top, float bottom)
    {
        var dice = new Random(5);
        for (int i = 0; i < 44; i++)
        {
            float x = 60 + dice.Next(1780), y = top + 12 + dice.Next((int)(bottom - top) - 20), length = 24 + dice.Next(50);
            ink.Stroke($"M{x - length},{y} Q{x - length * .5f},{y - 7} {x},{y} T{x + length},{y}", road.Shaded(.15f), 3.5f);
        }
    }

    public static void Cobbles(Ink ink, SKColor road, float top, float bottom)
    {
        var dice = new Random(7);
        int rows = 5;
        for (int row = 0; row < rows; row++)
        {
            // Rows grow taller towards the viewer. On a road from 738 to 876 the first is 17 high
            // and the last 38, while the stones per row fall from 30 to 18 and so widen from 64 to
            // 107.
            float height = (bottom - top) / (rows + 3) * (1 + row * .3f), y = top + 14 + (bottom - top - 20) * row / rows * (.86f + row * .035f);
            int stones = 30 - row * 3;
            float width = Width / stones;
            for (int i = 0; i < stones; i++)
            {
                float x = (i + (row % 2) * .5f) * width + 4, inset = 3 + dice.Next(4);
                var stone = Colors.Mix(road.Shaded(.14f), road.Lit(.22f), dice.NextSingle());
                Wrapped(x, left => ink.Canvas.DrawRoundRect(
                    left, y, width - inset, height - 2, 9, 7, Pens.Ramp(stone.Lit(.14f), stone.Shaded(.12f), y, y + height)));
            }
        }
    }

    public static void Tiles(Ink ink, SKColor road, float top, float bottom) => Slabs(ink, road, top, bottom, 16, .05f);

    public static void Checks(Ink ink, SKColor road, float top, float bottom) => Slabs(ink, road, top, bottom, 20, .2f);

    static void Slabs(Ink ink, SKColor road, float top, float bottom, int columns, float contrast)
    {
        float[] edges = [0, .2f, .5f, 1];
        float width = Width / columns;
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < columns; i++)
            {
                // The edges make the rows deeper towards the viewer: on a road 138 high they
                // measure about 26, 38 and 64.
                float y0 = top + 8 + (bottom - top - 10) * edges[row], y1 = top + 8 + (bottom - top - 10) * edges[row + 1];
                float x = i * width;
                // The number of columns must be even, as 16 and 20 are, or two slabs of the same
                // shade would meet at the seam.
                var slab = (i + row) % 2 == 0 ? road.Lit(.12f) : road.Shaded(contrast);
                // The foot of one row leans as far as the head of the next, so the slanted joints
                // run on unbroken.
                float lean0 = -row * 14, lean1 = -(row + 1) * 14;
                Wrapped(x, left =>
                {
                    float above = left + lean0, below = left + lean1;
                    ink.Patch($"M{above + 2},{y0 + 2} L{above + width - 2},{y0 + 2} L{below + width - 2},{y1 - 2} L{below + 2},{y1 - 2}Z", slab);
                });
            }
    }

    public static void Planks(Ink ink, SKColor road, float top, float bottom)
    {
        var dice = new Random(9);
        int count = 40;
        float width = Width / count;
        for (int i = 0; i < count; i++)
        {
            float x = i * width, sag = dice.Next(-4, 5);
            var wood = Colors.Mix(road.Shaded(.2f), road.Lit(.16f), dice.NextSingle());
            Wrapped(x, left =>
            {
                float head = top + 8 + sag, foot = bottom - 8 + sag;
                ink.Patch($"M{left + 2},{head} L{left + width - 2},{head} L{left + width - 20},{foot} L{left - 16},{foot}Z", wood);
                ink.Dot(left + width * .4f, top + 20 + sag, 2.5f, 2, wood.Shaded(.5f));
                ink.Dot(left + width * .1f, bottom - 20 + sag, 3, 2.5f, wood.Shaded(.5f));
            });
        }
    }

    /// <summary>Burnt rock with fire in its cracks.</summary>
    public static void Cracks(Ink ink, SKColor road, float top, float bottom)
    {
        for (int i = 0; i < 13; i++)
        {
            // Remainders stand in for dice: the offset runs from -35 to 34 and the size from .7 to
            // 1.29. Crack 1 sits 12 below the middle at size 1.01.
            float middle = (top + bottom) / 2 + (i * 47 % 70 - 35), size = .7f + i * 31 % 60 / 100f;
            Wrapped(i * Width / 13 + i * 29 % 60, x => ink.At(x, middle, i * 67 % 36 - 18, size, () =>
            {
                const string Crack = "M-70,4 L-44,-8 L-28,2 L-4,-6 L14,8 L40,2 L66,12 M-28,2 L-36,20 L-26,30 M14,8 L22,-14 L44,-20";
                ink.Stroke(Crack, Colors.Hex(0xFF6A30, 70), 15);
                ink.Stroke(Crack, Colors.Hex(0xFFB452), 4);
            }));
        }
    }

    /// <summary>
    /// A mark that reaches more than 200 from x would be cut at the seam. With x 150 it is drawn
    /// again at 2070.
    /// </summary>
    public static void Wrapped(float x, Action<float> draw)
    {
        draw(x);
        if (x < 200) draw(x + Width);
        if (x > Width - 200) draw(x - Width);
    }
}
