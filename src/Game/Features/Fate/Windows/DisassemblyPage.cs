/*
 * Shows a row for each rank beside a card with what breaking up the spare copies should bring, and
 * a button that breaks them up. Refresh reads everything anew and runs on changes of fate,
 * characters or language. Unravel only calls Disassembly.BreakUp and reports the result; it
 * redraws nothing itself and leaves that to the followed changes.
 */
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Fate;

/// <summary>Heroines with copies to spare, by rank, and what these become.</summary>
sealed class DisassemblyPage : Row
{
    /// <summary>
    /// The rows stand in this order, from UR down to C.
    /// </summary>
    static readonly CharacterRank[] Ranks = [CharacterRank.UR, CharacterRank.SR, CharacterRank.R, CharacterRank.C];

    readonly SpareRow[] _rows = [.. Ranks.Select(static rank => new SpareRow(rank) { Grow = 1 })];
    readonly Column _becomes = new() { Grow = 1, Along = Align.Center, Gap = Style.Margin };
    readonly Label _note = new(Style.NoteText) { Term = "Fate/SheStays", Wraps = true };
    readonly DeedButton _unravel;

    public DisassemblyPage()
    {
        Fills = true;
        Gap = Style.Margin;
        Items = Align.Stretch;
        _unravel = new DeedButton("Fate/UnravelAll", Style.Honey, Unravel, ButtonForm.Large) { Name = "unravel", Height = 100 };
        Add(new Column { Grow = 1, Gap = Style.Gap, Content = _rows });
        Add(new Column
        {
            Width = 600,
            Gap = Style.Gap,
            Content =
            [
                new Panel(Style.ChosenCard)
                {
                    Grow = 1,
                    Content = [new Column { Fills = true, Pad = new(26, 18), Gap = Style.Margin, Content = [Words.Term("Fate/Becomes", Style.TitleText), _becomes, _note] }],
                },
                _unravel,
            ],
        });
        this.Follows([DataChanged.OnFateChanged, DataChanged.OnCharacterChanged, DataChanged.OnLanguageChanged], Refresh);
    }

    void Refresh()
    {
        foreach (var row in _rows) row.ShowNow();
        // The old lines go first, or each refresh would add its own below them.
        _becomes.DestroyKids();
        var expected = Disassembly.Expected();
        foreach (var goods in expected) _becomes.Add(Line(goods));
        if (expected.Count == 0) _becomes.Add(new Label(Style.HeadingText, Align.Center) { Term = "Fate/NoSpare", Wraps = true });
        // With nothing expected the list holds only the notice, so the button is disabled and the
        // note hidden by the same test.
        _unravel.Interactable = _note.Active = expected.Count > 0;
    }

    static Row Line(ExpectedGoods goods)
    {
        var kind = GoodsKind.Of(goods.Kind);
        // The amount is rounded for show, but the choice below looks at the unrounded count: .6 is
        // "perhaps" without a number, an uncertain 12.6 is "about 13", and a certain 12 stands as
        // it is.
        string amount = Words.Whole((long)Math.Round(goods.Count));
        return new Row
        {
            Gap = Style.Margin,
            Content =
            [
                new IconView(kind.Icon, 76),
                Words.Term(kind.Name, Style.HeadingText).Growing(),
                goods.Count < 1 ? Words.Term("Fate/Perhaps", Style.SoftText, Align.End)
                    : goods.IsCertain ? Words.Plain(amount, Style.HeadingText, Align.End) : Words.Term("Fate/About", Style.HeadingText, Align.End, amount),
            ],
        };
    }

    void Unravel()
    {
        // What was made is taken from BreakUp and not from the expected list, as that one holds
        // estimates. An empty result gives a toast instead of an empty popup.
        var made = Disassembly.BreakUp();
        if (made.Count == 0) UI_Controller.Ins.ShowToast(Scene.Terms["New/Bond_Dont"]);
        else ItemEarnPopup.ShowPopup([.. made.Select(static goods => goods.AsReward)]);
    }
}
