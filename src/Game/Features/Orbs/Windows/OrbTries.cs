using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>The tries that are left, and what can be done with them.</summary>
sealed class OrbTries : Column
{
    readonly OrbMaking _making = OrbMaking.Ins;
    readonly Label _left = new(Style.BodyLight) { Name = "tries", Term = "Orbs/TriesLeft" };
    readonly PipRow _stars = new(Icon.Star, 27);
    readonly TryButton _sun, _moon;
    readonly PriceButton _help;
    readonly Panel _doubled = new(Style.Pill with { Radius = 20 }) { Fills = true, Content = [Words.Plain("x2", Style.TitleLight, Align.Center)] };

    /// <param name="tries">Is told the side.</param>
    public OrbTries(Action<OrbSide> tries)
    {
        Gap = Style.Gap;
        _sun = new(true, () => tries(_making.Sun));
        _moon = new(false, () => tries(_making.Moon));
        _help = new PriceButton(Help, Style.Violet, "Orbs/Double", ButtonForm.Tall, repeats: false) { Name = "help", Fills = true, TooLittle = "New/Growth_Orb_NotEnough" };
        _help.Deed.Style = Style.BodyLight;
        Add(new Row { Height = 28, Along = Align.Center, Gap = Style.Gap, Content = [_left, _stars] });
        Add(new Row { Height = 92, Gap = Style.Gap, Items = Align.Stretch, Content = [_sun, new Node { Width = 176, Content = [_help, _doubled] }, _moon] });
    }

    public void Refresh()
    {
        _left.Values = [_making.TriesLeft];
        _stars.Show(_making.TriesLeft, OrbMaking.Tries);
        _sun.Show(_making, _making.Sun);
        _moon.Show(_making, _making.Moon);
        _help.Active = _making.CanDouble || _making.CanAddTry;
        _doubled.Active = !_help.Active;
        _doubled.Alpha = _making.IsDoubled ? 1 : .35f;
        _help.Deed.Term = _making.CanAddTry ? "Orbs/OneMore" : "Orbs/Double";
        _help.Show(GoodsType.OrbDust, _making.CanAddTry ? OrbMaking.PriceOfTry : OrbMaking.PriceOfDoubling);
    }

    void Help()
    {
        if (!_making.AddTry()) _making.Double();
    }
}
