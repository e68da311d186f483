using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Forge;

/// <summary>The anvil: its level settles which grades come out, and how many items one strike may make.</summary>
public static class Anvil
{

    /// <summary>Chances are added up in thousandths of a percent.</summary>
    const int Thousandths = 1000;

    static readonly Step[] Steps = GameTable.Open("forge-anvil-levels.csv").Read(static row => new Step(
        row.Int("dustToNext", 0), row.Int("autoCreateCount"), row.Has("offerSlot") ? row.Int("offerSlot") : null, row.Text("sprite")));

    static readonly float[][] Percents = GameTable.Open("forge-grade-chances.csv")
        .Read(static row => ForgeGrade.All.Select(grade => row.Float($"grade{grade.Number}")).ToArray());

    static readonly int[][] Bounds = [.. Percents.Select(static percents => AddUp(percents))];

    public static int MaxLevel => Steps.Length;

    public static int Level => Math.Clamp(Player.anvilLevel.Value, 1, MaxLevel);
    public static bool IsFull => Level == MaxLevel;
    public static string Picture => Steps[Level - 1].Picture;

    /// <summary>Dust for the next level; 0 at the last.</summary>
    public static int Price => Steps[Level - 1].Dust;

    public static bool CanRise => !IsFull && Player.equipDust.Value >= Price;

    /// <summary>How many items one strike of automatic forging may make.</summary>
    public static int MostAtOnce => Steps[Level - 1].MostAtOnce;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>The chance of each grade, in percent.</summary>
    public static IReadOnlyList<float> ChancesAt(int level) => Percents[level - 1];

    /// <summary>The level that allows so many items at once.</summary>
    public static int LevelFor(int items) => Array.FindIndex(Steps, step => step.MostAtOnce >= items) + 1;

    public static bool LevelUp()
    {
        if (IsFull || !GrowthShop.Ins.Buy(GoodsType.EquipDust, Price, static () => Player.anvilLevel.Value = Level + 1)) return false;
        if (Steps[Level - 1].Offer is { } offer) ShopManager.instance.OfferOnce(offer);
        GlobalEventModule.EmitEvent(DataChanged.OnEquipdustChanged);
        RandomEquipManager.instance.Tell(ForgeMoment.AnvilRose);
        return true;
    }

    /// <param name="draw">From 0 to 100000, whose last number belongs to the best grade that can come at all.</param>
    internal static int GradeOf(int draw)
    {
        int[] bounds = Bounds[Level - 1];
        int grade = Array.FindIndex(bounds, bound => draw < bound);
        return grade >= 0 ? grade : Array.IndexOf(bounds, bounds[^1]);
    }

    static int[] AddUp(float[] percents)
    {
        float sum = 0;
        return [.. percents.Select(percent => (int)(sum += percent * Thousandths))];
    }

    sealed record Step(int Dust, int MostAtOnce, int? Offer, string Picture);
}
