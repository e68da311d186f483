namespace Tarnwick.Art.Monsters.Bosses;

/// <summary>How far one part goes along with the three things that a boss does.</summary>
/// <param name="Breath">Degrees that it sways while the boss waits.</param>
/// <param name="Gather">Degrees that it turns while the boss gathers its strength.</param>
/// <param name="Strike">Degrees that it is thrown to when the boss strikes.</param>
/// <param name="Late">How long after the others it follows.</param>
public readonly record struct Sway(string Part, float Breath, float Gather, float Strike, float Late = 0);

/// <summary>
/// A boss breathes, gathers its strength and strikes. Parts named "power" show only while it strikes, and "head"
/// or "face" closes its eyes now and then.
/// </summary>
public static class BossMotions
{
    const float Recover = 1.1f;

    /// <param name="attackName">What the fight calls the attack.</param>
    /// <param name="impact">Seconds until the blow lands.</param>
    public static IReadOnlyDictionary<string, Motion> For(FigureModel model, string attackName, float impact, float seconds, float floats, params Sway[] sways)
    {
        var indexed = sways.Select(sway => (Index: model.IndexOf(sway.Part), Sway: sway)).ToArray();
        int power = model.IndexOf("power"), face = Math.Max(model.IndexOf("head"), model.IndexOf("face"));

        void Pose(float t, Span<PartPose> parts, float gather, float strike)
        {
            parts.Fill(PartPose.Rest);
            foreach (var (index, sway) in indexed)
            {
                ref var part = ref parts[index];
                part.Degrees = sway.Breath * MathF.Sin(t * 1.7f - sway.Late * 2) + sway.Gather * gather + sway.Strike * strike;
            }
            parts[0].Y += floats * MathF.Sin(t * 1.3f);
            if (power >= 0) parts[power].Variant = strike > .25f ? (int)(t * 12) % model.Parts[power].Variants.Length : -1;
            if (face >= 0 && model.Parts[face].Variants.Length > 1 && strike < .1f && t % 4.3f > 4.14f) parts[face].Variant = 1;
        }

        Motion attack = (t, parts) =>
        {
            float gather = t < impact ? Ease(t / (impact * .8f)) : 1 - Ease((t - impact) / .2f);
            float strike = t < impact - .1f ? 0 : t < seconds - Recover ? Ease((t - impact + .1f) / .22f) : 1 - Ease((t - seconds + Recover) / Recover);
            Pose(t, parts, gather, strike);
        };
        return new Dictionary<string, Motion>
        {
            ["idle"] = (t, parts) => Pose(t, parts, 0, 0),
            ["attack"] = attack,
            [attackName] = attack,
            ["hit"] = (t, parts) =>
            {
                Pose(t, parts, 0, 0);
                parts[0].X += MathF.Max(0, 1 - t * 3.5f) * 14 * MathF.Cos(t * 46);
            },
        };
    }

    static float Ease(float part)
    {
        part = Math.Clamp(part, 0, 1);
        return part * part * (3 - 2 * part);
    }
}
