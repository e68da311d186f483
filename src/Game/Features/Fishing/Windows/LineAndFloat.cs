/*
 * Draws the fishing line, the float and the water's stir around it, with nothing stored between
 * frames. Draw asks CastMoment for the state of the trip and picks one of three pictures: hanging
 * from the rod, flying out, or swimming with or without a bite. Movement comes from the clock and
 * from the ages that the moment carries, and each picture starts its line at the angler's current
 * rod tip.
 */
using Tarnwick.Art.Waters;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>The line from the rod to its float, and the rings and drops around it.</summary>
sealed class LineAndFloat(FishingTrip trip, AnglerView she) : Node
{
    const float Hanging = 74, Arc = 150, RingSeconds = 1.9f, PopSeconds = .2f, SplashSeconds = .3f;
    const float Slack = 70, Tight = 6, SignAbove = 138;

    /// <summary>Where the line is tied to the float.</summary>
    static readonly SKPoint Ring = new(0, -51), PulledRing = new(14, -36);

    /// <summary>
    /// Offsets from the float at the height of a splash; negative y is above the water.
    /// </summary>
    static readonly (float X, float Y)[] Drops = [(-44, -34), (-62, -12), (46, -40), (66, -16), (-26, -58), (30, -64)];

    float Time => (float)Scene.Clock.RealTime;

    protected override void Draw(SKCanvas canvas)
    {
        // Without a moment, or before the throw has begun, the float hangs; past this test the
        // moment is known to exist.
        if (CastMoment.Of(trip) is not { Thrown: > 0 } now) DrawHanging(canvas);
        else if (now.HasLanded) DrawSwimming(canvas, now);
        else DrawFlying(canvas, now.Flight);
    }

    void DrawHanging(SKCanvas canvas)
    {
        var at = she.RodTip + new SKSize(5 * MathF.Sin(Time * 1.7f), Hanging);
        DrawLine(canvas, at, 0);
        Put(canvas, "float/hanging", Float.Hanging, at);
    }

    void DrawFlying(SKCanvas canvas, float flight)
    {
        SKPoint from = she.RodTip, to = CastMoment.Float + Ring;
        // Flight runs from 0 to 1. Sideways the float moves evenly, downwards with the square, and
        // the sine lifts it: at .5 it is half way across, has a quarter of the drop behind it and
        // is raised by 150. At 1 the lift is gone and it meets its goal, the height of the ring,
        // since the hanging picture is placed by the point where the line is tied.
        var at = new SKPoint(from.X + (to.X - from.X) * flight, from.Y + (to.Y - from.Y) * flight * flight - Arc * MathF.Sin(MathF.PI * flight));
        DrawLine(canvas, at, Slack / 3);
        Put(canvas, "float/hanging", Float.Hanging, at);
    }

    void DrawSwimming(SKCanvas canvas, in CastMoment now)
    {
        // A bite trembles fast by 3 units; a quiet float rocks slowly by 4.
        var at = CastMoment.Float + new SKSize(0, now.Bites ? 3 * MathF.Sin(Time * 40) : 4 * MathF.Sin(Time * 3));
        DrawRings(canvas, now.Bites ? RingSeconds / 2 : RingSeconds);
        DrawLine(canvas, at + (now.Bites ? PulledRing : Ring), now.Bites ? Tight : Slack);
        if (now.Bites) Put(canvas, "float/pulled", Float.Pulled, at);
        else Put(canvas, "float/swimming", Float.Swimming, at);
        // After landing, the doubled age runs from 0 to .6 within .3 seconds, which is nearly one
        // full leap of the drops. During a bite they leap again and again.
        if (now.Bites || now.Landed < SplashSeconds) DrawDrops(canvas, now.Bites ? now.Bitten : now.Landed * 2);
        // The sign springs to full size in .2 seconds; the lower bound keeps it from starting at
        // no size.
        if (now.Bites) DrawSign(canvas, Ease.OutBack(Math.Clamp(now.Bitten / PopSeconds, .05f, 1)));
    }

    void DrawSign(SKCanvas canvas, float size)
    {
        using var stamps = new Stamps(canvas);
        stamps.PutTurned(Scene.Pictures.Get("float/bite", Float.Bite, Density), CastMoment.Float.X + 6, CastMoment.Float.Y - SignAbove, 0, default, size, size);
    }

    void Put(SKCanvas canvas, string name, Picture picture, SKPoint at)
    {
        using var stamps = new Stamps(canvas);
        stamps.Put(Scene.Pictures.Get(name, picture, Density), at.X, at.Y);
    }

    void DrawLine(SKCanvas canvas, SKPoint to, float slack)
    {
        var from = she.RodTip;
        var builder = new SKPathBuilder();
        builder.MoveTo(from);
        // The curve passes half way to its control point, so a slack of 70 makes the line sag by
        // 35 at the middle.
        builder.QuadTo((from.X + to.X) / 2 + 10, (from.Y + to.Y) / 2 + slack, to.X, to.Y);
        using var line = builder.Detach();
        // The wider dark stroke goes first, so that about 1.15 of it remains as a rim on both
        // sides of the white one.
        canvas.DrawPath(line, Pens.Stroke(Colors.Ink.WithAlpha(130), 4.5f));
        canvas.DrawPath(line, Pens.Stroke(SKColors.White, 2.2f));
    }

    void DrawRings(SKCanvas canvas, float seconds)
    {
        const int Rings = 3;
        for (int i = 0; i < Rings; i++)
        {
            // Three rings a third of a cycle apart. Each grows from 30 to 126 while it fades from
            // 190 to 0, so its jump back to the start is not seen.
            float age = (Time / seconds + (float)i / Rings) % 1, reach = 30 + 96 * age;
            canvas.DrawOval(CastMoment.Float.X, CastMoment.Float.Y + 3, reach, reach * .25f, Pens.Stroke(SKColors.White.WithAlpha((byte)(190 * (1 - age))), 5 - 2 * age));
        }
    }

    static void DrawDrops(SKCanvas canvas, float age)
    {
        // Goes from 0 to 1 and back. At 0 a drop lies level with the float at half its sideways
        // distance, at 1 it is at its full offset.
        float high = MathF.Abs(MathF.Sin(age * 5));
        foreach (var (x, y) in Drops)
            canvas.DrawOval(CastMoment.Float.X + x * (.5f + high * .5f), CastMoment.Float.Y + y * high, 5, 7, Pens.Fill(SKColors.White.WithAlpha(220)));
    }
}
