using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Core;

/// <summary>The player's level: what the next one needs, and the stat points that levels bring.</summary>
public static class PlayerLevel
{
    const double Bend = 1.0049999952316284;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>Experience that the present level needs. It jumps at every tenth level.</summary>
    public static decimal GetExpMax() => ExpOf(Player.playerLevel.Value);

    public static float Share => (float)Math.Clamp(Player.playerExp.Value / GetExpMax(), 0, 1);

    public static int FreePoints => Player.playerLevel.Value + Player.addStatPoint.Value - 1 - Player.usedStatPoints.Value;

    /// <summary>Rises as far as the experience reaches, and tells whether it did at all.</summary>
    public static bool Rise()
    {
        int level = Player.playerLevel.Value;
        decimal exp = Player.playerExp.Value;
        for (decimal need = ExpOf(level); exp >= need; need = ExpOf(++level)) exp -= need;
        if (level == Player.playerLevel.Value) return false;
        (Player.playerLevel.Value, Player.playerExp.Value) = (level, exp);
        GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnLevelUpChanged);
        GlobalEventModule.EmitEvent(PlayerStat.OnPowerChanged);
        return true;
    }

    /// <summary>Gives back every point that was spent.</summary>
    public static void ResetStatPoints()
    {
        GrowthShop.Ins.Grow(static () =>
        {
            Player.usedStatPoints.Value = 0;
            foreach (var stat in StatPoint.All) stat.Level.Value = 0;
        });
        GlobalEventModule.EmitEvent(DataChanged.OnLevelUpChanged);
    }

    static decimal ExpOf(int level)
    {
        decimal rise = Numbers.ToDecimal(Math.Pow(level + 300, Bend));
        double step = level / 10 * 1.5f + 1;
        return 20 + rise * level * Numbers.ToDecimal(step * step);
    }
}
