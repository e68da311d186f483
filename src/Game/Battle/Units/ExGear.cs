namespace Tarnwick.Game.Battle;

/// <summary>What the EX weapons and rings do in a fight. Whoever describes them takes the numbers from here.</summary>
public static class ExGear
{
    // weapons: all begin anew after so many seconds, the first one after a longer rest
    internal const float Seconds = 5, Rest = 15, RageSpeed = 3, RageDamage = .15f, Cut = .1f, Drained = .08f, DrainOfRaid = 5, Burst = 3;
    internal const int MostCuts = 6, BurstReach = 5;

    // rings
    internal const float Pierced = .2f, Finished = .2f, RaidDamage = .05f, Haste = .5f;
    internal const decimal FinishedBelow = .3m;

    /// <summary>In the order in which its description names them; shares in percent.</summary>
    /// <param name="number">From 0 to 3.</param>
    public static object[] OfWeapon(int number) => number switch
    {
        0 => [Percent(RageSpeed), Percent(RageDamage), Seconds, Rest],
        1 => [Seconds, Percent(Cut), MostCuts],
        2 => [Seconds, Percent(Drained), Percent(DrainOfRaid)],
        _ => [Seconds, BurstReach, Percent(Burst)],
    };

    public static object[] OfRing(int number) => number switch
    {
        0 => [Percent(1)],
        1 => [Percent(Pierced)],
        2 => [Percent(Finished), (int)(FinishedBelow * 100), Percent(RaidDamage)],
        _ => [Percent(Haste), Seconds],
    };

    static int Percent(float share) => (int)MathF.Round(share * 100);
}
