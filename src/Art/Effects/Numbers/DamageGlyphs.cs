using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Effects;

/// <summary>
/// The signs that damage numbers are put together from, ready to be copied unscaled: "Critical_Dmg_Text/7" and so on, with the
/// star behind the number as "Critical_Dmg_Text/back". A sign stands with its pivot at the pen's place, halfway up.
/// </summary>
public static class DamageGlyphs
{
    public const string Signs = "0123456789ABCDEFGHIJKLMNOPQS";

    /// <summary>Between two signs there is just room for their edges, so that none covers its neighbour.</summary>
    const float Weight = 6.4f, Edge = 3.8f, Gap = Edge - .4f;

    public static string Name(string style, char sign) => $"{style}/{sign}";

    public static string Back(string style) => $"{style}/back";

    /// <summary>How far the pen moves on after the sign.</summary>
    public static float Advance(string style, char sign) =>
        Lettering.Advance(sign, Weight, Gap) * Scale(DamageStyle.All.First(known => known.Name == style));

    internal static IEnumerable<KeyValuePair<string, Picture>> All =>
        DamageStyle.All.SelectMany(style => Signs
            .Select(sign => KeyValuePair.Create(Name(style.Name, sign), Sign(style, sign)))
            .Concat(style.Behind is { } burst ? [KeyValuePair.Create(Back(style.Name), Star(style, burst))] : []));

    static float Scale(DamageStyle style) => style.Height / (20 + Weight);

    static Picture Sign(DamageStyle style, char sign)
    {
        float scale = Scale(style), width = Lettering.Advance(sign, Weight, 0) * scale, around = (Edge + 2) * scale, half = style.Height / 2;
        var box = new SKRect(-MathF.Ceiling(around), -MathF.Ceiling(half + around), MathF.Ceiling(width + around), MathF.Ceiling(half + around * 1.2f));
        return new(box, SKPoint.Empty, canvas =>
        {
            canvas.Save();
            canvas.Translate(width / 2, 0);
            canvas.Scale(scale);
            Write(canvas, style, sign);
            canvas.Restore();
        });
    }

    static void Write(SKCanvas canvas, DamageStyle style, char sign)
    {
        using var letter = Lettering.Path($"{sign}", Weight);
        canvas.Save();
        canvas.Translate(0, 1.4f);
        canvas.DrawPath(letter, Pens.Stroke(style.Edge, Edge * 2));
        canvas.Restore();
        canvas.DrawPath(letter, Pens.Stroke(style.Edge, Edge * 2));
        canvas.DrawPath(letter, Pens.Ramp(style.Top, style.Bottom, -12, 12));
        canvas.Save();
        canvas.ClipPath(letter, antialias: true);
        canvas.Translate(0, 2.2f);
        canvas.DrawPath(letter, Pens.Stroke(SKColors.White.WithAlpha(120), 1.1f));
        canvas.Restore();
    }

    /// <summary>Wide enough for seven digits; it is drawn under the number's middle.</summary>
    static Picture Star(DamageStyle style, Burst burst) => Picture.Around(style.Height * 8.7f, style.Height * 4, canvas =>
    {
        float reach = style.Height * 2;
        canvas.Scale(2.15f, 1);
        Spikes(canvas, reach * .98f, burst, Colors.Hex(burst.Outer, 235));
        Spikes(canvas, reach * .74f, burst, Colors.Hex(burst.Inner, 245));
    });

    static void Spikes(SKCanvas canvas, float reach, Burst burst, SKColor color)
    {
        var corners = new SKPoint[burst.Points * 2];
        for (int i = 0; i < corners.Length; i++)
        {
            float away = reach * (i % 2 == 1 ? burst.Gaps : .86f + .14f * Strokes.Noise(burst.Points, i));
            var (sin, cos) = MathF.SinCos(MathF.PI * i / burst.Points + .1f);
            corners[i] = new(cos * away, sin * away);
        }
        var builder = new SKPathBuilder();
        builder.AddPoly(corners, true);
        using var path = builder.Detach();
        canvas.DrawPath(path, Pens.Fill(color));
    }
}
