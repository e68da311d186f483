using Tarnwick.Art.Icons;
using Tarnwick.Game.Features.Exchange;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Events;

/// <summary>One of the two heroines on the exchange's stage, with her price.</summary>
sealed class HeroineOffer : Panel
{
    readonly FeaturedHeroine _featured;
    readonly HeroFace _face = new(72, Style.Honey);
    readonly Label _name = new(Style.HeadingText) { Name = "name" }, _left = new(Style.NoteText) { Name = "left" };
    readonly PriceButton _call;
    readonly IconView _tick = new(Icon.Taken, 44);

    public HeroineOffer(FeaturedHeroine featured, string tooLittle) : base(Style.Card)
    {
        _featured = featured;
        Height = 92;
        _call = new PriceButton(() => featured.Call(), Style.Honey, repeats: false) { Name = "call", Width = 160, Height = 56, TooLittle = tooLittle };
        Add(new Row
        {
            Fills = true,
            Pad = new(12, 8),
            Gap = 14,
            Content = [_face, new Column { Grow = 1, Along = Align.Center, Content = [_name, _left] }, _call, _tick],
        });
    }

    public void Write()
    {
        Active = _featured.Heroine != null;
        if (_featured.Heroine is not { } heroine) return;
        _face.Index = heroine;
        _name.Term = $"New/ChrName{heroine}";
        (_left.Term, _left.Values) = ("Kit/LeftOfEver", [_featured.Left, _featured.Limit]);
        _call.Active = _featured.Left > 0;
        _tick.Active = _featured.Left == 0;
        _call.Show(_featured.Price.Kind, (decimal)_featured.Price.Count);
    }
}
