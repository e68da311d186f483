using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

/// <summary>What one kill is worth at each stage. Nearly all income of the game follows these two curves.</summary>
public static class KillPay
{
    const int LastBand = 90;

    public static decimal Gold(double stage) => Gold(stage, PlayerStatManager.statData.GetEarnGold());

    public static decimal Exp(double stage) => Exp(stage, PlayerStatManager.statData.GetEarnExp());

    /// <param name="earned">By how much she earns more; 1 is without any gain.</param>
    public static decimal Gold(double stage, float earned) => At(stage, Settings.f_up_gol, Settings.f_hurdle_gold, earned);

    public static decimal Exp(double stage, float earned) => At(stage, Settings.f_up_exp, Settings.f_hurdle_exp, earned);

    static ZtGameSetting Settings => ZtGameSetting.Ins;

    static decimal At(double stage, NumberedSetting<float> bases, float hurdle, float earned)
    {
        if (stage is not (> -100 and < (LastBand + 1) * 100)) return 1;
        double rise = Math.Pow(bases[(int)stage / 100 + 1], 1.001), squared = Math.Pow((stage + 1) / 20, 2);
        return Numbers.ToDecimal((rise * stage + 20) * (squared * hurdle + 1) * earned);
    }
}
