using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Pets;

/// <summary>A gift of the grown pet that goes on growing. Those for one class have to be opened with dice.</summary>
public sealed class PetLevel
{
    public const int Highest = 150, Dice = 500_000;

    const int Offer = 119;

    /// <summary>More than a count of goods can hold.</summary>
    const float Unpayable = 1e19f;

    readonly Func<DB_PlayerGameData, DB_PrefInt> _level;
    readonly Func<DB_PlayerGameData, DB_PrefInt>? _opened;

    PetLevel(string title, GoodsType goods, Func<DB_PlayerGameData, DB_PrefInt> level, Func<DB_PlayerGameData, DB_PrefInt>? opened = null) =>
        (Title, Goods, _level, _opened) = (title, goods, level, opened);

    public static PetLevel[] All { get; } =
    [
        new("Pets/Warriors", GoodsType.HeroCoin, static player => player.petOwnStatList[0], static player => player.petOwn1Open),
        new("Pets/Commanders", GoodsType.HeroCoin, static player => player.petOwnStatList[1], static player => player.petOwn2Open),
        new("Pets/Wizards", GoodsType.HeroCoin, static player => player.petOwnStatList[2], static player => player.petOwn3Open),
        new("Pets/OwnedWeapons", GoodsType.EnchantStone, static player => player.petWeaponLev),
        new("Pets/OwnedRings", GoodsType.EnchantStone, static player => player.petRingLev),
    ];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>A term.</summary>
    public string Title { get; }

    /// <summary>What its levels are paid with.</summary>
    public GoodsType Goods { get; }

    public DB_PrefInt Level => _level(Player);
    public decimal Price => PriceAt(Level.Value);

    /// <summary>It opens with dice.</summary>
    public bool NeedsDice => _opened != null;

    public bool IsOpen => _opened is null || _opened(Player).Value == 1;
    public bool IsFull => Level.Value >= Highest;
    public bool CanOpen => Pet.IsGrown && !IsOpen && Player.abilityDice.Value >= Dice;

    /// <summary>Goods lie ready for more than the next level.</summary>
    public bool HasPlenty => Pet.IsGrown && IsOpen && !IsFull && GoodsKind.Of(Goods).Amount >= 2 * Price;

    /// <summary>In single precision.</summary>
    public static decimal PriceAt(int level) =>
        (decimal)Math.Min(MathF.Pow(1.1f, level) * 100_000_000 * MathF.Pow(level / 20 + 1, 1.5f), Unpayable);

    public static string Effect(int level) => Numbers.Text(level * .1f) + "%";

    public bool Buy()
    {
        if (!Pet.IsGrown || !IsOpen || IsFull || !GrowthShop.Ins.Buy(Goods, Price, () => Level.Value++, CloudSaveReason.PetGrown)) return false;
        Pet.TellChange();
        return true;
    }

    public bool Open()
    {
        if (!CanOpen || !GrowthShop.Ins.Buy(GoodsType.Dice, Dice, () => _opened!(Player).Value = 1)) return false;
        Pet.TellChange();
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.PetLevelOpened, true);
        ShopManager.instance.OfferOnce(Offer);
        return true;
    }
}
