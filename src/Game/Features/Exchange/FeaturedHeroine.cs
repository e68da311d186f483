using Tarnwick.Game.Data;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Exchange;

/// <summary>One of the two heroines who can be called for the coins of these two weeks.</summary>
public sealed class FeaturedHeroine
{
    static readonly ILookup<int, CsvRow> Turns = GameTable.Open("rotation-heroines.csv").Rows.ToLookup(static row => row.Int("rotation"));

    readonly string _column;
    readonly Func<DB_PrefInt> _bought;
    readonly Func<int> _served;

    FeaturedHeroine(string column, int price, int limit, Func<DB_PrefInt> bought, Func<int> served)
    {
        (_column, _bought, _served) = (column, bought, served);
        Price = new(ExchangeShop.Rotation.Coins(), price);
        Limit = limit;
    }

    public static FeaturedHeroine UR { get; } =
        new("ur", 3000, 1, static () => DB_PlayerGameData.Ins.rota1BuyCount, static () => ZtGameSetting.Ins.i_rot_idx_ur);

    public static FeaturedHeroine SR { get; } =
        new("sr", 300, 5, static () => DB_PlayerGameData.Ins.rota2BuyCount, static () => ZtGameSetting.Ins.i_rot_idx_sr);

    /// <summary>How long it is until others take their place, and all coins are void.</summary>
    public static long SecondsLeft => ZtGameSetting.Ins.i_event_rotation_no != 0
        ? (long)ZtTime.Ins.RestUntil(ZtGameSetting.Ins.s_rotation_endtime).TotalSeconds
        : Today.Ins.SecondsLeft(ResetPeriod.TwoWeeks);

    public GoodsAmount Price { get; }
    public int Limit { get; }
    public int Left => Math.Max(0, Limit - _bought().Value);

    /// <summary>Who it is; null if the server features nobody.</summary>
    public int? Heroine
    {
        get
        {
            int heroine = ZtGameSetting.Ins.i_event_rotation_no != 0 ? _served() : Turns[Today.Ins.rotationEvtWeek].First().Int(_column);
            return heroine >= 0 && heroine < CharacterInfoManager.instance.characters.Length ? heroine : null;
        }
    }

    public bool Call()
    {
        if (Heroine is not { } heroine || Left == 0 || !ExchangeShop.Rotation.IsOpen()) return false;
        ItemEarnDataContainer? given = null;
        DB_Pref.SaveTogether(() =>
        {
            if (!Price.Take()) return;
            _bought().Value++;
            given = CharacterGrant.Give(heroine, startsOffers: this == UR);
        });
        if (given is null) return false;
        ItemEarnPopup.ShowPopup([given]);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        return true;
    }
}
