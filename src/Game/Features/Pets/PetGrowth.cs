namespace Tarnwick.Game.Features.Pets;

/// <summary>What a grown pet can buy, and which friends can join it.</summary>
public static class PetGrowth
{
    const int Dice = 500_000, AwakeningOfFriends = 5;

    /// <summary>Pets that join when a heroine has awakened far enough.</summary>
    public static readonly (int Pet, int Heroine)[] Friends = [(6, 70), (7, 58), (8, 38), (9, 54), (10, 28)];

    /// <summary>Each row of its growth, and whether the goods for it lie ready.</summary>
    static readonly Func<bool>[] Ready =
    [
        static () => Player.petOwn1Open.Value == 1 && Player.heroCoin.Value >= TwoLevels(Player.petOwnStatList[0]),
        static () => Player.petOwn2Open.Value == 1 && Player.heroCoin.Value >= TwoLevels(Player.petOwnStatList[1]),
        static () => Player.petOwn3Open.Value == 1 && Player.heroCoin.Value >= TwoLevels(Player.petOwnStatList[2]),
        static () => Player.enchantStone.Value >= TwoLevels(Player.petWeaponLev),
        static () => Player.enchantStone.Value >= TwoLevels(Player.petRingLev),
        static () => Player.petGoldDmg3Open.Value == 0 && Player.money.Value >= 10_000_000_000_000_000,
        static () => Player.petStatMaxOpen.Value == 0 && Player.heroCoin.Value >= 100_000_000_000,
        static () => Player.petTeamMaxOpen.Value == 0 && Player.heroCoin.Value >= 100_000_000_000,
        static () => Player.petOwn1Open.Value == 0 && Player.abilityDice.Value >= Dice,
        static () => Player.petOwn2Open.Value == 0 && Player.abilityDice.Value >= Dice,
        static () => Player.petOwn3Open.Value == 0 && Player.abilityDice.Value >= Dice,
    ];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static int Rows => Ready.Length;

    public static bool CanBuy(int row) => Ready[row]();

    public static bool CanJoin((int Pet, int Heroine) friend) =>
        Player.petObtainList[friend.Pet].Value == 0 && Player.characterAwakeningArr[friend.Heroine].Value >= AwakeningOfFriends;

    /// <summary>In single precision, and never beyond what a count of goods can hold.</summary>
    public static decimal CostLevelup(int level) =>
        (decimal)Math.Min(MathF.Pow(1.1f, level) * 100_000_000 * MathF.Pow(level / 20 + 1, 1.5f), 1e19f);

    /// <summary>Goods lie ready for more than the next level.</summary>
    static decimal TwoLevels(DB_PrefInt level) => 2 * CostLevelup(level.Value);
}
