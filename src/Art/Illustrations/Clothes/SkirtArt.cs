/*
 * Draws the skirt of the costume and what lies over it at the hips. Draw picks one skirt, then
 * adds hip plates for steel tops and a belt for tucked ones, and this order lets the belt cover
 * the upper edges of both. Within a skirt the painting runs from back to front: lace, cloth,
 * folds, hem bands, then embroidery and bows. Wrapped builds on Pleated, and Embroidery decides by
 * rank whether a sign appears at all.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>What is worn from the waist down; the hips are at y = -470, the knees at -215.</summary>
static class SkirtArt
{
    /// <summary>
    /// The same points form the lower edge of the outline in Pleated. Change both together, or lace
    /// and bands will leave the edge of the cloth.
    /// </summary>
    const string ShortHem = "M-120,-318 Q-94,-294 -66,-308 Q-33,-284 0,-302 Q33,-284 66,-308 Q94,-294 120,-318";
    const string Pleats = "M-12,-494 Q-26,-400 -30,-308 M12,-494 Q26,-400 30,-308 M-24,-496 Q-56,-400 -66,-312 M24,-496 Q56,-400 66,-312 M-32,-500 Q-78,-400 -96,-312 M32,-500 Q78,-400 96,-312";

    public static void Draw(Ink ink, Sitter she)
    {
        switch (she.Costume.Skirt)
        {
            case Skirt.Frilled: Frilled(ink, she); break;
            case Skirt.Hakama: Hakama(ink, she); break;
            case Skirt.Gown: Gown(ink, she); break;
            case Skirt.Petals: Petals(ink, she); break;
            case Skirt.Wrapped: Wrapped(ink, she); break;
            case Skirt.Bell: Bell(ink, she); break;
            case Skirt.Shorts: Shorts(ink, she); break;
            default: Pleated(ink, she, she.Dyes.Second, she.Dyes.Main); break;
        }
        // This Steel is the yes or no of the costume; she.Steel, used for painting the plates, is
        // a colour.
        if (she.Costume.Steel) Faulds(ink, she);
        if (she.Costume.Tucked) Belt(ink, she);
    }

    /// <summary>
    /// Cloth and band are passed in because Wrapped uses this skirt as its lower layer with another
    /// band.
    /// </summary>
    static void Pleated(Ink ink, Sitter she, SKColor cloth, SKColor band)
    {
        // Lace is laid along the hem before the cloth, which then covers its upper half and leaves
        // the rest peeping out.
        if (she.Rich) ink.Beads(ShortHem, SKColors.White, 17, 12);
        ink.Shape("M-38,-514 C-62,-478 -102,-396 -120,-318 Q-94,-294 -66,-308 Q-33,-284 0,-302 Q33,-284 66,-308 Q94,-294 120,-318 C102,-396 62,-478 38,-514 Q0,-494 -38,-514Z", cloth);
        ink.Stroke(Pleats, cloth.Shaded(.45f).WithAlpha(150), 3);
        ink.Stroke("M-18,-480 Q-40,-400 -47,-320 M18,-480 Q40,-400 47,-320 M0,-480 L0,-316", cloth.Lit(.8f).WithAlpha(140), 4.5f);
        Bands(ink, ShortHem, band, she.Metal);
        Embroidery.Sew(ink, she, .8f, (-82, -346), (-42, -342), (0, -340), (42, -342), (82, -346));
    }

    /// <summary>
    /// The hem is stroked twice: the coloured band 15 units higher up on the cloth, the metal on
    /// the edge itself.
    /// </summary>
    static void Bands(Ink ink, string hem, SKColor band, SKColor metal)
    {
        ink.At(0, -15, 0, 1, () => ink.Stroke(hem, band, 6));
        ink.Stroke(hem, metal, 3.6f);
    }

    static void Frilled(Ink ink, Sitter she)
    {
        (float Y, float Half, SKColor Cloth)[] tiers = [(-304, 134, she.Dyes.Second), (-372, 110, she.Dyes.Main), (-434, 82, she.Dyes.Main.Lit(.14f))];
        // The lowest and widest tier comes first, so each higher one falls over the top of the one
        // below.
        foreach (var (y, half, cloth) in tiers)
        {
            // A quarter of the half width spaces the waves. For the lowest tier it is 33.5, which
            // puts the points of the hem at -134, -67, 0, 67 and 134.
            float q = half / 4;
            string hem = $"M{-half},{y - 12} Q{-half + q},{y + 14} {-half + 2 * q},{y} Q{-half + 3 * q},{y + 18} 0,{y + 4} Q{q},{y + 18} {2 * q},{y} Q{3 * q},{y + 14} {half},{y - 12}";
            ink.Beads(hem, SKColors.White, 15, 10);
            // The outline continues the hem string, so the hem must start with its move to the
            // left end and finish at the right end; from there it climbs to the waist, crosses it
            // and comes down on the left.
            ink.Shape($"{hem} C{half * .8f},{y - 70} {half * .5f},{y - 100} 36,-512 Q0,-492 -36,-512 C{-half * .5f},{y - 100} {-half * .8f},{y - 70} {-half},{y - 12}Z", cloth);
            ink.Stroke($"M{-half + 2 * q},{y} L{-half * .34f},{y - 58} M{2 * q},{y} L{half * .34f},{y - 58} M0,{y + 4} L0,{y - 60}", cloth.Shaded(.45f).WithAlpha(150), 3);
            ink.At(0, -9, 0, 1, () => ink.Stroke(hem, she.Metal, 2.8f));
        }
        if (she.Rich) ink.Twice(() => ink.At(70, -392, 14, .4f, () => Motifs.Bow(ink, she.Dyes.Trim)));
    }

    static void Hakama(Ink ink, Sitter she)
    {
        var cloth = she.Dyes.Main;
        // The notch up to (0, -120) parts the two legs; the middle fold below ends at -122, just
        // above it.
        ink.Shape("M-40,-512 C-70,-430 -104,-240 -118,-84 Q-88,-62 -58,-76 Q-30,-60 -6,-76 L0,-120 L8,-74 Q34,-58 62,-76 Q92,-62 118,-86 C104,-240 70,-430 40,-512Z", cloth);
        ink.Stroke("M-14,-490 Q-34,-300 -40,-78 M14,-490 Q34,-300 42,-78 M-26,-494 Q-66,-300 -80,-74 M26,-494 Q66,-300 82,-76 M0,-490 L0,-122", cloth.Shaded(.5f).WithAlpha(170), 3.4f);
        ink.Stroke("M-22,-470 Q-50,-300 -60,-100 M22,-470 Q50,-300 62,-100", cloth.Lit(.7f).WithAlpha(110), 5);
        if (!she.Rich) return;
        (float, float)[] places = [(-88, -110), (-52, -136), (-26, -104), (28, -106), (56, -138), (90, -110)];
        // Other teams get their sign, which Sew still limits to UR. For East there are flowers
        // instead, at any rank that counts as rich: x serves as the angle too, so no two are
        // turned alike, and the two places above y = -120 are white.
        if (she.Look.Team != Team.East) Embroidery.Sew(ink, she, 1, places);
        else foreach (var (x, y) in places) ink.At(x, y, x, .5f, () => Motifs.Flower(ink, y < -120 ? SKColors.White : she.Accent.Lit(.3f)));
    }

    /// <summary>Long on one side, open on the other.</summary>
    static void Gown(Ink ink, Sitter she)
    {
        // Runs along the long left side and then up the edge of the opening to the right hip. The
        // cloth outline below repeats these points, so both must be changed together.
        const string Hem = "M-158,-74 Q-122,-44 -88,-62 Q-48,-34 -10,-58 C6,-150 24,-260 60,-316 Q84,-322 104,-344";
        var cloth = she.Dyes.Main;
        // The underskirt goes first and remains visible only where the gown is open.
        ink.Shape("M30,-500 C60,-470 92,-400 108,-340 Q78,-316 48,-322 Q20,-304 -10,-316 L-10,-500Z", she.Dyes.Second);
        if (she.Rich) ink.Beads(Hem, SKColors.White, 15, 12);
        ink.Shape("M-38,-514 C-84,-410 -138,-240 -158,-74 Q-122,-44 -88,-62 Q-48,-34 -10,-58 C6,-150 24,-260 60,-316 Q84,-322 104,-344 C90,-410 60,-476 38,-514 Q0,-494 -38,-514Z", cloth);
        ink.Stroke("M-22,-486 C-64,-370 -110,-200 -122,-58 M-10,-480 C-34,-370 -74,-200 -86,-64 M6,-480 C-2,-380 -36,-220 -46,-50 M22,-484 C30,-420 22,-360 20,-230", cloth.Shaded(.5f).WithAlpha(150), 3.4f);
        ink.Stroke("M-18,-460 C-54,-350 -96,-200 -106,-74", cloth.Lit(.8f).WithAlpha(120), 6);
        Bands(ink, Hem, she.Dyes.Trim, she.Metal);
        Embroidery.Sew(ink, she, 1.1f, (-126, -104), (-86, -104), (-40, -96), (-64, -150));
        ink.At(56, -476, 20, .56f, () => Motifs.Bow(ink, she.Dyes.Trim));
    }

    static void Petals(Ink ink, Sitter she)
    {
        (float X, float Degrees, float Size, int Tone)[] leaves =
            [(-30, 44, 1, 0), (30, -44, 1, 0), (-24, 26, 1.12f, 1), (24, -26, 1.12f, 1), (-14, 10, 1.16f, 2), (14, -10, 1.16f, 2), (0, 0, 1.06f, 3)];
        SKColor[] tones = [she.Dyes.Main.Shaded(.22f), she.Dyes.Second, she.Dyes.Main, she.Dyes.Main.Lit(.2f)];
        foreach (var (x, degrees, size, tone) in leaves)
            ink.At(x, -508, degrees, size, () =>
            {
                ink.Shape("M-14,0 C-46,60 -42,130 0,196 C42,130 46,60 14,0Z", tones[tone]);
                ink.Stroke("M0,14 L0,172 M0,60 L-22,84 M0,60 L22,84 M0,100 L-20,124 M0,100 L20,124", tones[tone].Shaded(.45f).WithAlpha(160), 2.6f);
                if (she.Rich) ink.Stroke("M-38,100 C-32,136 -14,168 0,192 C14,168 32,136 38,100", she.Metal, 3);
            });
    }

    static void Wrapped(Ink ink, Sitter she)
    {
        // The pleated skirt is painted whole, with its own embroidery, and the wrap then covers
        // part of it.
        Pleated(ink, she, she.Dyes.Second, she.Dyes.Trim);
        var cloth = she.Dyes.Main;
        ink.Shape("M40,-512 C66,-470 104,-400 118,-342 Q60,-330 20,-372 C-10,-404 -40,-440 -52,-476 L-40,-512 Q0,-496 40,-512Z", cloth);
        ink.Stroke("M-44,-486 C0,-440 50,-390 112,-362 M-40,-500 C10,-470 60,-430 98,-392", cloth.Shaded(.5f).WithAlpha(160), 3);
        ink.Beads("M-50,-474 C-38,-438 -8,-402 22,-370 Q62,-330 116,-342", she.Metal, 8, 12);
        ink.Taper(cloth, (-48, -490, 8), (-70, -420, 17), (-78, -330, 20), (-94, -232, 0));
        ink.Taper(cloth.Lit(.14f), (-48, -490, 8), (-56, -430, 14), (-52, -350, 16), (-62, -270, 0));
        // The knot is painted after the two hanging ends because it hides where both begin, at
        // (-48, -490).
        ink.Oval(-48, -492, 13, 12, she.Metal);
        ink.Oval(-48, -492, 6, 6, she.Dyes.Gem);
    }

    static void Bell(Ink ink, Sitter she)
    {
        const string Hem = "M-150,-262 Q-120,-236 -86,-248 Q-44,-222 0,-240 Q44,-222 86,-248 Q120,-236 150,-262";
        var cloth = she.Dyes.Main;
        // Unlike the pleated skirt and the gown, this one has lace whether she is rich or not.
        ink.Beads(Hem, SKColors.White, 20, 13);
        ink.Shape("M-38,-514 C-90,-486 -150,-370 -150,-262 Q-120,-236 -86,-248 Q-44,-222 0,-240 Q44,-222 86,-248 Q120,-236 150,-262 C150,-370 90,-486 38,-514 Q0,-494 -38,-514Z", she.Dyes.Second);
        ink.Stroke("M-10,-480 Q-22,-340 -26,-246 M10,-480 Q22,-340 26,-246", she.Dyes.Second.Shaded(.4f).WithAlpha(150), 3);
        Bands(ink, Hem, she.Dyes.Trim, she.Metal);
        // The signs sit in the middle, where the overskirt painted next is open and doesn't cover
        // them.
        Embroidery.Sew(ink, she, 1, (-26, -284), (26, -284), (0, -320));
        ink.Twice(() =>
        {
            ink.Shape("M12,-506 C20,-440 44,-350 74,-278 Q112,-262 146,-292 C144,-382 90,-488 38,-514Z", cloth);
            ink.Stroke("M26,-496 C50,-430 84,-350 106,-284 M34,-500 C74,-440 112,-370 130,-292", cloth.Shaded(.5f).WithAlpha(150), 3.2f);
            ink.Stroke("M13,-504 C20,-440 44,-350 74,-278 Q112,-262 146,-292", she.Metal, 3.6f);
            ink.At(66, -300, -18, .42f, () => Motifs.Bow(ink, she.Dyes.Trim));
        });
    }

    static void Shorts(Ink ink, Sitter she)
    {
        // The second dye is used only if Cloth hands it back unchanged; otherwise the shorts take
        // a mixture of the main dye and leather.
        var cloth = she.Cloth(she.Dyes.Second) == she.Dyes.Second ? she.Dyes.Second.Shaded(.1f) : Colors.Mix(she.Dyes.Main, Leather, .6f);
        ink.Shape("M-39,-512 C-56,-484 -68,-430 -72,-344 Q-38,-330 -5,-342 L0,-420 L5,-342 Q38,-330 72,-344 C68,-430 56,-484 39,-512Z", cloth);
        ink.Stroke("M0,-490 L0,-424 M-20,-470 Q-28,-440 -46,-430 M20,-470 Q28,-440 46,-430", cloth.Shaded(.5f), 2.6f);
        ink.Stroke("M-71,-356 Q-38,-342 -5,-354 M71,-356 Q38,-342 5,-354", she.Dyes.Main, 6);
        // A panel hangs over her left hip, on one side only, so it has to come after the shorts
        // and before the slanting belt.
        ink.Shape("M-44,-500 C-78,-450 -98,-370 -102,-286 L-78,-300 L-62,-272 L-44,-300 C-40,-380 -28,-440 -8,-486Z", she.Dyes.Main);
        ink.Stroke("M-34,-484 C-62,-430 -78,-360 -80,-304 M-22,-482 C-44,-430 -56,-370 -60,-284", she.Dyes.Main.Shaded(.5f).WithAlpha(160), 3);
        // The same line is stroked twice, 12 wide and then 7, which leaves an outline of 2.5 on
        // either side. This belt belongs to the shorts, so a tucked top adds a second one at the
        // waist.
        ink.Stroke("M-54,-478 Q10,-440 58,-466", Ink.Outline(Leather), 12);
        ink.Stroke("M-54,-478 Q10,-440 58,-466", Leather, 7);
        ink.Shape("M44,-472 L70,-470 L72,-436 Q58,-428 44,-436Z", Leather.Lit(.15f));
        ink.Dot(58, -452, 3.5f, 3.5f, she.Metal);
    }

    static readonly SKColor Leather = Colors.Hex(0x7C4A50);

    /// <summary>
    /// The plates start at y = -506, high enough for the belt to hide their upper ends.
    /// </summary>
    static void Faulds(Ink ink, Sitter she) => ink.Twice(() =>
    {
        ink.Shape("M26,-506 C58,-500 90,-450 98,-392 Q82,-372 64,-368 Q40,-420 26,-506Z", she.Steel);
        ink.Stroke("M36,-470 Q64,-462 82,-450 M44,-432 Q70,-426 92,-418", she.Steel.Shaded(.5f).WithAlpha(170), 2.6f);
        ink.Stroke("M97,-394 Q82,-374 65,-370", she.Metal, 4.4f);
        ink.Oval(58, -482, 5, 5, she.Metal);
    });

    static void Belt(Ink ink, Sitter she)
    {
        ink.Stroke("M-40,-508 Q0,-490 40,-508", Ink.Outline(she.Metal), 18);
        ink.Stroke("M-40,-508 Q0,-490 40,-508", Leather, 12.5f);
        if (she.Rich) ink.Beads("M-36,-506 Q0,-490 38,-507", she.Metal, 4.6f, 10);
        // The curve of the belt passes its middle at y = -499, halfway between its ends at -508
        // and its control point at -490, so the gem sits right on it.
        TopArt.Gem(ink, she, 0, -499, she.Rich ? .95f : .7f);
    }
}
