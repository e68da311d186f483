using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters;

/// <summary>The face that all monsters share: big eyes, a touch of temper, never gore.</summary>
public static class MonsterFace
{
    public static void Draw(Ink ink, float x, float y, float scale = 1, bool fangs = false, float apart = 24) => ink.At(x, y, 0, scale, () =>
    {
        ink.Twice(() =>
        {
            ink.Dot(apart, 0, 12, 16, Colors.Ink);
            ink.Stroke($"M{apart - 12},-19 L{apart + 13},-25", Colors.Ink, 5);
            ink.Dot(apart + 16, 17, 9, 5, Colors.Hex(0xFF5F7A, 110));
        });
        ink.Dot(-apart - 4, -6, 4.5f, 5.5f, SKColors.White);
        ink.Dot(apart - 4, -6, 4.5f, 5.5f, SKColors.White);
        ink.Patch("M-13,15 Q0,20 13,15 Q10,33 0,33 Q-10,33 -13,15Z", Colors.Hex(0x7C2340));
        if (fangs) ink.Twice(() => ink.Patch("M4,17 L11,16 L8,25Z", SKColors.White));
    });
}
