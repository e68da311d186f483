namespace Tarnwick.Game.Features.Mail;

/// <summary>The largest pack of diamonds holds a little more each time that it is bought.</summary>
static class GrowingDiamonds
{
    public const string Product = "vardolin_dia_07";

    const int Base = 180_000, OfAPercent = 1_800;

    static ZtGameSetting Settings => ZtGameSetting.Ins;

    /// <summary>The percent on top that the next purchase brings, and the most that they grow to.</summary>
    public static int BonusNow => BonusAfter(DB_PlayerGameData.Ins.buyCntDia150000.Value);

    public static int BonusMost => Settings.i_diamond_oneplus_bonus + Settings.i_diamond_oneplus_max;

    /// <summary>What the next letter brings, whichever of them is opened first.</summary>
    public static int Waiting => After(DB_PlayerGameData.Ins.buyCntDiaBonus.Value);

    /// <param name="before">How many were bought before.</param>
    public static int After(int before) => Base + OfAPercent * BonusAfter(before);

    static int BonusAfter(int before) =>
        Settings.i_diamond_oneplus_bonus + Math.Min(Math.Max(0, before * Settings.i_diamond_oneplus_plus), Settings.i_diamond_oneplus_max);
}
