using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>A lamp at the mouse that lights what lies in the dark. Held keys change its light.</summary>
sealed class RadialFillCursor : Node
{
    const float RadiusSpeed = 8, StrengthSpeed = 8, RotationSpeed = 80, AngleSpeed = 80;
    const float LeastStrength = .1f, StrengthMax = 10;

    /// <summary>Canvas units for one of the radius.</summary>
    const float Unit = 46;

    /// <summary>So much light there is in its middle when it is weakest.</summary>
    const float LeastLight = .34f;

    static readonly SKColor Dark = Style.PlumDeep.Shaded(.4f).WithAlpha(236);

    public float Radius { get; private set; } = 8;
    public float Strength { get; private set; } = 1;

    /// <summary>How wide it opens, and where it begins, in degrees.</summary>
    public float Angle { get; private set; } = 90;
    public float RotationAngle { get; private set; } = -45;

    protected override void OnFrame()
    {
        Radius = Math.Max(0, Radius + Change(Key.W, Key.S, RadiusSpeed));
        RotationAngle += Change(Key.D, Key.A, RotationSpeed);
        Angle = Math.Clamp(Angle + Change(Key.Q, Key.E, AngleSpeed), 0, 360);
        Strength = Math.Clamp(Strength + Change(Key.X, Key.Z, StrengthSpeed), LeastStrength, StrengthMax);
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.SaveLayer(Bounds, null);
        canvas.DrawRect(Bounds, Pens.Fill(Dark));
        if (Radius > 0) TakeDarkAway(canvas);
        canvas.Restore();
    }

    void TakeDarkAway(SKCanvas canvas)
    {
        ToCanvas.TryInvert(out var toOwn);
        var middle = toOwn.MapPoint(Scene.Input.Pointer);
        float reach = Radius * Unit, light = LeastLight + (1 - LeastLight) * Strength / StrengthMax;
        using var fading = SKShader.CreateRadialGradient(middle, reach, [SKColors.White.Faded(light), SKColors.White.Faded(0)], SKShaderTileMode.Clamp);
        using var lamp = new SKPaint { Shader = fading, BlendMode = SKBlendMode.DstOut, IsAntialias = true };
        canvas.DrawArc(SKRect.Create(middle.X - reach, middle.Y - reach, 2 * reach, 2 * reach), RotationAngle, Angle, true, lamp);
    }

    float Change(Key more, Key less, float speed)
    {
        int way = (Scene.Input.IsHeld(more) ? 1 : 0) - (Scene.Input.IsHeld(less) ? 1 : 0);
        return way * speed * Scene.Clock.RealDelta;
    }
}
