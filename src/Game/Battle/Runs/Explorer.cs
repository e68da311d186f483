namespace Tarnwick.Game.Battle;

/// <summary>
/// The exploration: five maps of ten places, ten stages to each, won one after another. Each map shows the first ten lands at
/// another hour.
/// </summary>
public static class Explorer
{
    public const int Maps = 5, PlacesOfMap = 10, StagesOfPlace = 10, Places = Maps * PlacesOfMap, Stages = Places * StagesOfPlace;

    /// <summary>What one stage costs.</summary>
    public static DB_PrefInt Key => Player.exploreKey;

    public static int Won => Player.exploreStageClearData.Value;
    public static bool IsDone => Won >= Stages;

    /// <summary>Where she stands: the place of the next stage, and in the end the last one.</summary>
    public static int Place => Math.Min(Won, Stages - 1) / StagesOfPlace;

    /// <summary>The place of the run under way.</summary>
    public static int Target => CurrentFight.Ins.targetPointIndex;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static int StagesWonAt(int place) => Math.Clamp(Won - place * StagesOfPlace, 0, StagesOfPlace);

    public static string NameOf(int place) => TD.Text($"New/ExploreStageName_{place}");

    /// <summary>The number of its land and hour among the worlds.</summary>
    public static int WorldOf(int place) => place / PlacesOfMap * StageManager.LandsOfRegion + place % PlacesOfMap;

    /// <summary>Starts the next stage, if there is a key for it. The key is taken when it is won.</summary>
    public static void Fight()
    {
        if (IsDone || !RunStart.IsFree() || Key.Value < 1) return;
        CurrentFight.Ins.targetPointIndex = Place;
        RunStart.Enter(DungeonType.EXPLORE);
    }
}
