/*
 * A table of chances with a row for each slot and a column for each step. The constructor builds
 * the rows once and keeps the labels in _chances; Refresh then only rewrites their texts from the
 * game settings. Refresh must run before any chance is seen, as the cells start empty.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>How likely each step is, for all slots.</summary>
sealed class OrbChances : Column
{
    const float FirstColumn = 84;

    readonly Label[][] _chances;

    public OrbChances()
    {
        Pad = new(8, 14, 8, 10);
        Gap = 6;
        // Indexed by slot number, then by step from 0; the order of OrbSlot.All must match the
        // numbers.
        _chances = [.. OrbSlot.All.Select(static _ => Enumerable.Range(0, OrbSide.MostSteps).Select(static _ => Cell(Style.BodyText)).ToArray())];
        Add(new Row { Pad = new(8, 0), Content = [Words.Term("Orbs/Chances", Style.HeadingText)] });
        var steps = Enumerable.Range(1, OrbSide.MostSteps).Select(static step => Cell(Style.NoteText, $"{step}"));
        Add(new Row { Height = 34, Content = [new Node { Width = FirstColumn }, .. steps] });
        foreach (var slot in OrbSlot.All)
        {
            var name = Words.Term("Orbs/SlotShort", Style.BodyText, Align.Start, slot.Number + 1);
            var first = new Column { Width = FirstColumn, Pad = new(6, 0, 0, 0), Content = [name] };
            Add(new Panel(Style.Well) { Grow = 1, Content = [new Row { Fills = true, Content = [first, .. _chances[slot.Number]] }] });
        }
    }

    public void Refresh()
    {
        // Step 0 is the chance of the first step and stands under the heading 1.
        foreach (var slot in OrbSlot.All)
            for (int step = 0; step < OrbSide.MostSteps; step++) _chances[slot.Number][step].Text = Numbers.Percent(slot.ChanceAt(step));
    }

    static Label Cell(TextStyle style, string text = "") => new(text, style, Align.Center) { Plain = true, Grow = 1 };
}
