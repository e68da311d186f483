using Tarnwick.Art.Hand;
using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Offers;

/// <summary>Whom or what the offer is about, large and in warm light: the heroine or the pack.</summary>
sealed class OfferStage : Node
{
    const float PackSize = 420, SecondsOfTurn = 40, DarkFoot = 240;

    /// <summary>Small stars in the light: where, as shares of the place, and how large.</summary>
    static readonly (float X, float Y, float Size)[] Stars = [(.28f, .04f, 17), (.84f, .13f, 14), (.89f, .17f, 8), (.07f, .3f, 10), (.92f, .52f, 13), (.79f, .73f, 12), (.1f, .8f, 14)];

    readonly OfferHeroine _heroine = new() { Fills = true };
    readonly FallingFeathers _feathers = new() { Fills = true };
    readonly Painting _dusk = new(Darken) { Fills = true };
    readonly Label _name = new(Style.DisplayLight, Align.Start) { Name = "heroine", Plain = true };
    readonly Label _calledAlso = new(Style.HeadingLight, Align.Start) { Plain = true };
    readonly Row _plate;
    readonly Rays _rays = new() { Width = 900, Height = 900, Pin = new(.5f, .5f) };
    readonly Sprite _pack = new() { Width = PackSize, Height = PackSize, Pin = new(.5f, .5f) };
    int _shown = -1;

    public OfferStage()
    {
        _plate = new Row
        {
            Pin = new(.5f, 1, 0, -18),
            Gap = Style.Gap,
            Content = [Words.Plain("UR", Style.RankLight with { Size = 76, OutlineWidth = 8 }), new Column { Content = [_name, _calledAlso] }],
        };
        Content =
        [
            new RoundedView
            {
                Fills = true,
                Content = [new Panel(new Surface(Style.Coral, Style.Honey, 0)) { Fills = true }, _rays, _pack, new Painting(PaintStars) { Fills = true }],
            },
            _heroine,
            new RoundedView { Fills = true, Content = [_dusk] },
            _feathers,
            _plate,
        ];
    }

    public void Show(LimitedOffer offer)
    {
        if (_shown == offer.Slot) return;
        _shown = offer.Slot;
        _heroine.Active = _feathers.Active = _dusk.Active = _plate.Active = offer.Heroine != null;
        _pack.Active = offer.Heroine is null;
        _pack.Picture = StoreProduct.Of(offer.Product).Picture;
        if (offer.Heroine is not { } heroine) return;
        _heroine.Show(heroine);
        var she = CharacterInfoManager.instance.characters[heroine];
        (_name.Text, _calledAlso.Text) = (she.name, she.nickName);
    }

    protected override void OnFrame() => _rays.Rotation = (float)(Scene.Clock.RealTime / SecondsOfTurn % 1) * 360;

    static void PaintStars(Ink ink, SKSize size)
    {
        foreach (var (x, y, star) in Stars)
            ink.At(x * size.Width, y * size.Height, 0, star, () => ink.Patch("M0,-1 Q.15,-.15 1,0 Q.15,.15 0,1 Q-.15,.15 -1,0 Q-.15,-.15 0,-1Z", Style.White));
    }

    /// <summary>Her name can be read below her.</summary>
    static void Darken(Ink ink, SKSize size)
    {
        float top = size.Height - DarkFoot;
        ink.Canvas.DrawRect(0, top, size.Width, DarkFoot, Pens.Ramp(Style.PlumDeep.WithAlpha(0), Style.PlumDeep.WithAlpha(190), top, size.Height));
    }
}
