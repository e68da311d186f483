using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>What a strike can bring, now and after the anvil's next level. Grades that can't come are left out.</summary>
sealed class ChanceTable : Panel
{
    const float RowHeight = 34, LowRow = 30;
    const int RowsWithRoom = 5, Helm = 2;

    readonly Label _level = new(Style.NoteText) { Plain = true }, _next = new(Style.NoteText with { Color = Style.TextGain }) { Plain = true };
    readonly GrowthArrow _arrow = new();
    readonly Row _table = new() { Items = Align.Start, Gap = 20 };
    int _shown;

    public ChanceTable() : base(Style.Card) => Add(new Column
    {
        Pad = new(12, 7, 12, 8),
        Gap = 2,
        Content =
        [
            new Row
            {
                Height = 26,
                Gap = 8,
                Content = [Words.Term("Forge/StrikeBrings", Style.NoteText with { Color = Style.Text }).Growing(), _level, _arrow, _next],
            },
            _table,
        ],
    });

    public void Show(int level)
    {
        if (_shown == level) return;
        _shown = level;
        bool isFull = level == Anvil.MaxLevel;
        _level.Text = Words.Level(level);
        _next.Text = Words.Level(level + 1);
        _arrow.Active = _next.Active = !isFull;
        var now = Anvil.ChancesAt(level);
        var next = isFull ? null : Anvil.ChancesAt(level + 1);
        ForgeGrade[] grades = [.. ForgeGrade.All.Where(grade => now[grade.Number] > 0 || next?[grade.Number] > 0).Reverse()];
        int rows = (grades.Length + 1) / 2;
        _table.DestroyKids();
        foreach (var side in grades.Chunk(rows))
            _table.Add(new Column { Grow = 1, Content = side.Select(grade => MakeRow(grade, now[grade.Number], next?[grade.Number], rows > RowsWithRoom ? LowRow : RowHeight)) });
    }

    static Row MakeRow(ForgeGrade grade, float now, float? next, float height) => new()
    {
        Height = height,
        Gap = 6,
        Content =
        [
            new Sprite { Picture = $"bx_set_{grade.Number + 1}_{Helm}", Width = height - 2, Height = height - 2 },
            Words.Term(grade.Name, Style.BodyText).Growing(),
            Words.Plain(Percent(now), next is null ? Style.BodyText : Style.NoteText, Align.End),
            next is null ? null : new GrowthArrow(),
            next is null ? null : Words.Plain(Percent(next.Value), next > now ? Style.GainText : Style.SoftText, Align.End).Sized(84, height),
        ],
    };

    static string Percent(float chance) => string.Create(Numbers.Marks, $"{chance:0.###}%");
}
