using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Illustrations;

/// <summary>Long legs with high boots; the weight rests on her left leg.</summary>
public static class FullLegs
{
    static readonly SKColor Gold = Colors.Hex(0xFFC845);
    const float LegScale = .86f;

    public static void Draw(Ink ink, SKColor skin, SKColor boots, SKColor gem)
    {
        ink.At(-27, -370, 1, LegScale, () => Leg(ink, skin, boots, gem, -1));
        ink.At(27, -370, -5, LegScale, () => Leg(ink, skin, boots, gem, 1));
    }

    /// <summary>One leg from the hip at 0,0 down to the sole at y = 430.</summary>
    static void Leg(Ink ink, SKColor skin, SKColor boots, SKColor gem, float outward)
    {
        ink.Taper(skin, (0, 0, 38), (2 * outward, 90, 32), (2 * outward, 180, 23), (3 * outward, 240, 22), (0, 380, 11));
        ink.Canvas.Save();
        ink.Canvas.Scale(outward, 1);
        ink.Shape("M-14,372 C-17,392 -17,406 -15,426 L-7,426 L-5,410 L10,429 L42,430 C48,414 28,404 15,390 L12,368Z", boots);
        ink.Taper(boots, (1, 172, 25), (5, 232, 25), (3, 310, 16), (-1, 388, 13));
        ink.Shape("M-32,140 Q0,156 32,140 L28,182 Q17,200 2,214 Q-13,200 -26,182Z", boots.Lit(.2f));
        ink.Stroke("M-31,143 Q0,159 31,143", Gold, 5);
        ink.Stroke("M-25,184 Q-13,200 2,213 Q17,200 27,184", Gold, 4);
        ink.Shape("M2,166 L10,180 L2,196 L-6,180Z", gem);
        ink.Stroke("M-13,352 Q1,361 14,350", Gold, 5);
        ink.Stroke("M-10,226 Q-10,290 -6,340", SKColors.White.WithAlpha(120), 5);
        ink.Canvas.Restore();
    }
}
