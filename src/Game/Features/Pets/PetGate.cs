namespace Tarnwick.Game.Features.Pets;

/// <summary>Something elsewhere that the grown pet opens once, for good.</summary>
public sealed class PetGate
{
    readonly Func<DB_PlayerGameData, DB_PrefInt> _opened;

    PetGate(string title, GoodsType goods, decimal price, Func<DB_PlayerGameData, DB_PrefInt> opened) =>
        (Title, Goods, Price, _opened) = (title, goods, price, opened);

    public static PetGate[] All { get; } =
    [
        new("Pets/ThirdAttack", GoodsType.Gold, 10_000_000_000_000_000, static player => player.petGoldDmg3Open),
        new("Pets/MorePoints", GoodsType.EnchantStone, 100_000_000_000, static player => player.petStatMaxOpen),
        new("Pets/MoreTeamLevels", GoodsType.HeroCoin, 100_000_000_000, static player => player.petTeamMaxOpen),
    ];

    /// <summary>A term.</summary>
    public string Title { get; }

    public GoodsType Goods { get; }
    public decimal Price { get; }
    public bool IsOpen => Opened.Value != 0;
    public bool CanOpen => Pet.IsGrown && !IsOpen && GoodsKind.Of(Goods).Amount >= Price;

    DB_PrefInt Opened => _opened(DB_PlayerGameData.Ins);

    public bool Open()
    {
        if (!CanOpen || !GrowthShop.Ins.Buy(Goods, Price, () => Opened.Value = 1, CloudSaveReason.PetGrown)) return false;
        Pet.TellChange();
        return true;
    }
}
