namespace Tarnwick.Game.Features.Summon;

// Kept without a caller: older notes know these names.
public static partial class SummonLevel
{
    /// <summary>How far the present summon level has come, 0 to 1.</summary>
    public static float GetSummonGage()
    {
        var (_, reached, needed) = Progress;
        return needed == 0 ? 1 : (float)reached / needed;
    }

    public static string GetSummonCount()
    {
        var (_, reached, needed) = Progress;
        return needed == 0 ? "MAX" : $"{reached} / {needed}";
    }
}
