using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Exploration;

/// <summary>The ten stages of a place: those that are won, the next one, and those still to come.</summary>
sealed class StagePips : Control
{
    const float Gap = 5, Corners = 8, Rim = 3;

    readonly SKColor _missing;
    int _won;
    bool _hasNext;

    /// <param name="isDark">It stands on a dark ground.</param>
    public StagePips(bool isDark = false)
    {
        _missing = isDark ? Style.Plum : Style.PaperLine;
        Height = 26;
    }

    /// <param name="hasNext">The next one is to be played now.</param>
    public void Show(int won, bool hasNext)
    {
        (_won, _hasNext) = (won, hasNext);
        Refresh();
    }

    protected override SKRect Painted => SKRect.Inflate(Bounds, Rim, Rim);

    protected override void Paint(SKCanvas canvas)
    {
        float each = (Size.Width + Gap) / Explorer.StagesOfPlace;
        for (int i = 0; i < Explorer.StagesOfPlace; i++)
        {
            var box = SKRect.Create(i * each, 0, each - Gap, Size.Height);
            bool isNext = _hasNext && i == _won;
            var color = i < _won ? Style.Mint : isNext ? Style.Coral : _missing;
            canvas.DrawRoundRect(box, Corners, Corners, Pens.Ramp(color.Lit(.2f), color, 0, Size.Height));
            if (i < _won) PaintTick(canvas, box.MidX, box.MidY);
            if (isNext) canvas.DrawRoundRect(SKRect.Inflate(box, 1, 1), Corners, Corners, Pens.Stroke(Style.PlumDeep, Rim));
        }
    }

    static void PaintTick(SKCanvas canvas, float x, float y)
    {
        canvas.DrawLine(x - 6, y, x - 1.5f, y + 5, Pens.Stroke(Style.White, 3.4f));
        canvas.DrawLine(x - 1.5f, y + 5, x + 6, y - 4, Pens.Stroke(Style.White, 3.4f));
    }
}
