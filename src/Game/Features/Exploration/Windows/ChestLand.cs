using Tarnwick.Art.Hand;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Exploration;

/// <summary>Where she has fought, in the light of the chest. It stands still and is kept as one picture.</summary>
sealed class ChestLand : Node
{
    const int Sparks = 46, Sea = 5;
    const float LightY = 560, FarOut = 1150, RaysReach = 900;

    readonly LandView _land = new();
    readonly Painting _light;
    bool _isSea;

    public ChestLand()
    {
        Fills = true;
        Keeps = true;
        Add(_land);
        _light = Add(new Painting(PaintEvening) { Fills = true });
    }

    public void Show(int world)
    {
        _land.Index = world;
        _isSea = world % StageManager.LandsOfRegion == Sea;
        _light.PaintAnew();
    }

    /// <summary>In one painting, since each as large as the screen takes its time.</summary>
    void PaintEvening(Ink ink, SKSize size)
    {
        PaintDusk(ink.Canvas, size);
        Rays.Paint(ink.Canvas, new(size.Width / 2, LightY + 40), RaysReach, Style.Ray.Faded(.5f));
        PaintLight(ink, size, _isSea);
    }

    static void PaintDusk(SKCanvas canvas, SKSize size)
    {
        SKColor[] colors = [Style.PlumDeep.Faded(0), Style.PlumDeep.Faded(.3f), Style.PlumDeep.Faded(.86f)];
        Radiance.Fill(canvas, SKRect.Create(size), new(size.Width / 2, LightY), FarOut, colors, [0, .5f, 1]);
    }

    /// <summary>Sparks rise from the chest; in the sea they are bubbles.</summary>
    static void PaintLight(Ink ink, SKSize size, bool isSea)
    {
        float middle = size.Width / 2;
        Radiance.Glow(ink.Canvas, new(middle, LightY), 430, Style.Ray);
        for (int i = 0; i < Sparks; i++)
        {
            float far = i * .618f % 1, x = middle + (i * .379f % 1 - .5f) * (300 + 900 * far), y = LightY + 80 - far * 620, radius = 4 + i * 7 % 13;
            if (!isSea)
            {
                ink.Glow(x, y, radius * 1.6f, Style.StarLit);
                ink.Dot(x, y, radius * .3f, radius * .3f, Style.White);
                continue;
            }
            ink.Canvas.DrawCircle(x, y, radius, Pens.Fill(Style.White.WithAlpha(36)));
            ink.Canvas.DrawCircle(x, y, radius, Pens.Stroke(Style.White.WithAlpha(140), 2.4f));
            ink.Dot(x - radius * .35f, y - radius * .4f, radius * .22f, radius * .22f, Style.White);
        }
    }
}
