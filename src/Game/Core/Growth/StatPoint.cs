/*
 * Each row of the table becomes one object holding fixed values only; the level itself lives in
 * the player's saved data and is looked up by type at each read. Spend draws on
 * PlayerLevel.FreePoints, and PlayerLevel.ResetStatPoints sets the levels back through All.
 */
using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Core;

/// <summary>One of the six stats that level points are spent on.</summary>
public sealed class StatPoint
{
    static readonly StatPoint[] Rows = GameTable.Open("stat-points.csv").Read(static row => new StatPoint(row));

    readonly int _type, _cap, _capWithPet;
    readonly float _perLevel;

    StatPoint(CsvRow row)
    {
        _type = row.Int("type");
        _cap = row.Int("cap");
        _capWithPet = row.Int("capPetStatMaxOpen");
        _perLevel = row.Float("shownPerLevel");
        IsPercent = row.Bool("shownAsPercent");
        TitleTerm = row.Text("titleKey");
    }

    public static IReadOnlyList<StatPoint> All => Rows;

    public string TitleTerm { get; }
    public bool IsPercent { get; }

    public int Cap => Player.petStatMaxOpen.Value == 0 ? _cap : _capWithPet;
    public bool IsFull => Level.Value >= Cap;

    public DB_PrefInt Level => _type switch
    {
        0 => Player.statDamageLevel,
        1 => Player.statAccuracyLevel,
        2 => Player.statArmorBreakLevel,
        3 => Player.statEarnExpLevel,
        4 => Player.statEarnGoldLevel,
        _ => Player.statMoveSpeedLevel,
    };

    /// <summary>
    /// A flat step is cut to a whole number before it is multiplied; only the percent form keeps
    /// fractions.
    /// </summary>
    public string Effect(int level) => IsPercent ? Numbers.Text(level * _perLevel) + "%" : $"+{Numbers.Text(level * (int)_perLevel)}";

    /// <summary>Spends up to so many points, as far as there are any and the stat can take them.</summary>
    public int Spend(int most)
    {
        // With 12 points free, level 95 of 100 and most 10, this gives 5. A negative most makes
        // Clamp throw.
        int spent = Math.Clamp(Math.Min(PlayerLevel.FreePoints, Cap - Level.Value), 0, most);
        if (spent == 0) return 0;
        // Both counts rise by the same amount in one save, since FreePoints is reckoned from
        // usedStatPoints.
        GrowthShop.Ins.Grow(() =>
        {
            Player.usedStatPoints.Value += spent;
            Level.Value += spent;
        }, CloudSaveReason.StatPointsSpent);
        GlobalEventModule.EmitEvent(DataChanged.OnLevelUpChanged);
        return spent;
    }

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
}
