using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Gear;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Achievements;

/// <summary>All achievements, and how their steps are claimed. Rows, badge and claims ask the same rules.</summary>
public sealed class AchievementBook
{
    const int ExWeapons = 0;

    public static AchievementBook Ins => RunningGame.Current.Get<AchievementBook>();

    public IReadOnlyList<Achievement> All { get; } = GameTable.Open("achievements.csv").Read(static row => new Achievement(row));

    /// <summary>Whether its badge shines.</summary>
    public bool Calls => All.Any(static achievement => achievement.HasBadge && achievement.State == ClaimState.Ready);

    /// <summary>Steps that can be claimed together. EX things are chosen one by one.</summary>
    public int Waiting => Paying.Sum(static achievement => achievement.Waiting);

    /// <summary>What claiming them brings.</summary>
    public IEnumerable<GoodsAmount> Due => GoodsAmount.Sum(Paying.Where(static achievement => achievement.Waiting > 0)
        .Select(static achievement => Worth(achievement, achievement.Waiting)));

    IEnumerable<Achievement> Paying => All.Where(static achievement => achievement.Reward != null);

    /// <summary>What an achievement lets the player choose from.</summary>
    public static HandGear GearOf(Achievement achievement) => achievement.Number == ExWeapons ? HandGear.Weapons : HandGear.Rings;

    /// <summary>Pays the next step.</summary>
    public void Claim(Achievement achievement)
    {
        if (achievement.Reward != null) Pay([achievement], most: 1);
    }

    public void ClaimAll() => Pay(Paying, int.MaxValue);

    /// <summary>Takes an EX thing for the next step; false if none waits.</summary>
    public static bool Choose(Achievement achievement, int item)
    {
        if (achievement.Reward != null || achievement.State != ClaimState.Ready || !HandGear.IsEx(item)) return false;
        var gear = GearOf(achievement);
        DB_Pref.SaveTogether(() =>
        {
            achievement.Claimed.Value++;
            gear.Give(item);
        });
        GlobalEventModule.EmitEvent(DataChanged.OnChallengeChanged);
        ItemEarnPopup.ShowPopup([new($"{(gear == HandGear.Weapons ? "Weapon" : "Accessory")}.{item}", 1)]);
        return true;
    }

    static GoodsAmount Worth(Achievement achievement, int steps) => achievement.Reward!.Value with { Count = achievement.Reward.Value.Count * steps };

    static void Pay(IEnumerable<Achievement> achievements, int most)
    {
        List<GoodsAmount> due = [];
        DB_Pref.SaveTogether(() =>
        {
            foreach (var achievement in achievements)
            {
                int steps = Math.Min(most, achievement.Waiting);
                if (steps == 0) continue;
                achievement.Claimed.Value += steps;
                due.Add(Worth(achievement, steps));
            }
            due = [.. GoodsAmount.Sum(due)];
            foreach (var amount in due) amount.Give();
        });
        GlobalEventModule.EmitEvent(DataChanged.OnChallengeChanged);
        if (due.Exists(static amount => amount.Kind is GoodsType.Skein2 or GoodsType.Skein3)) GlobalEventModule.EmitEvent(DataChanged.OnFateChanged);
        if (due.Count > 0) ItemEarnPopup.ShowPopup([.. due.Select(static amount => amount.AsReward)]);
    }
}
