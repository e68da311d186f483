using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

/// <summary>What one kill is worth at each stage. Nearly all income of the game follows these two curves.</summary>
public static class KillPay
{
    const int LastBand = 90;

    public static decimal Gold(double stage)
    {
        var settings = ZtGameSetting.Ins;
        return At(stage, settings.f_up_gol, settings.f_hurdle_gold, PlayerStatManager.statData.GetEarnGold());
    }

    public static decimal Exp(double stage)
    {
        var settings = ZtGameSetting.Ins;
        return At(stage, settings.f_up_exp, settings.f_hurdle_exp, PlayerStatManager.statData.GetEarnExp());
    }

    static decimal At(double stage, NumberedSetting<float> bases, float hurdle, float earned)
    {
        if (stage is not (> -100 and < (LastBand + 1) * 100)) return 1;
        double rise = Math.Pow(bases[(int)stage / 100 + 1], 1.001), squared = Math.Pow((stage + 1) / 20, 2);
        return Numbers.ToDecimal((rise * stage + 20) * (squared * hurdle + 1) * earned);
    }
}
