using Tarnwick.Game.Battle;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Away;

/// <summary>What time away pays: so many kills a minute at one stage, without what she gains more.</summary>
/// <param name="Pace">Kills a minute.</param>
/// <param name="HasEssence">Mails bring none.</param>
public sealed record TimeAwayPay(int Stage, long Seconds, int Pace, bool HasEssence)
{
    const int LeastPace = 100, LeastSeconds = 60;

    public static bool IsWaiting => Player.offlineTime.Value >= LeastSeconds;

    /// <summary>For all absences that nothing was paid for yet; null if there are none.</summary>
    public static TimeAwayPay? Kept => IsWaiting
        ? new(Player.currentStageIndex.Value, Player.offlineTime.Value, Math.Max(LeastPace, Player.stageAvgCount.Value), HasEssence: true)
        : null;

    /// <summary>In the order in which they are shown.</summary>
    public IReadOnlyList<ItemEarnDataContainer> Rewards
    {
        get
        {
            List<ItemEarnDataContainer> rewards =
            [
                new GoodsAmount(GoodsType.Gold, (double)Saturating.Product(KillPay.Gold(Stage, 1), Kills)).AsReward, new("exp", (double)Experience),
                new GoodsAmount(GoodsType.EnchantStone, Stones).AsReward, new GoodsAmount(GoodsType.HeroCoin, Stones).AsReward,
                new GoodsAmount(GoodsType.Dice, Minutes * (Pace / LeastPace)).AsReward,
            ];
            if (HasEssence) rewards.Add(new($"essence.{World + 1}", Essence));
            return rewards;
        }
    }

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    long Minutes => Seconds / 60;

    decimal Kills => Minutes * (decimal)Pace;

    decimal Experience => Saturating.Product(KillPay.Exp(Stage, 1), Kills);

    double Stones => (Stage + 10) * (double)Kills;

    int World => StageManager.instance.GetWorldIndex(Stage);

    int Essence => (int)(Pace / 100f * 10 * (Seconds / 60f)) + 1;

    public static TimeAwayPay OfMail(long minutes) => new(Player.stageClearIndex.Value, minutes * 60, LeastPace, HasEssence: false);

    /// <summary>Makes all of it the player's; whoever calls this tells of it.</summary>
    public void Give()
    {
        foreach (var reward in Rewards) GoodsAmount.Of(reward)?.Give();
        Player.playerExp.Amount = Saturating.Sum(Player.playerExp.Value, Experience);
        if (HasEssence) Player.vardolinItemCount[World + 1].Amount += Essence;
    }

    /// <summary>Pays for kept absences. Another one may have come since, and stays.</summary>
    public void Settle()
    {
        DB_Pref.SaveTogether(() =>
        {
            Give();
            Player.offlineTime.Amount = Math.Max(0, Player.offlineTime.Value - Seconds);
        });
        GlobalEventModule.EmitEvent(DataChanged.OnExpChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnEssenceChanged);
    }
}
