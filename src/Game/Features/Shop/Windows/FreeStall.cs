using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Shop;

/// <summary>The keeper of the shop, and what she gives away today.</summary>
sealed class FreeStall : KeeperStall
{
    const float HopHeight = 14, HopSeconds = .16f, HopEvery = 4;

    readonly StoreProduct _gift;
    readonly Node _foot = new() { Height = 118 };
    float _untilHop = HopEvery;

    public FreeStall(StoreProduct gift)
    {
        _gift = gift;
        Pack.Picture = gift.Picture;
        Lay(
            Words.Term(gift.Limit.Period == ResetPeriod.Day ? "Shop/FreeToday" : "Shop/FreeOnce", Style.TitleText, Align.Center),
            new Row { Grow = 1, Gap = Style.Gap, Items = Align.Stretch, Content = gift.Contents.Select(Brought) },
            _foot);
        this.Follows([.. gift.Changes, DataChanged.OnLanguageChanged], Write);
    }

    public static FreeStall Of(string product) => new(StoreProduct.Of(product));

    protected override void OnFrame()
    {
        base.OnFrame();
        if (_gift.State != ProductState.ForSale || (_untilHop -= Scene.Clock.RealDelta) > 0) return;
        _untilHop = HopEvery;
        Pack.ShiftTo(0, -HopHeight, HopSeconds).Then(() => Pack.ShiftTo(0, 0, HopSeconds, Ease.InQuad));
    }

    static Panel Brought(ItemEarnDataContainer reward)
    {
        var look = RewardLook.Of(reward);
        return new Panel(Style.Patch(look.Ground))
        {
            Grow = 1,
            Content =
            [
                new Column
                {
                    Fills = true,
                    Pad = new(6, 0),
                    Along = Align.Center,
                    Items = Align.Center,
                    Content =
                    [
                        new IconView(look.Icon, 56),
                        Words.Plain(look.Count, Style.HeadingText, Align.Center),
                        Words.Term(look.Name, Style.NoteText with { Color = Style.Text }, Align.Center),
                    ],
                },
            ],
        };
    }

    void Write()
    {
        var state = _gift.State;
        Glory.Active = state == ProductState.ForSale;
        Pack.Active = state != ProductState.SoldOut;
        Pack.Color = state == ProductState.Covered ? Style.Plum : default;
        Says.Term = state switch
        {
            ProductState.ForSale => "Shop/OnMe",
            ProductState.Covered => "Shop/KeptForYou",
            _ => _gift.Limit.Period == ResetPeriod.Day ? "Shop/SeeYou" : "Shop/HaveFun",
        };
        _foot.DestroyKids();
        _foot.Add(Foot(state));
    }

    Node Foot(ProductState state)
    {
        if (state == ProductState.ForSale)
            return new DeedButton(_gift.Price.Words(), Style.Honey, _gift.Buy, ButtonForm.Large, _gift.Price.Mark()) { Name = "free", Fills = true };
        return new Panel(Style.Well) { Fills = true, Pad = new(12, 8), Content = [state == ProductState.Covered ? OpenedBy() : Next()] };
    }

    Row OpenedBy() => new()
    {
        Pin = new(.5f, .5f),
        Gap = Style.Tight,
        Content = [new IconView(Icon.Lock, 34), Words.Plain(_gift.Needs!.Sentence(), Style.BodyText)],
    };

    Node Next() => _gift.Limit.Period == ResetPeriod.Ever
        ? new IconView(Icon.Taken, 56).Pinned(.5f, .5f)
        : new TimeLeft(() => _gift.Limit.SecondsToReset ?? 0, "Shop/NextFree").Pinned(.5f, .5f);
}
