using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Offers;

/// <summary>Whom or what the offer is about, large: the heroine at her home, or the pack in warm light.</summary>
sealed class OfferStage : Node
{
    const float PackSize = 420, SecondsOfTurn = 40;

    readonly HeroineStage _heroine = new(static () => { }, .95f) { Fills = true };
    readonly Label _name = new(Style.TitleLight with { Size = 46 }, Align.Center) { Name = "heroine", Pin = new(.5f, 1, 0, -26) };
    readonly Rays _rays = new() { Width = 900, Height = 900, Pin = new(.5f, .5f) };
    readonly Sprite _pack = new() { Width = PackSize, Height = PackSize, Pin = new(.5f, .5f) };
    readonly RoundedView _light;
    int _shown = -1;

    public OfferStage()
    {
        _light = new RoundedView { Fills = true, Content = [new Panel(new Surface(Style.Coral, Style.Honey, 0)) { Fills = true }, _rays, _pack] };
        Add(_light);
        Add(_heroine);
        Add(_name);
    }

    public void Show(LimitedOffer offer)
    {
        if (_shown == offer.Slot) return;
        _shown = offer.Slot;
        _heroine.Active = _name.Active = offer.Heroine != null;
        _light.Active = offer.Heroine is null;
        _pack.Picture = StoreProduct.Of(offer.Product).Picture;
        if (offer.Heroine is not { } heroine) return;
        _heroine.Show(heroine);
        _name.Text = CharacterInfoManager.instance.characters[heroine].name;
    }

    protected override void OnFrame() => _rays.Rotation = (float)(Scene.Clock.RealTime / SecondsOfTurn % 1) * 360;
}
