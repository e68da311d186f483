using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>What a set gives from so many pieces on. Steps that are reached stand out.</summary>
sealed class SetSteps : Column
{
    readonly List<(Label Pieces, Label Effect, Label Percent)> _rows = [];

    public SetSteps()
    {
        for (int i = 0; i < ForgeSet.All[0].Steps.Count; i++)
        {
            var row = (
                Pieces: new Label(Style.NoteText) { Plain = true, Width = 62 },
                Effect: new Label(Style.NoteText) { Grow = 1 },
                Percent: new Label(Style.NoteText, Align.End) { Plain = true, Width = 62 });
            _rows.Add(row);
            Add(new Row { Height = 24, Content = [row.Pieces, row.Effect, row.Percent] });
        }
    }

    /// <summary>For a tip, whose labels learn their language when they appear.</summary>
    public void Write(ForgeSet set, IEnumerable<ForgeItem> worn)
    {
        var pieces = set.CountIn(worn);
        for (int i = 0; i < _rows.Count; i++)
        {
            var step = set.Steps[i];
            var style = step.IsReachedBy(pieces) ? Style.NoteText with { Color = Style.TextGain } : Style.NoteText;
            var (count, effect, percent) = _rows[i];
            count.Text = $"{Math.Min(pieces.All, step.Pieces)} / {step.Pieces}";
            if (effect.Term != step.Effect) effect.Term = step.Effect;
            percent.Text = $"+{(step.IsFullBy(pieces) ? step.MythPercent : step.Percent)}%";
            count.Style = effect.Style = percent.Style = style;
        }
    }
}
