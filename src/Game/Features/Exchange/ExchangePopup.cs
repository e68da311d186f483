using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Exchange;

/// <summary>How many? It stays open and counts down. Opened with a good.</summary>
public sealed class ExchangePopup(ExchangeShop shop) : PopupObjectParent(WindowKind.SmallDialog)
{
    const int MostCards = 3;

    readonly AmountCard[] _cards = new AmountCard[MostCards];
    readonly Label _left = new(Style.NoteLight) { Name = "left" };
    ExchangeGood _good = ExchangeGood.All.First(good => good.Shop == shop);
    Label _title = null!;
    Refresher _refresher = null!;

    /// <summary>For the shops of the events: what is sold out opens nothing.</summary>
    public static void Open(ExchangeShop shop, int number)
    {
        if (ExchangeGood.Of(shop, number) is not { Left: > 0 } good) return;
        PopupManager.instance.Popup(shop switch
        {
            ExchangeShop.MiniGame => GameScenePopupIndex.MiniEventBuyPopup,
            ExchangeShop.Raid => GameScenePopupIndex.WorldRaidMultiBuyPopup,
            _ => GameScenePopupIndex.EventMultiplyBuyPopup,
        }, good);
    }

    public override void PopupStart()
    {
        base.PopupStart();
        if (myArgs is ExchangeGood good) _good = good;
        _refresher.Ask();
    }

    protected override Node Build()
    {
        for (int i = 0; i < MostCards; i++)
        {
            int place = i;
            _cards[i] = new AmountCard(() => _good.Exchange(_good.Amounts.ElementAt(place))) { Name = $"amount {place}" };
        }
        var frame = new WindowFrame("New/Buy", new Row { Gap = Style.Gap, Items = Align.Stretch, Content = _cards }, Leave, _left);
        _title = frame.Find<Label>("title");
        _refresher = this.Follows([.. _good.Changes, DB_PlayerGameData.Ins.currentEventRotationNum, DataChanged.OnAttendance], Write);
        return frame;
    }

    void Write()
    {
        _title.Term = GoodsKind.Of(_good.Type).Name;
        _left.Text = _good.Limit is { } limit ? TextTable.Fill(TD.Text($"Kit/LeftOf{_good.Shop.Period()}"), _good.Left, limit) : "";
        int[] amounts = [.. _good.Amounts];
        for (int i = 0; i < MostCards; i++)
        {
            _cards[i].Active = i < amounts.Length;
            if (i < amounts.Length) Write(_cards[i], i, amounts[i]);
        }
    }

    void Write(AmountCard card, int place, int amount)
    {
        string written = _good.TakesAll(place) ? TD.Text("Exchange/All") : GoodsLabel.Write(_good.Worth(amount));
        card.Show(_good.Type, place, written, _good.PriceOf(amount), WhyNot(amount));
    }

    string? WhyNot(int amount) => !_good.Shop.IsOpen() ? TD.Text(_good.Shop.Closed())
        : _good.Left == 0 ? TD.Text("Kit/SoldOut")
        : amount > _good.Left ? TextTable.Fill(TD.Text("Exchange/OnlyLeft"), _good.Left) : null;
}
