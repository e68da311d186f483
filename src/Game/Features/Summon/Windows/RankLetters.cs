using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>A heroine's rank in letters that are a picture.</summary>
sealed class RankLetters(float size) : Control
{
    /// <summary>The lettering's own height with its edge.</summary>
    const float Letter = 27;

    const float Weight = 7.6f, Gap = 3, Edge = 3.8f;

    public CharacterRank Rank { get; init; }

    protected override SKSize MeasureContent(SKSize room)
    {
        using var letters = Lettering.Path($"{Rank}", Weight, Gap);
        return new((letters.TightBounds.Width + Edge * 2) * size / Letter, size * 1.1f);
    }

    protected override SKRect Painted => SKRect.Inflate(Bounds, size * .35f, size * .35f);

    protected override void Paint(SKCanvas canvas)
    {
        using var letters = Lettering.Path($"{Rank}", Weight, Gap);
        var color = RevealLight.Of(Rank).Color;
        canvas.Save();
        canvas.Translate(0, Size.Height / 2);
        canvas.RotateDegrees(-5);
        canvas.Scale(size / Letter);
        canvas.Translate(Edge - letters.TightBounds.Left, 0);
        canvas.DrawPath(letters, Pens.Stroke(Style.PlumDeep, Edge * 2));
        canvas.DrawPath(letters, Pens.Ramp(color.Lit(.7f), color, -12, 12));
        canvas.ClipPath(letters, antialias: true);
        canvas.Translate(.5f, .8f);
        canvas.DrawPath(letters, Pens.Stroke(SKColors.White.WithAlpha(150), 1));
        canvas.Restore();
    }
}
