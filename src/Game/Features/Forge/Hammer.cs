using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Forge;

/// <summary>The hammer: it learns from every item made, and its level is the lowest that items have.</summary>
public static class Hammer
{
    /// <summary>From here on it strikes by itself.</summary>
    public const int AutomaticLevel = 10;

    static readonly (int Items, string Picture)[] Steps = GameTable.Open("forge-hammer-levels.csv")
        .Read(static row => (row.Int("creationsToNext", 0), row.Text("sprite")));

    public static int MaxLevel => Steps.Length;

    public static int Level => Math.Clamp(Player.hammerLevel.Value, 1, MaxLevel);
    public static bool IsFull => Level == MaxLevel;
    public static string Picture => Steps[Level - 1].Picture;

    /// <summary>Items made since the last level, and how many the next one takes; 0 at the last.</summary>
    public static int Items => Player.nowCreateCount.Value;
    public static int ItemsToNext => Steps[Level - 1].Items;

    /// <summary>Automatic forging can be bought before the hammer has learnt it.</summary>
    public static bool StrikesByItself => Level >= AutomaticLevel || Player.forgeAutoCreateNum.Value == 1;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>One more item is made. It rises by one level at most; what is too much counts for the next.</summary>
    internal static void Learn()
    {
        Player.allCreateCount.Value++;
        Player.nowCreateCount.Value++;
        if (IsFull || Items < ItemsToNext) return;
        Player.nowCreateCount.Value -= ItemsToNext;
        Player.hammerLevel.Value = Level + 1;
    }
}
