namespace Tarnwick.Game.Features.Fight;

/// <summary>How the numbers of one kind behave: a mightier one pops larger, leans and stays longer.</summary>
/// <param name="Pop">How much larger it is at its largest; below 1 it is always that small.</param>
/// <param name="Lean">Units up for each unit to the right.</param>
sealed record NumberStyle(string Name, float Pop, float Lean, float Holds, float Fades)
{
    const float PopSeconds = .13f;

    /// <summary>By <see cref="Battle.NumberKind"/>.</summary>
    public static readonly NumberStyle[] All =
    [
        new("Dmg_Text", .6f, 0, .1f, .25f), // a miss
        new("Dmg_Text", 1.2f, 0, .3f, .3f),
        new("Skill_Dmg_text", 1.2f, 0, .4f, .3f),
        new("Critical_Dmg_Text", 1.35f, .05f, .4f, .3f),
        .. new[]
        {
            "Super_critical_Dmg_text", "True_critical_Dmg_text", "Extreme_critical_Dmg_text", "Transcendence_critical_Dmg_text",
            "True_Transcendence_Critical_Dmg_Text", "Extreme_Transcendence_Critical_Dmg_Text", "Holy_Critical_Dmg_Text", "Ruin_Critical_Dmg_Text",
        }.Select(static name => new NumberStyle(name, 1.5f, .1f, .45f, .3f)),
    ];

    public float Seconds => Holds + Fades;

    /// <summary>In a few steps, so that each size is painted once and then copied.</summary>
    public float SizeAt(float age) => Pop < 1 ? Pop : age >= PopSeconds ? 1 : age < PopSeconds * .3f || age > PopSeconds * .7f ? (1 + Pop) / 2 : Pop;

    public float AlphaAt(float secondsLeft) => Math.Clamp(secondsLeft / Fades, 0, 1);
}
