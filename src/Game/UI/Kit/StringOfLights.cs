using Tarnwick.Art.Hand;

namespace Tarnwick.Game.UI;

/// <summary>Coloured bulbs on a string, glowing in turn.</summary>
public sealed class StringOfLights : Node
{
    const int Bows = 5, BulbsABow = 4;
    const float Deep = 27, TurnSeconds = 2, GlowSize = 36;

    static readonly SKColor[] Colours = [Style.Honey, Style.Coral, Style.Mint, Style.Sky];

    readonly Painting[] _glows = new Painting[Colours.Length];

    public StringOfLights()
    {
        Height = 70;
        Add(new Painting(PaintString) { Fills = true, Line = 1.8f });
        for (int i = 0; i < Colours.Length; i++)
        {
            int colour = i;
            _glows[i] = Add(new Painting((ink, size) => PaintGlow(ink, size, colour), GlowSize) { Fills = true });
        }
    }

    protected override void OnFrame()
    {
        for (int i = 0; i < _glows.Length; i++)
            _glows[i].Alpha = .55f + .45f * MathF.Sin(((float)Scene.Clock.RealTime / TurnSeconds + (float)i / _glows.Length) * MathF.Tau);
    }

    static IEnumerable<SKPoint> Bulbs(int colour, float width)
    {
        float wide = width / Bows, share = (colour + .5f) / BulbsABow;
        for (int bow = 0; bow < Bows; bow++) yield return new(wide * (bow + share), 4 * Deep * share * (1 - share) + 12);
    }

    static void PaintString(Ink ink, SKSize size)
    {
        float wide = size.Width / Bows;
        for (int i = 0; i < Bows; i++)
        {
            using var outline = new SKPathBuilder();
            outline.MoveTo(wide * i, 0);
            outline.QuadTo(wide * (i + .5f), 2 * Deep, wide * (i + 1), 0);
            using var bow = outline.Detach();
            ink.Canvas.DrawPath(bow, Pens.Stroke(Style.PlumDeep, 3));
        }
        for (int colour = 0; colour < Colours.Length; colour++)
            foreach (var at in Bulbs(colour, size.Width)) ink.Oval(at.X, at.Y, 7.5f, 9.5f, Colours[colour].Lit(.3f));
    }

    static void PaintGlow(Ink ink, SKSize size, int colour)
    {
        foreach (var at in Bulbs(colour, size.Width)) Radiance.Glow(ink.Canvas, at, GlowSize, Colours[colour].WithAlpha(200));
    }
}
