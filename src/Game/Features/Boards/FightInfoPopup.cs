using Tarnwick.Art.Icons;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boards;

/// <summary>What the fighting soul costs and gives, in true figures.</summary>
sealed class FightInfoPopup() : PopupObjectParent(WindowKind.Dialog)
{
    readonly Label _leader = new(Style.BodyText) { Name = "leader", Term = "Boards/AboutLeader" };

    protected override Node Build() => new WindowFrame("Boards/AboutSoul", new Column
    {
        Gap = 10,
        Content =
        [
            new Label(Style.BodyText) { Term = "Boards/AboutSwitch", Wraps = true },
            Fact(Icon.Hourglass, Style.Coral, Gain("Boards/AboutCost", Numbers.Text(ZtGameSetting.Ins.f_fight_base * 100)), "Boards/AboutCostWhen"),
            Fact(Icon.Sword, Style.Mint, Gain("Boards/AboutLevel", 150, Numbers.Text(.1f)), "Boards/AboutLevelWhen"),
            Fact(Icon.Heroes, Style.Sky, _leader, "Boards/AboutClass", 1),
            Fact(Icon.Slash, Style.Honey, Gain("Boards/AboutStars"), "Boards/AboutStarsWhen"),
            Fact(Icon.Star, Style.Violet, Gain("Boards/AboutTop"), "Boards/AboutClass", WorldGrowth.HighestLevel),
        ],
    }, Leave);

    /// <summary>Fate doubles what the leader's class gives.</summary>
    protected override void OnShown()
    {
        float times = PlayerStatManager.statData.GetFightLeader();
        _leader.Values = [Numbers.Text(20 * times), Numbers.Text(2 * times)];
    }

    static Label Gain(string term, params object?[] values) => Words.Term(term, Style.BodyText, Align.Start, values);

    static Panel Fact(Icon icon, SKColor color, Label gain, string when, params object?[] level) => new(Style.Card)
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
                        Content = [gain, Words.Term(when, Style.NoteText, Align.Start, level)],
                    },
                ],
            },
        ],
    };
}
