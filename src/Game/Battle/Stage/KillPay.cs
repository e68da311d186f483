using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

/// <summary>What one kill is worth at each stage. Nearly all income of the game follows these two curves.</summary>
public sealed class KillPay
{
    readonly PayCurve _gold = new(), _exp = new();

    static KillPay Ins => RunningGame.Current.Get<KillPay>();

    static ZtGameSetting Settings => ZtGameSetting.Ins;

    public static decimal Gold(double stage) => Gold(stage, PlayerStatManager.statData.GetEarnGold());

    public static decimal Exp(double stage) => Exp(stage, PlayerStatManager.statData.GetEarnExp());

    /// <param name="earned">By how much she earns more; 1 is without any gain.</param>
    public static decimal Gold(double stage, float earned) => Ins._gold.At(stage, Settings.f_up_gol, Settings.f_hurdle_gold, earned);

    public static decimal Exp(double stage, float earned) => Ins._exp.At(stage, Settings.f_up_exp, Settings.f_hurdle_exp, earned);
}
