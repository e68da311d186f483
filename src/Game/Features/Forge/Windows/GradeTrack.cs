using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>All twelve grades. The chosen one and all above it are kept, the others become dust.</summary>
sealed class GradeTrack : Row
{
    /// <summary>Helms tell the grades apart best.</summary>
    const int Helm = 2;

    readonly Button[] _grades;

    public GradeTrack(Action changed)
    {
        Height = 52;
        Gap = 5;
        Items = Align.Stretch;
        _grades = [.. ForgeGrade.All.Select(grade => Add(new Button(Surface.None, () => Keep(grade, changed))
        {
            Name = $"grade{grade.Number}",
            Grow = 1,
            Tip = () => Explain(grade),
            Content = [new Sprite { Picture = $"bx_set_{grade.Number + 1}_{Helm}", Width = 40, Height = 40, Pin = new(.5f, .5f) }],
        }))];
    }

    public void Show(int lowest)
    {
        for (int i = 0; i < _grades.Length; i++)
        {
            var color = Style.Grade(i);
            bool isKept = i >= lowest;
            _grades[i].Surface = isKept ? new(color.Lit(.62f), color.Lit(.62f), 12, color, 4) : new(Style.PaperDeep, Style.PaperDeep, 12, Style.PaperLine, 2);
            _grades[i].Kids[0].Alpha = isKept ? 1 : .34f;
        }
    }

    static void Keep(ForgeGrade grade, Action changed)
    {
        RandomEquipManager.instance.Wishes.Grade = grade.Number;
        changed();
    }

    static Panel Explain(ForgeGrade grade) => new(Style.Bubble)
    {
        Pad = new(18, 10),
        Content = [new Row { Gap = 12, Content = [Words.Term(grade.Name, Style.BodyText), new GoodsLabel(new(GoodsType.EquipDust, grade.Dust), 30)] }],
    };
}
