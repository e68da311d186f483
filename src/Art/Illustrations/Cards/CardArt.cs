/*
 * Finds a summon card by its name and draws its front or back. Find checks the name and gives
 * Picture.Around the drawing action; Front and Back both go through Frame, which clips their
 * content to the rounded card and lays the border over it. The origin is the middle of the card,
 * so x runs from -130 to 130 and y from -190 to 190.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>Summon cards: "card_28" shows the heroine from the waist up, "back_0" to "back_3" are the backs by rank.</summary>
static class CardArt
{
    const float Width = 260, Height = 380, Round = 26;

    /// <summary>How large she is on her card, and where her eyes are unless a tall hat needs the room.</summary>
    const float Zoom = .68f, Eyes = -66;

    static readonly SKColor Night = Colors.Hex(0x3A2450);

    public static IEnumerable<string> Names => Enumerable.Range(0, HeroineBook.All.Length).Select(i => $"card_{i}")
        .Concat(Enum.GetValues<Rank>().Select(rank => $"back_{(int)rank}"));

    public static Picture? Find(string name)
    {
        // Exactly two parts and a number from 0 up are needed: "card_2_8", "card_x" and "card_-1"
        // give null. So does a number past the last heroine or rank below.
        if (name.Split('_') is not [var side, var digits] || !int.TryParse(digits, out int number) || number < 0) return null;
        return side switch
        {
            "card" when number < HeroineBook.All.Length => Picture.Around(Width, Height, canvas => Front(canvas, number)),
            "back" when number < 4 => Picture.Around(Width, Height, canvas => Back(canvas, (Rank)number)),
            _ => null,
        };
    }

    static void Front(SKCanvas canvas, int number)
    {
        var look = HeroineBook.All[number];
        Frame(canvas, RankLight.Colour(look.Rank), () =>
        {
            canvas.Save();
            // Translate comes before Scale, so Framed must give its point in card units, already
            // multiplied by Zoom.
            canvas.Translate(Framed(new Sitter(look, number)));
            canvas.Scale(Zoom);
            HomeArt.Draw(canvas, look, number);
            FullBody.Draw(canvas, look, number);
            canvas.Restore();
            // Drawn after Restore, so in card units: the shade over the figure grows from nothing
            // at y 96 to its full depth at the lower edge, 190.
            canvas.DrawRect(-Width, 96, Width * 2, 100, Pens.Ramp(Night.WithAlpha(0), Night.WithAlpha(150), 96, Height / 2));
        });
    }

    /// <summary>Where she stands so that her face is in the middle and her hat below the upper edge.</summary>
    static SKPoint Framed(Sitter she)
    {
        var (head, hat) = IllustrationPictures.HeadOf(she);
        // A hat of 100 gives 68 + 14 - 190 = -108, so the head stays at -66. A hat of 200 gives
        // -40, which lowers the head until the top of the hat is 14 below the edge.
        return new(-head.X * Zoom, MathF.Max(Eyes, hat * Zoom + 14 - Height / 2) - head.Y * Zoom);
    }

    static void Back(SKCanvas canvas, Rank rank)
    {
        var light = RankLight.Colour(rank);
        Frame(canvas, light, () =>
        {
            canvas.DrawRect(-Width, -Height, Width * 2, Height * 2, Pens.Ramp(Night.Lit(.12f), Night.Shaded(.25f), -Height / 2, Height / 2));
            var ink = new Ink(canvas) { Line = 3, Relief = 5 };
            ink.Glow(0, 0, 130, light.WithAlpha(130));
            // Rank 0 gets 4 rays, 90 degrees apart, and rank 3 gets 16, 22.5 degrees apart.
            for (int i = 0; i < 4 + 4 * (int)rank; i++)
                ink.At(0, 0, i * 360f / (4 + 4 * (int)rank), 1, () => ink.Patch("M-3,-84 L0,-112 L3,-84Z", light.WithAlpha(220)));
            canvas.DrawCircle(0, 0, 70, Pens.Stroke(light, 7));
            canvas.DrawCircle(0, 0, 58, Pens.Stroke(light.WithAlpha(120), 2.5f));
            ink.At(0, 0, 0, 1.25f, () => Motifs.Star(ink, light));
            foreach (var (x, y) in ((float, float)[])[(-92, -150), (92, -150), (-92, 150), (92, 150)])
                ink.At(x, y, 0, .5f, () => ink.Shape("M0,-24 L16,0 L0,24 L-16,0Z", light));
        });
    }

    static void Frame(SKCanvas canvas, SKColor light, Action inside)
    {
        // The inset of 6 is half of the wider stroke, so the border ends just at the edge of the
        // card.
        var edge = new SKRect(-Width / 2 + 6, -Height / 2 + 6, Width / 2 - 6, Height / 2 - 6);
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(edge, Round), antialias: true);
        inside();
        canvas.Restore();
        // Both strokes come after Restore, as the clip would cut off their outer half. The stroke
        // of 7 over that of 12 leaves a dark rim of 2.5 on either side.
        canvas.DrawRoundRect(edge, Round, Round, Pens.Stroke(Ink.Outline(light), 12));
        canvas.DrawRoundRect(edge, Round, Round, Pens.Stroke(light, 7));
    }
}
