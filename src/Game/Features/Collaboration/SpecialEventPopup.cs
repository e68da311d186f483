using Tarnwick.Game.Features.Exchange;
using Tarnwick.Game.Features.Summon;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Collaboration;

/// <summary>What the points of pick-up summons buy while a collaboration lasts: heroines on the stage, goods on the boards.</summary>
public sealed class SpecialEventPopup() : PopupObjectParent(WindowKind.Full)
{
    const int Guests = 4;
    const string TooLittle = "Collaboration/TooLittle";

    static readonly ExchangeGood[] Goods = [.. ExchangeGood.All.Where(static good => good.Shop == ExchangeShop.Collaboration)];

    readonly ChoiceCard _choice = new(HeroineForPoints.OfEvent, Choose);
    readonly LuckCard _luck = new(AskForLuck, TooLittle);
    CurtainStage _stage = null!;
    ExchangeStall _stall = null!;

    protected override Node Build()
    {
        _stage = new CurtainStage(Style.Violet, _choice, _luck);
        _stall = new ExchangeStall(Style.Violet, static number => Ask(Goods[number]), TooLittle, _stage);
        var left = new TimeLeft(static () => CollaborationDays.SecondsLeft, inTitle: true);
        var beside = new Row { Gap = Style.Gap, Content = [left, new GoodsPill(GoodsType.PickEvtPoint) { Width = 182 }] };
        var player = DB_PlayerGameData.Ins;
        this.Follows([GoodsKind.Of(GoodsType.PickEvtPoint).Changes, player.pickEvtPointReset, player.stageClearIndex, DataChanged.OnGoodsChanged], Write);
        return new WindowFrame("Collaboration/Shop", _stall, Leave, beside, Explain);
    }

    void Write()
    {
        _stage.Heroines = [CollaborationDays.Guest, .. HeroineForPoints.Candidates.Where(static heroine => heroine != CollaborationDays.Guest).TakeLast(Guests - 1)];
        _choice.Write();
        _luck.Write();
        _stall.Show([.. Goods.Select(static good => good.Ware)]);
    }

    static void Choose() => PopupManager.instance.Popup(GameScenePopupIndex.SelectCharacterPickup, HeroineForPoints.OfEvent);

    /// <summary>What comes in several amounts asks how many; the rest asks whether.</summary>
    static void Ask(ExchangeGood good)
    {
        if (good.Amounts.Count() > 1)
        {
            ExchangePopup.Open(good.Shop, good.Number);
            return;
        }
        string name = TD.Text(GoodsKind.Of(good.Type).Name), count = Words.Amount(good.Worth(1).Count), price = Words.Amount(good.PriceOf(1).Count);
        Question(TextTable.Fill(TD.Text("Collaboration/AskGoods"), name, count, price), () => good.Exchange(1));
    }

    static void AskForLuck() => Question(TextTable.Fill(TD.Text("Collaboration/AskLuck"), Words.Amount(HeroineOfLuck.Price.Count)), static () => HeroineOfLuck.Buy());

    static void Question(string message, Action yes) => UI_PopUp.MakePopUp_OK_CANCEL(TD.Text("New/Buy"), message, yes);

    static void Explain() => UI_PopUp.MakePopUp_OK(TD.Text("Collaboration/Shop"), TD.Text("Collaboration/Help"), false);
}
