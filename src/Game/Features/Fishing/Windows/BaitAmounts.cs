using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>One, ten, or all that is left for today? It stays open and counts down.</summary>
sealed class BaitAmounts : Button
{
    const int Few = 10;

    readonly AmountCard[] _cards;
    readonly Label _left = new(Style.BodyLight) { Name = "left" };
    readonly Label _title;
    Bait _bait = Bait.Plain;

    public BaitAmounts() : base(new(Style.Dusk, Style.Dusk, 20))
    {
        Fills = true;
        Active = false;
        Clicked += Close;
        _cards = [.. Enumerable.Range(0, 3).Select(size => new AmountCard(() => Buy(size)) { Name = $"amount {size}" })];
        var frame = new WindowFrame("New/Buy", new Row { Gap = Style.Gap, Items = Align.Stretch, Content = _cards }, Close, _left);
        _title = frame.Find<Label>("title");
        Add(new Node { Width = 640, Height = 360, Pin = new(.5f, .5f), Content = [frame] });
        this.Follows([GoodsKind.Of(GoodsType.Diamond).Changes], Write);
    }

    int[] Amounts => [1, Few, _bait.Left];

    public void Show(Bait bait)
    {
        _bait = bait;
        Active = true;
        Write();
    }

    void Close() => Active = false;

    void Buy(int size) => _bait.Buy(Amounts[size]);

    void Write()
    {
        if (_bait.IsEndless) return;
        _title.Term = GoodsKind.Of(_bait.Goods).Name;
        (_left.Term, _left.Values) = ("Kit/LeftOfDay", [_bait.Left, _bait.DailyLimit]);
        for (int size = 0; size < _cards.Length; size++)
        {
            int amount = Amounts[size];
            string? whyNot = _bait.Left == 0 ? TD.Text("Kit/SoldOut") : amount > _bait.Left ? TextTable.Fill(TD.Text("Exchange/OnlyLeft"), _bait.Left) : null;
            _cards[size].Show(_bait.Goods, size, $"{amount}", _bait.PriceOf(amount), whyNot);
        }
    }
}
