using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boards;

/// <summary>What the fighting soul costs and gives, in true figures.</summary>
sealed class FightInfoPopup() : PopupObjectParent(WindowKind.Dialog)
{
    protected override Node Build() => new WindowFrame("Boards/AboutSoul", new Column
    {
        Gap = 10,
        Content =
        [
            new Label(Style.BodyText) { Term = "Boards/AboutSwitch", Wraps = true },
            Fact(Icon.Hourglass, Style.Coral, "Boards/AboutCost", [Numbers.Text(ZtGameSetting.Ins.f_fight_base * 100)], "Boards/AboutCostWhen"),
            Fact(Icon.Sword, Style.Mint, "Boards/AboutLevel", [150, "0.1"], "Boards/AboutLevelWhen"),
            Fact(Icon.Heroes, Style.Sky, "Boards/AboutLeader", [], "Boards/AboutClass", 1),
            Fact(Icon.Slash, Style.Honey, "Boards/AboutStars", [], "Boards/AboutStarsWhen"),
            Fact(Icon.Star, Style.Violet, "Boards/AboutTop", [], "Boards/AboutClass", WorldGrowth.HighestLevel),
        ],
    }, Leave);

    static Panel Fact(Icon icon, SKColor color, string term, object?[] values, string when, params object?[] level) => new(Style.Card)
    {
        Grow = 1,
        Content =
        [
            new Row
            {
                Fills = true, Pad = new(12, 4), Gap = 14,
                Content =
                [
                    new PatchedIcon(icon, color),
                    new Column
                    {
                        Grow = 1,
                        Along = Align.Center,
                        Content = [Words.Term(term, Style.BodyText, Align.Start, values), Words.Term(when, Style.NoteText, Align.Start, level)],
                    },
                ],
            },
        ],
    };
}
