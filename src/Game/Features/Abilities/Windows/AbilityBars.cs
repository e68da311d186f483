using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Abilities;

/// <summary>The grades of a set at one glance.</summary>
sealed class AbilityBars : Control
{
    const float Gap = 7, Lowest = 8, PerGrade = 8.2f, Nothing = 7;

    int[] _grades = [];
    bool _isOnColour;

    public void Show(AbilitySet set, bool isOnColour)
    {
        int[] grades = [.. set.Places.Select(static place => place.Grade)];
        if (isOnColour == _isOnColour && grades.SequenceEqual(_grades)) return;
        (_grades, _isOnColour) = (grades, isOnColour);
        Refresh();
    }

    protected override SKRect Painted => SKRect.Inflate(Bounds, 6, 6);

    protected override void Paint(SKCanvas canvas)
    {
        float each = Size.Width / Math.Max(1, _grades.Length);
        for (int i = 0; i < _grades.Length; i++)
        {
            float high = _grades[i] == 0 ? Nothing : Lowest + _grades[i] * PerGrade;
            PaintBar(canvas, SKRect.Create(each * i + Gap / 2, Size.Height - high, each - Gap, high), _grades[i]);
        }
    }

    void PaintBar(SKCanvas canvas, SKRect box, int grade)
    {
        if (grade == 0)
        {
            canvas.DrawRoundRect(box, 3.5f, 3.5f, Pens.Fill(_isOnColour ? Style.PlumDeep.WithAlpha(90) : Style.PaperLine));
            return;
        }
        var color = Style.Of(AbilityGrade.Of(grade));
        canvas.DrawRoundRect(SKRect.Inflate(box, 2.5f, 2.5f), 8, 8, Pens.Fill(Style.PlumDeep));
        canvas.DrawRoundRect(box, 6, 6, Pens.Ramp(color.Lit(.55f), color, box.Top, box.Bottom));
    }
}
