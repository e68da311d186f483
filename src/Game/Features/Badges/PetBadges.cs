using Tarnwick.Game.Data;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames.DataChanged;
using static Tarnwick.Game.Features.Badges.RuleWords;

namespace Tarnwick.Game.Features.Badges;

/// <summary>The pet: missions until it is grown up, afterwards its growth and the pets that can join it.</summary>
static class PetBadges
{
    const int Missions = 5, NoPet = -2, GrownUp = 10, Dice = 500_000, AwakeningOfFriends = 5;

    static readonly Dictionary<(int Grade, int Row), (string Progress, int Argument, int Goal)> Goals = GameTable.Open("badge-pet-missions.csv").Rows
        .ToDictionary(static row => (row.Int("grade"), row.Int("row")), static row => (row.Text("progress"), row.Int("argument", 0), row.Int("goal")));

    /// <summary>Pets that join when a heroine has awakened far enough.</summary>
    static readonly (int Pet, int Heroine)[] Friends = [(6, 70), (7, 58), (8, 38), (9, 54), (10, 28)];

    static readonly Func<bool>[] Growth =
    [
        static () => Saved.petOwn1Open.Value == 1 && Saved.heroCoin.Value >= TwoLevels(Saved.petOwnStatList[0]),
        static () => Saved.petOwn2Open.Value == 1 && Saved.heroCoin.Value >= TwoLevels(Saved.petOwnStatList[1]),
        static () => Saved.petOwn3Open.Value == 1 && Saved.heroCoin.Value >= TwoLevels(Saved.petOwnStatList[2]),
        static () => Saved.enchantStone.Value >= TwoLevels(Saved.petWeaponLev),
        static () => Saved.enchantStone.Value >= TwoLevels(Saved.petRingLev),
        static () => Saved.petGoldDmg3Open.Value == 0 && Saved.money.Value >= 10_000_000_000_000_000,
        static () => Saved.petStatMaxOpen.Value == 0 && Saved.heroCoin.Value >= 100_000_000_000,
        static () => Saved.petTeamMaxOpen.Value == 0 && Saved.heroCoin.Value >= 100_000_000_000,
        static () => Saved.petOwn1Open.Value == 0 && Saved.abilityDice.Value >= Dice,
        static () => Saved.petOwn2Open.Value == 0 && Saved.abilityDice.Value >= Dice,
        static () => Saved.petOwn3Open.Value == 0 && Saved.abilityDice.Value >= Dice,
    ];

    static int Grade => Saved.petGrade.Value;

    public static IEnumerable<RedDotCondition> All =>
    [
        .. Each(0, Missions - 1, OfMission),
        .. Each(0, Growth.Length - 1, static row => new($"Heroines/Pets/Growth/{row}",
            () => Forced(Grade >= GrownUp && Growth[row]()), OnPetMissionChanged)),
        .. Each(0, Friends.Length - 1, static row => new($"Heroines/Pets/Storage/{row}",
            () => Forced(Grade >= GrownUp && CanJoin(Friends[row])), OnPetMissionChanged)),
    ];

    /// <summary>One row of the window; what it asks for changes with the grade.</summary>
    static RedDotCondition OfMission(int row)
    {
        var claimed = Saved.petMissionList[row];
        (Func<long> Done, int Goal)?[] byGrade = [.. Enumerable.Range(-1, GrownUp + 1).Select<int, (Func<long>, int)?>(grade =>
            Goals.TryGetValue((grade, row), out var mission) ? (PlayerProgress.Of(mission.Progress, mission.Argument), mission.Goal) : null)];
        return new($"Heroines/Pets/Missions/{row}", () => Grade <= NoPet ? BadgeState.Unchanged : Forced(
            Grade < GrownUp && claimed.Value == 0 && byGrade[Grade + 1] is { } mission && mission.Done() >= mission.Goal), OnPetMissionChanged);
    }

    static bool CanJoin((int Pet, int Heroine) friend) =>
        Saved.petObtainList[friend.Pet].Value == 0 && Saved.characterAwakeningArr[friend.Heroine].Value >= AwakeningOfFriends;

    /// <summary>Goods lie ready for more than the next level.</summary>
    static decimal TwoLevels(DB_PrefInt level) => 2 * CostLevelup(level.Value);

    /// <summary>In single precision, and never beyond what a count of goods can hold.</summary>
    static decimal CostLevelup(int level) =>
        (decimal)Math.Min(MathF.Pow(1.1f, level) * 100_000_000 * MathF.Pow(level / 20 + 1, 1.5f), 1e19f);
}
