using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Pets;

/// <summary>Who can walk beside the heroine once her pet is grown: the pet itself, and eleven friends who join one after the other.</summary>
public sealed class PetFriend
{
    static readonly PetFriend[] Friends = GameTable.Open("pets.csv").Read(static row => new PetFriend(row));

    PetFriend(CsvRow row)
    {
        Number = row.Int("pet");
        Name = row.Text("nameKey");
        About = row.Text("infoKey");
        Picture = row.Text("sprite");
        Diamonds = row.Int("diamonds", 0);
        Product = StoreProduct.Find(row.Text("productId"));
        Heroine = row.Has("character") ? row.Int("character") : null;
        Awakening = row.Int("awakening", 0);
        Effect = row.Text("effectNameKey");
        Percent = row.Int("effectPercent", 0);
    }

    /// <summary>The first one is the player's own pet.</summary>
    public static IReadOnlyList<PetFriend> All => Friends;

    public int Number { get; }

    /// <summary>A term, as is <see cref="About"/>.</summary>
    public string Name { get; }
    public string About { get; }
    public string Picture { get; }

    /// <summary>A term for the stat that the player gains when it joins, and by how much.</summary>
    public string Effect { get; }
    public int Percent { get; }

    /// <summary>It comes for diamonds, from the store, or with a heroine who has awakened far enough.</summary>
    public int Diamonds { get; }
    public StoreProduct? Product { get; }
    public int? Heroine { get; }
    public int Awakening { get; }

    public bool IsOwned => Number == 0 || Joined.Value == 1;
    public bool IsWithHer => Player.petEquip.Value == Number;

    /// <summary>Its heroine has awakened, and it only waits to be called.</summary>
    public bool Waits => Pet.IsGrown && !IsOwned && Heroine is { } heroine && Player.characterAwakeningArr[heroine].Value >= Awakening;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    DB_PrefInt Joined => Player.petObtainList[Number - 1];

    /// <summary>Those from the store join by themselves once they are bought.</summary>
    public bool Join()
    {
        if (!Pet.IsGrown || IsOwned) return false;
        if (Waits) GrowthShop.Ins.Grow(Arrive);
        else if (Diamonds == 0 || !GrowthShop.Ins.Buy(GoodsType.Diamond, Diamonds, Arrive)) return false;
        Pet.TellChange();
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.PetFriendCame, true);
        return true;
    }

    /// <summary>It changes places with the one that is with her now. Only the looks change.</summary>
    public bool TakeAlong()
    {
        if (!Pet.IsGrown || !IsOwned || IsWithHer) return false;
        Player.petEquip.Value = Number;
        return true;
    }

    void Arrive() => Joined.Value = 1;
}
