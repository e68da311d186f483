namespace Tarnwick.Game.Battle;

// How strong enemies are at each stage. A world is a hundred stages and has a row of settings.
public sealed partial class Enemy
{
    const int StagesOfWorld = StageManager.StagesOfWorld, HurdleEvery = 20;
    const decimal BeyondExploration = 9999999999999999999m;

    public static float SetArmor(double stage) => ZtGameSetting.Ins.i_max_armor[RowOf(stage)];

    public static float SetEvasion(double stage) => ZtGameSetting.Ins.i_max_evasion[RowOf(stage)];

    /// <summary>Hit points at a stage, counted from 0.</summary>
    public static decimal SetEnemyHp(double stage) =>
        Numbers.ToDecimal(stage < StagesOfWorld ? HpInFirstWorld(stage) : HpInLaterWorld(stage));

    /// <summary>Hit points at the exploration stage after those that are cleared.</summary>
    public static decimal SetExploreMaxHp()
    {
        var settings = ZtGameSetting.Ins;
        int cleared = DB_PlayerGameData.Ins.exploreStageClearData.Value;
        int band = cleared / 10;
        if (band is < 0 or > 49) return BeyondExploration;
        decimal hp = band == 0
            ? Saturating.Of(MathF.Pow(1.7f, cleared + 1) * settings.l_min_hp[1])
            : (decimal)settings.l_max_hp[RowOfBand(band)] / 20 * (cleared + 1);
        return Saturating.Product(hp, Saturating.Of(settings.f_multiply_explore));
    }

    static double HpInFirstWorld(double stage)
    {
        var settings = ZtGameSetting.Ins;
        double growth = settings.f_first_chapter * stage + 1;
        return Math.Pow(stage * 10 * growth, growth) + settings.l_min_hp[1];
    }

    static double HpInLaterWorld(double stage)
    {
        var settings = ZtGameSetting.Ins;
        int row = RowOf(stage);
        long step = (settings.l_max_hp[row] - settings.l_min_hp[row]) / (StagesOfWorld - 1);
        double hp = stage % StagesOfWorld * step + settings.l_min_hp[row];
        return (int)((stage + 1) % HurdleEvery) == 0 ? hp * settings.f_stage_hurdle : hp;
    }

    /// <summary>Worlds without a row of their own repeat the last one.</summary>
    static int RowOf(double stage) => stage is > -StagesOfWorld and < StagesOfWorld * StageManager.Worlds ? (int)stage / StagesOfWorld + 1 : StageManager.Worlds;

    /// <summary>Exploration borrows its hit points from some of the worlds.</summary>
    static int RowOfBand(int band) => band switch
    {
        < 30 => band / 2 + 1,
        < 40 => band - 12,
        _ => band - 10,
    };
}
