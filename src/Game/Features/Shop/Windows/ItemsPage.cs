using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Shop;

/// <summary>Keys and dice for diamonds. The leader looks after them.</summary>
sealed class ItemsPage : Node
{
    readonly StoreProduct[] _products = [.. Shelves.Of("Items")];
    readonly CurtainStage _stage;
    readonly ExchangeStall _stall;

    public ItemsPage()
    {
        Fills = true;
        var next = new TimeLeft(static () => Today.Ins.SecondsLeft(ResetPeriod.Day), "Shop/NewKeys").Pinned(.5f, .5f);
        _stage = new CurtainStage(Style.Sky, new Panel(Style.Card) { Height = 74, Content = [next] });
        _stall = Add(new ExchangeStall(Style.Sky, number => _products[number].Buy(), "Shop/NoDiamonds", _stage, columns: 3) { Fills = true });
        this.Follows([.. _products.SelectMany(static product => product.Changes), DB_PlayerGameData.Ins.equippedCharacter, DataChanged.OnLanguageChanged], Write);
    }

    void Write()
    {
        _stage.Heroines = [CharacterInfoManager.instance.Leader.index];
        _stall.Show([.. _products.Select(static product => Ware.Of(GoodsAmount.Of(product.Contents[0])!.Value, product.Price.Goods!.Value, product.Stock()))]);
    }
}
