namespace Tarnwick.Game.Stats;

/// <summary>The best power packed into one saved int: seven digits, and in the ten-millions how many more there are.</summary>
static class BestPower
{
    const int Digits = 10_000_000;

    public static int Pack(double power)
    {
        int more = 0;
        for (; power >= Digits && double.IsFinite(power); power /= 10) more++;
        return (int)(more * (double)Digits + Math.Floor(power));
    }

    public static double Unpack(int packed) => Math.Pow(10, packed / Digits) * (packed % Digits);
}
