using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>What a set gives from so many pieces on, and once as many are myths. What is in force stands out.</summary>
sealed class SetSteps : Column
{
    const float CountWidth = 48, LegendWidth = 60, MythWidth = 68, LegendHeading = 76;

    static readonly TextStyle InForce = Style.NoteText with { Color = Style.TextGain };

    readonly IconView _picture = new("", 32);
    readonly Label _name = new(Style.BodyText) { Name = "set", Term = "Forge/SetPieces", Grow = 1 };
    readonly List<(Label Pieces, Label Effect, Label Legend, Label Myth)> _rows = [];

    public SetSteps()
    {
        Add(new Row { Height = 32, Gap = 8, Content = [_picture, _name, GradeOf(ForgeGrade.Legend, LegendHeading), GradeOf(ForgeGrade.Myth, MythWidth)] });
        for (int i = 0; i < ForgeSet.All[0].Steps.Count; i++)
        {
            var row = (Pieces: Number(Align.Start, CountWidth), Effect: new Label(Style.NoteText) { Grow = 1 }, Legend: Number(Align.End, LegendWidth), Myth: Number(Align.End, MythWidth));
            _rows.Add(row);
            Add(new Row { Height = 24, Gap = Style.Tight, Content = [row.Pieces, row.Effect, row.Legend, row.Myth] });
        }
    }

    /// <summary>For a tip, whose labels learn their language when they appear.</summary>
    public void Write(ForgeSet set, ForgeItem[] worn)
    {
        var pieces = set.CountIn(worn);
        _picture.Picture = set.Picture;
        _name.Values = [TD.Text(set.Name), pieces.All, worn.Length];
        for (int i = 0; i < _rows.Count; i++)
        {
            var step = set.Steps[i];
            bool isReached = step.IsReachedBy(pieces), isFull = step.IsFullBy(pieces);
            var (count, effect, legend, myth) = _rows[i];
            count.Text = $"{Math.Min(pieces.All, step.Pieces)} / {step.Pieces}";
            if (effect.Term != step.Effect) effect.Term = step.Effect;
            legend.Text = $"+{Words.Whole(step.Percent)}%";
            myth.Text = $"+{Words.Whole(step.MythPercent)}%";
            count.Style = effect.Style = isReached ? InForce : Style.NoteText;
            legend.Style = isReached && !isFull ? InForce : Style.NoteText;
            myth.Style = isFull ? InForce : Style.NoteText;
        }
    }

    static Label GradeOf(int grade, float width) => Words.Term(ForgeGrade.All[grade].Name, Style.NoteText, Align.End).Sized(width, 24);

    static Label Number(Align align, float width) => new(Style.NoteText, align) { Plain = true, Width = width };
}
