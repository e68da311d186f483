using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>Light behind a large figure: rays that may turn and a glow that may pulse, in the colour of a rank.</summary>
static class RankLight
{
    const float Reach = 600;

    static readonly SKColor[] Colours = [Colors.Hex(0xC9D2DC), Colors.Hex(0x6FC0FF), Colors.Hex(0xC08CFF), Colors.Hex(0xFFCF5A)];

    public static SKColor Colour(Rank rank) => Colours[(int)rank];

    public static IEnumerable<string> Names => Enum.GetNames<Rank>().SelectMany(rank => new[] { $"Rays.{rank}", $"Glow.{rank}" });

    public static Picture? Find(string name)
    {
        if (name.Split('.') is not [var kind, var word] || !Enum.TryParse(word, out Rank rank)) return null;
        return kind switch
        {
            "Rays" => Picture.Around(Reach * 2, Reach * 2, canvas => Rays(canvas, rank)),
            "Glow" => Picture.Around(Reach * 2, Reach * 2, canvas => Glow(new Ink(canvas), rank)),
            _ => null,
        };
    }

    /// <summary>The higher the rank, the more rays, and the highest has thin ones between the wide ones.</summary>
    public static void Rays(SKCanvas canvas, Rank rank)
    {
        int rays = 8 + 2 * (int)rank;
        var light = Colours[(int)rank].Lit(.45f);
        var builder = new SKPathBuilder();
        for (int i = 0; i < rays; i++)
        {
            AddRay(builder, i * 360f / rays, 180f / rays * .46f);
            if (rank == Rank.UR) AddRay(builder, (i + .5f) * 360f / rays, .9f);
        }
        using var path = builder.Detach();
        canvas.DrawPath(path, Pens.Glow(light.WithAlpha(235), 0, 0, Reach));
    }

    static void AddRay(SKPathBuilder builder, float degrees, float half)
    {
        static SKPoint Edge(float angle) => new(MathF.Cos(angle * MathF.PI / 180) * Reach, MathF.Sin(angle * MathF.PI / 180) * Reach);
        builder.AddPoly([SKPoint.Empty, Edge(degrees - half), Edge(degrees + half)], true);
    }

    static void Glow(Ink ink, Rank rank)
    {
        var color = Colours[(int)rank];
        ink.Glow(0, 0, Reach * (.7f + .1f * (int)rank), color.WithAlpha((byte)(130 + 30 * (int)rank)));
        ink.Glow(0, 0, Reach * .45f, SKColors.White.WithAlpha((byte)(80 + 45 * (int)rank)));
        if (rank < Rank.SR) return;
        for (int i = 0; i < 18; i++)
        {
            float angle = i * 2.4f, reach = 200 + i * 47 % 300;
            ink.Glint(MathF.Cos(angle) * reach, MathF.Sin(angle) * reach, 11 + i % 4 * 6.6f, SKColors.White.WithAlpha(230));
        }
    }
}
