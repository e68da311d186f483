using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>Explains the numbers of a heroine that don't explain themselves.</summary>
public sealed class CharacterStatPopup() : PopupObjectParent(WindowKind.Dialog)
{
    static readonly (Icon Icon, SKColor Color, string Name, string Info)[] Stats =
    [
        (Icon.Bow, Style.Honey, "New/Basic_Attack_Range", "New/BasicUpgrade_Penetration_Info"),
        (Icon.Arrows, Style.Sky, "New/Continuous_Attack", "New/BasicUpgrade_Multishot_Info"),
        (Icon.Target, Style.Coral, "New/Critical", "New/BasicUpgrade_CriticalPercent_Info"),
    ];

    protected override Node Build() => new WindowFrame("Party/StatsTitle", new Column { Gap = Style.Gap, Content = Stats.Select(Explain) }, Leave);

    static Panel Explain((Icon Icon, SKColor Color, string Name, string Info) stat) => new(Style.Card)
    {
        Grow = 1,
        Content =
        [
            new Row
            {
                Fills = true,
                Pad = new(18, 10),
                Gap = Style.Margin,
                Content =
                [
                    new PatchedIcon(stat.Icon, stat.Color, 84),
                    new Column
                    {
                        Grow = 1,
                        Along = Align.Center,
                        Gap = 4,
                        Content = [Words.Term(stat.Name, Style.HeadingText), new Label(Style.SoftText) { Term = stat.Info, Wraps = true }],
                    },
                ],
            },
        ],
    };
}
