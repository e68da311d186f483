using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Events;

/// <summary>All that may be in a lucky box, with its chance, and the boxes to be opened.</summary>
sealed class LuckyBoxPage : Row
{
    const int Many = 10;
    const int Land = 39;
    const float BoxSize = 250, BounceSeconds = .12f;

    readonly IconView _box = new IconView(GoodsKind.Of(GoodsType.LuckyBox).Icon, BoxSize).Pinned(.5f, .56f);
    readonly DeedButton _one, _many;
    readonly Grid _gifts = new() { Columns = 2, CellHeight = 149, Gap = Style.Gap };

    public LuckyBoxPage()
    {
        Fills = true;
        Gap = Style.Margin;
        Items = Align.Stretch;
        _one = Make(1);
        _many = Make(Many);
        var stage = new StageView(Land, road: .68f) { Fills = true };
        Add(new Node
        {
            Grow = 1,
            Content =
            [
                stage,
                new Rays { Width = 820, Height = 820 }.Pinned(.5f, .5f),
                _box,
                new GoodsPill(GoodsType.LuckyBox) { Width = 170 }.Pinned(1, 0, -Style.Margin, Style.Margin),
                new Row { Gap = Style.Edge, Content = [_one, _many] }.Pinned(.5f, 1, 0, -Style.Edge),
            ],
        });
        stage.Stand("28_idle", .18f, .8f, nearer: 20, deed: "cheer");
        stage.Stand("BX_pet_11_6", .82f, .8f, nearer: 30, mirrored: true);
        Add(new Column { Width = 720, Gap = Style.Gap, Content = [Words.Term("Events/InTheBox", Style.HeadingText), _gifts] });
        this.Follows([GoodsKind.Of(GoodsType.LuckyBox).Changes, DB_PlayerGameData.Ins.stageClearIndex], Write);
    }

    DeedButton Make(int count) =>
        new("Events/Open", Style.Honey, () => Open(count), ButtonForm.Large) { Name = $"open {count}", Width = 250, Goods = new(GoodsType.LuckyBox, count) };

    void Open(int count)
    {
        if (LuckyBoxes.Open(count)) _box.ScaleTo(1.15f, BounceSeconds).Then(() => _box.ScaleTo(1, BounceSeconds));
    }

    void Write()
    {
        _one.Interactable = LuckyBoxes.Owned >= 1;
        _many.Interactable = LuckyBoxes.Owned >= Many;
        _gifts.DestroyKids();
        foreach (var (gift, chance) in LuckyBoxes.Odds) _gifts.Add(Card(gift, chance));
    }

    static Panel Card(GoodsAmount gift, float chance) => new(Style.Card)
    {
        Content =
        [
            new Row
            {
                Fills = true,
                Pad = new(18, 10),
                Gap = Style.Gap,
                Content = [new RewardLabel(gift.AsReward, 76).Growing(), Words.Plain(string.Create(Numbers.Marks, $"{chance:0.#}%"), Style.SoftText)],
            },
        ],
    };
}
