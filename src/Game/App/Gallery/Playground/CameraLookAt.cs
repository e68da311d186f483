using System.Numerics;

namespace Tarnwick.Game.App;

/// <summary>A camera that circles before a scene. It looks straight ahead, or at its target.</summary>
sealed class CameraLookAt : Node
{
    /// <summary>How far before the scene it stays.</summary>
    public const float Distance = 10;

    /// <summary>Nothing: it looks straight ahead.</summary>
    public Vector3? Target { get; set; }

    public float Radius { get; init; } = 10;
    public float Speed { get; init; } = 5;

    public Vector3 Position { get; private set; }
    public Vector3 Forward { get; private set; } = Vector3.UnitZ;

    protected override void OnFrame()
    {
        var (sin, cos) = MathF.SinCos((float)Scene.Clock.Time * Speed);
        Position = new(Radius * cos, Radius * sin, -Distance);
        Forward = Target is { } target ? Vector3.Normalize(target - Position) : Vector3.UnitZ;
    }
}
