namespace Tarnwick.Game.Features.Fight;

/// <summary>How a raid's boss strikes. All times are seconds of the fight.</summary>
/// <param name="Motion">Its movement.</param>
/// <param name="Light">What it brings over the road.</param>
/// <param name="Until">From the raid's first second to the first strike.</param>
/// <param name="Seconds">How long its movement takes.</param>
/// <param name="Rests">From the first strike to where it begins to wait for the second.</param>
/// <param name="Lands">From the first strike to its blow.</param>
/// <param name="LandsNext">The same for the second.</param>
/// <param name="Calm">How fast it breathes between them.</param>
sealed record BossStrike(string Motion, string Light, float Until, float Seconds, float Rests, float Lands, float LandsNext, float Calm = 1)
{
    static readonly Dictionary<int, BossStrike> All = new()
    {
        [1] = new("attack5", "RedDragonEffect", 0, 4.5f, 4.5f, 2.2f, 2.2f),
        [2] = new("attack5", "DarkDragonEffect", 0, 4.5f, 4.5f, 2.2f, 2.2f),
        [4] = new("attack", "NecromancerEffect", 0, 4.5f, 3, 2.2f, 2.2f, Calm: .7f),
        [6] = new("attack1", "IceEmpressEffect", 1, 2.8f, 2.8f, .7f, .5f),
    };

    public static BossStrike Of(RaidBoss boss) => All[boss.Number];
}
