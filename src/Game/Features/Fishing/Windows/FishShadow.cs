using Tarnwick.Art.Waters;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>
/// What bites swims up to the float in its own outline: who knows her book recognises it. What gets away is round, and turns
/// away in the end.
/// </summary>
sealed class FishShadow(FishingTrip trip) : Node
{
    const float Large = 3.2f, Flat = .86f, Turn = 14, From = 330, Deep = 60, AwayASecond = 1100;

    /// <summary>Its last place, from the float.</summary>
    static readonly SKSize Beside = new(112, 92);

    protected override void Draw(SKCanvas canvas)
    {
        if (CastMoment.Of(trip) is not { HasLanded: true } now || trip.Cast is not { } cast) return;
        float left = 1 - Ease.OutQuad(Math.Min(1, now.Approach)), away = cast.Fish is null ? Math.Max(0, now.Bitten) * AwayASecond : 0;
        var at = CastMoment.Float + Beside + new SKSize(From * left + away, Deep * left + 6 * MathF.Sin(trip.Time * 5));
        var color = Waters.Shadow(cast.Water.Number - 1);
        color = color.WithAlpha((byte)(color.Alpha * Math.Min(1, now.Approach * 3)));
        if (cast.Fish is { } fish) DrawOutline(canvas, fish, at, color);
        else canvas.DrawOval(at.X, at.Y, 74, 34, Pens.Fill(color));
    }

    void DrawOutline(SKCanvas canvas, Fish fish, SKPoint at, SKColor color)
    {
        if (Scene.Pictures.Get(fish.Picture, Density * Large) is not { } image) return;
        using var outline = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
        using var paint = new SKPaint { ColorFilter = outline };
        canvas.Save();
        canvas.Translate(at.X, at.Y);
        canvas.RotateDegrees(Turn);
        canvas.Scale(1 / Density, Flat / Density);
        canvas.DrawImage(image.Image, -image.Pivot.X, -image.Pivot.Y, new SKSamplingOptions(SKFilterMode.Linear), paint);
        canvas.Restore();
    }
}
