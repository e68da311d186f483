/*
 * Builds a full window that sells the goods of the raid shop for courage tokens. Build makes the
 * heroine call, the stage and the stall, then has Write run when tokens, goods or attendance
 * change. Write refreshes the call and hands the stall its wares anew.
 */
using Tarnwick.Game.Features.Exchange;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Raid;

/// <summary>What courage tokens buy: four heroines on the stage, tickets, keys and fishing energy on the boards.</summary>
public sealed class WorldRaidShop() : PopupObjectParent(WindowKind.Full)
{
    static readonly ExchangeGood[] Goods = [.. ExchangeGood.All.Where(static good => good.Shop == ExchangeShop.Raid)];

    CurtainStage _stage = null!;
    HeroineCall _call = null!;
    ExchangeStall _stall = null!;

    protected override Node Build()
    {
        var color = SeasonColor.Now;
        _call = new HeroineCall("Season/TooLittle", heroine => _stage.Heroines = [heroine]);
        // The stage needs _call as an argument, so the call is made first, and its callback must
        // not run before this line has set _stage.
        _stage = new CurtainStage(color, _call) { Heroines = [_call.Chosen.Heroine] };
        _stall = new ExchangeStall(color, static number => ExchangePopup.Open(ExchangeShop.Raid, Goods[number].Number), "Season/TooLittle", _stage);
        this.Follows([GoodsKind.Of(GoodsType.TokenOfCourage).Changes, DataChanged.OnGoodsChanged, DataChanged.OnAttendance], Write);
        return new WindowFrame("Season/Shop", _stall, Leave, new Row
        {
            Gap = Style.Gap,
            Content = [new TimeLeft(static () => RaidSeason.SecondsLeft, "Season/EndsIn", inTitle: true), new GoodsPill(GoodsType.TokenOfCourage) { Width = 182 }],
        });
    }

    void Write()
    {
        _call.Write();
        // Wares go in the order of Goods, because a click comes back as an index into that same
        // array.
        _stall.Show([.. Goods.Select(static good => good.Ware)]);
    }
}
