using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>How many stars all awakenings have brought, and what they do.</summary>
public sealed class AwakenStarPopup() : PopupObjectParent(WindowKind.SmallDialog)
{
    const int PercentEach = 3;

    readonly Label _stars = new(Style.TitleText) { Name = "stars", Plain = true };
    readonly Label _bonus = new(Style.HeadingText with { Color = Style.TextGain }, Align.Center) { Name = "bonus" };

    public override void PopupStart()
    {
        base.PopupStart();
        int stars = AwakeningPoints.Total;
        _stars.Text = $"×{Words.Whole(stars)}";
        _bonus.Text = Scene.Terms.Format("New/Party_Bonus_Corp_NowTotal", $"{Words.Whole(stars * PercentEach)}%");
    }

    protected override Node Build() => new WindowFrame("Party/StarsTitle", new Column
    {
        Gap = Style.Gap,
        Along = Align.Center,
        Content =
        [
            new Row { Along = Align.Center, Gap = Style.Gap, Content = [new IconView(Icon.Star, 64), _stars] },
            _bonus,
            new Label(Style.SoftText, Align.Center) { Term = "Party/StarsInfo", Wraps = true },
        ],
    }, Leave);
}
