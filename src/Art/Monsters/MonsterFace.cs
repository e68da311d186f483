/*
 * Paints a face onto a trunk from a lasting mood and the eyes of the moment. Draw moves the origin
 * to the face's place on the body and scales it, then lays eyes, brows, cheeks and mouth in turn.
 * Being hurt replaces eyes and mouth and drops the brows, while closed eyes change the eyes alone.
 * Nothing is kept between calls.
 */
using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters;

/// <summary>What a face says when nothing happens.</summary>
public enum Mood { Sly, Fierce, Grin, Sleepy, Goofy, Pout, Cyclops, Hollow, Peeping, Sweet }

/// <summary>What the eyes do at the moment.</summary>
public enum Eyes { Open, Closed, Hurt }

/// <summary>The faces of monsters: big eyes, a touch of temper, never gore. They are turned a little to the left.</summary>
public static class MonsterFace
{
    static readonly SKColor Mouth = Colors.Hex(0x7C2340), Tongue = Colors.Hex(0xFF7F95), Blush = Colors.Hex(0xFF5F7A, 105);

    public static void Draw(Ink ink, Body body, Mood mood, Eyes eyes) => ink.At(body.Face.X, body.Face.Y, 0, body.Face.Scale, () =>
    {
        // Both eyes shift 2 to the left: an Apart of 20 gives -22 and 18. At 0 the face is in
        // profile, and only the near eye is drawn, held at 0 instead of -2.
        float far = -body.Apart - 2, near = Math.Max(0, body.Apart - 2);
        bool aside = body.Apart == 0;
        if (mood == Mood.Cyclops) BigEye(ink, eyes);
        else
        {
            if (!aside) Eye(ink, far, .86f, mood, eyes);
            Eye(ink, near, 1, mood, eyes);
        }
        // The pattern takes in all three moods before && applies, so being hurt removes the brows
        // from each. Their inner ends sit lower, which makes the scowl.
        if (mood is Mood.Sly or Mood.Fierce or Mood.Grin && eyes != Eyes.Hurt)
        {
            if (!aside) ink.Stroke($"M{far - 9},-25 L{far + 11},-18", Colors.Ink, 5.5f);
            ink.Stroke($"M{near - 12},-18 L{near + 13},-26", Colors.Ink, 5.5f);
        }
        if (mood is not (Mood.Hollow or Mood.Cyclops))
        {
            if (!aside) ink.Dot(far - 11, 17, 8, 5, Blush);
            ink.Dot(near + 15, 17, 9, 5, Blush);
        }
        // No chin means no mouth; otherwise its value only moves the mouth up or down.
        if (body.Chin is { } chin) ink.At(0, chin, 0, 1, () => MouthOf(ink, mood, eyes));
    });

    /// <summary>
    /// The far eye comes with a wide of .86 and the near one with 1, which changes widths but not
    /// heights. Hurt and closed return before the mood is looked at.
    /// </summary>
    static void Eye(Ink ink, float x, float wide, Mood mood, Eyes eyes)
    {
        if (eyes == Eyes.Hurt)
        {
            // Turns the tip towards the middle: an eye at -22 has it at -14, one at 18 has it at
            // 10. A lone eye at 0 points left, the way the face looks.
            float inward = x < 0 ? 1 : -1;
            ink.Stroke($"M{x - 9 * inward},-10 L{x + 8 * inward},0 L{x - 9 * inward},10", Colors.Ink, 6);
            return;
        }
        if (eyes == Eyes.Closed)
        {
            ink.Stroke($"M{x - 11 * wide},1 Q{x},9 {x + 11 * wide},1", Colors.Ink, 5.5f);
            return;
        }
        switch (mood)
        {
            case Mood.Hollow:
                ink.Dot(x, 0, 15 * wide, 17, Colors.Ink);
                ink.Glow(x - 2, 0, 15, Colors.Hex(0xFFE98A));
                ink.Dot(x - 2, 0, 6 * wide, 8, Colors.Hex(0xFFF6C0));
                break;
            case Mood.Peeping:
                ink.Dot(x, -2, 17 * wide, 19, Colors.Ink);
                ink.Dot(x, -2, 14 * wide, 16, SKColors.White);
                ink.Dot(x - 5, 0, 7 * wide, 9, Colors.Ink);
                ink.Dot(x - 7, -4, 2.6f, 3, SKColors.White);
                break;
            case Mood.Sleepy:
                ink.Patch($"M{x - 13 * wide},-3 L{x + 13 * wide},-3 Q{x + 12 * wide},14 {x},14 Q{x - 12 * wide},14 {x - 13 * wide},-3Z", Colors.Ink);
                ink.Stroke($"M{x - 14 * wide},-4 L{x + 14 * wide},-4", Colors.Ink, 5);
                ink.Dot(x - 4, 3, 3.4f, 3, SKColors.White);
                break;
            // Serves Sly, Fierce, Grin, Goofy, Pout and Sweet, which are told apart by brows and
            // mouth.
            default:
                ink.Dot(x, 0, 12 * wide, 16, Colors.Ink);
                ink.Dot(x - 4, -6, 4.6f * wide, 5.6f, SKColors.White);
                ink.Dot(x + 3, 7, 2.4f, 2.8f, SKColors.White.WithAlpha(170));
                break;
        }
    }

    /// <summary>
    /// Takes the place of both eyes, so it handles open, closed and hurt itself.
    /// </summary>
    static void BigEye(Ink ink, Eyes eyes)
    {
        if (eyes != Eyes.Open)
        {
            string lid = eyes == Eyes.Hurt ? "M-24,-14 L16,0 L-24,12" : "M-28,0 Q-2,20 24,0";
            ink.Stroke(lid, Colors.Ink, 7);
            return;
        }
        // Each disc covers the middle of the one before: 28 over 32 leaves a rim of 4. Iris and
        // pupil sit further left for the gaze.
        ink.Dot(-2, -4, 32, 32, Colors.Ink);
        ink.Dot(-2, -4, 28, 28, SKColors.White);
        ink.Dot(-9, -2, 17, 18, Colors.Hex(0xF2A93C));
        ink.Dot(-10, -2, 10, 13, Colors.Ink);
        ink.Dot(-15, -9, 5, 5, SKColors.White);
        ink.Stroke("M-32,-24 Q-6,-38 26,-26", Colors.Ink, 5);
    }

    /// <summary>
    /// Looks for hurt first, so all moods share that mouth; closed eyes keep the mood's own.
    /// </summary>
    static void MouthOf(Ink ink, Mood mood, Eyes eyes)
    {
        if (eyes == Eyes.Hurt)
        {
            ink.Patch("M-16,28 Q-12,18 -6,25 Q0,17 6,25 Q12,19 15,28 Q6,36 0,30 Q-8,36 -16,28Z", Mouth);
            return;
        }
        switch (mood)
        {
            case Mood.Fierce:
                ink.Patch("M-17,17 Q-2,21 13,17 Q11,34 -2,35 Q-15,34 -17,17Z", Mouth);
                ink.Patch("M-13,17 L-5,19 L-10,27Z M2,19 L10,17 L7,27Z", SKColors.White);
                break;
            case Mood.Grin:
                ink.Patch("M-28,14 Q-2,24 24,13 Q20,38 -3,39 Q-24,38 -28,14Z", Mouth);
                ink.Patch("M-26,16 Q-2,25 22,15 L19,24 Q-2,32 -23,24Z", SKColors.White);
                ink.Stroke("M-12,20 L-12,28 M-1,21 L-1,30 M10,20 L9,28", Mouth.WithAlpha(150), 2);
                break;
            case Mood.Goofy:
                ink.Patch("M-18,16 Q-2,21 14,16 Q12,34 -2,35 Q-16,34 -18,16Z", Mouth);
                ink.Patch("M-9,25 Q-2,20 7,25 L6,38 Q-2,46 -9,38Z", Tongue);
                break;
            case Mood.Pout:
                ink.Stroke("M-11,27 Q-2,18 8,27", Mouth, 5);
                break;
            case Mood.Sleepy:
                ink.Dot(-2, 25, 5.5f, 6.5f, Mouth);
                break;
            case Mood.Hollow:
                ink.Patch("M-20,22 L-12,30 L-4,22 L4,30 L12,22 L18,28 L12,36 L4,34 L-4,38 L-12,35 L-20,34Z", Colors.Ink);
                break;
            case Mood.Cyclops:
                // Lies lower than the other moods' mouths, since the big eye reaches down to 28.
                ink.Stroke("M-18,38 Q-2,48 14,37", Mouth, 5);
                ink.Patch("M-10,41 L-2,43 L-7,33Z", SKColors.White);
                break;
            case Mood.Sweet:
                ink.Patch("M-12,16 Q-2,20 8,16 Q7,29 -2,29 Q-11,29 -12,16Z", Mouth);
                ink.Dot(-2, 25, 5, 3.4f, Tongue);
                break;
            // Sly and Peeping end here, as would a new mood without a case.
            default:
                ink.Patch("M-15,15 Q-2,20 11,15 Q8,33 -2,33 Q-12,33 -15,15Z", Mouth);
                ink.Patch("M-11,17 L-4,18 L-8,25Z", SKColors.White);
                break;
        }
    }
}
