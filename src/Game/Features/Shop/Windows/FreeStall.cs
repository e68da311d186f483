using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Shop;

/// <summary>The keeper of the shop behind her counter, and what she gives away today.</summary>
sealed class FreeStall : RoundedView
{
    public const float StallWidth = 400;

    const string Keeper = "BX_pet_11_7";
    const float Roof = 96, Shelf = 176, Counter = 412, PlankStep = 50, FrontStep = 66.6f;
    const float HopHeight = 14, HopSeconds = .16f, HopEvery = 4, TurnSeconds = 40;

    static readonly string[] Wares = [IconPictures.Name(Icon.Potion), "bx_box1", IconPictures.Name(Icon.Honey), IconPictures.Name(Icon.Tome)];

    readonly StoreProduct _gift;
    readonly Rays _rays = new() { X = 92, Y = 130, Width = 420, Height = 420 };
    readonly Sprite _pack;
    readonly Label _says = new(Style.BodyText, Align.Center) { Name = "says" };
    readonly Node _foot = new() { Height = 118 };
    float _untilHop = HopEvery;

    public FreeStall(StoreProduct gift)
    {
        _gift = gift;
        Width = StallWidth;
        _pack = new Sprite { Picture = gift.Picture, X = 206, Y = Counter - 164, Width = 190, Height = 190 };
        Add(new Painting(Paint) { Fills = true, Line = 3.5f });
        Add(new Row { X = 38, Y = Shelf - 56, Width = StallWidth - 76, Height = 60, Gap = 28, Content = Wares.Select(static ware => new IconView(ware, 60)) });
        Add(new Node { Width = StallWidth, Height = Counter, Clips = true, Content = [_rays] });
        Add(new LivingFigure(Keeper, 1.14f) { X = 122, Y = Counter + 6 });
        Add(_pack);
        Add(new Column { Fills = true, Content = [new Awning(Style.Coral, Roof)] });
        Add(new SpeechBubble(_says, Sides.Bottom, .12f) { X = 160, Y = 190, Width = 226, Pad = new(10, 12) });
        Add(Sheet());
        this.Follows([.. gift.Changes, DataChanged.OnLanguageChanged], Write);
    }

    protected override void OnFrame()
    {
        _rays.Rotation = (float)(Scene.Clock.RealTime / TurnSeconds % 1) * 360;
        if (_gift.State != ProductState.ForSale || (_untilHop -= Scene.Clock.RealDelta) > 0) return;
        _untilHop = HopEvery;
        _pack.ShiftTo(0, -HopHeight, HopSeconds).Then(() => _pack.ShiftTo(0, 0, HopSeconds, Ease.InQuad));
    }

    Column Sheet() => new()
    {
        Fills = true,
        Pad = new(18, Counter + 46, 18, 18),
        Content =
        [
            new Panel(Style.Card)
            {
                Grow = 1,
                Content =
                [
                    new Column
                    {
                        Fills = true,
                        Pad = new(16, 12),
                        Gap = 10,
                        Content =
                        [
                            Words.Term(_gift.Limit.Period == ResetPeriod.Day ? "Shop/FreeToday" : "Shop/FreeOnce", Style.TitleText, Align.Center),
                            new Row { Grow = 1, Gap = Style.Gap, Items = Align.Stretch, Content = _gift.Contents.Select(Brought) },
                            _foot,
                        ],
                    },
                ],
            },
        ],
    };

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
                    Content = [new IconView(look.Icon, 56), Words.Plain(look.Count, Style.HeadingText, Align.Center), Words.Term(look.Name, Style.NoteText with { Color = Style.Text }, Align.Center)],
                },
            ],
        };
    }

    void Write()
    {
        var state = _gift.State;
        _rays.Active = state == ProductState.ForSale;
        _pack.Active = state != ProductState.SoldOut;
        _pack.Color = state == ProductState.Covered ? Style.Plum : default;
        _says.Term = state switch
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

    static void Paint(Ink ink, SKSize size)
    {
        var (canvas, wood) = (ink.Canvas, Style.Bronze);
        canvas.DrawRect(0, 0, size.Width, Counter, Pens.Ramp(wood.Shaded(.5f), wood.Lit(.25f), Roof, Counter));
        for (float x = PlankStep; x < size.Width; x += PlankStep) canvas.DrawLine(x, 0, x, Counter, Pens.Stroke(Ink.Outline(wood).WithAlpha(60), 3));
        ink.Glow(300, 330, 200, Style.Ray);
        ink.Shape($"M14,{Shelf} L386,{Shelf} L386,{Shelf + 12} L14,{Shelf + 12}Z", wood.Shaded(.3f));
        canvas.DrawRect(0, Counter, size.Width, size.Height - Counter, Pens.Ramp(wood.Shaded(.35f), wood.Shaded(.7f), Counter, size.Height));
        for (float x = FrontStep; x < size.Width; x += FrontStep) canvas.DrawLine(x, Counter, x, size.Height, Pens.Stroke(Ink.Outline(wood).WithAlpha(100), 3.5f));
        ink.Shape($"M-10,{Counter} L410,{Counter} L410,{Counter + 24} L-10,{Counter + 24}Z", wood.Lit(.1f));
    }
}
