using System.Numerics;
using Tarnwick.Art.Backdrops;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>A land as a theatre of paper: each layer stands further back than the one before it, and a camera circles before them.</summary>
sealed class PaperStage : Node
{
    const int Land = 29;

    /// <summary>World units for one of the pictures.</summary>
    const float Unit = .01f;

    /// <summary>What the camera looks at when nothing moves: the middle of the land, at the height of her face.</summary>
    const float MiddleX = Backdrop.Width / 2, MiddleY = 620, Closer = 1.2f;

    /// <summary>How far back the layers stand, from the sky to the nearest bushes; she stands at 0.</summary>
    static readonly float[] Depths = [14, 9, 5, 1.2f, 1];

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    readonly Backdrop _land = BackdropPictures.Backdrop(Land);
    readonly LivingFigure _she = new("28_idle", .9f) { CastsShadow = true, X = MiddleX, Y = Backdrop.RoadY + 20 };

    public PaperStage()
    {
        Fills = true;
        Clips = true;
        Add(Camera);
        Add(_she);
    }

    public CameraLookAt Camera { get; } = new() { Radius = 2, Speed = .9f, Target = Vector3.Zero };

    protected override void DrawKids(SKCanvas canvas)
    {
        canvas.DrawRect(Bounds, Pens.Ramp(_land.Above, _land.Below, Size.Height * .4f, Size.Height * .6f));
        for (int layer = 0; layer < Depths.Length; layer++) DrawLayer(canvas, _land.Layers[layer], Depths[layer]);
        DrawHer(canvas);
    }

    /// <summary>Living figures are drawn flat; as a picture she can be seen from aside.</summary>
    void DrawHer(SKCanvas canvas)
    {
        var box = new SKRect(MiddleX - 300, Backdrop.RoadY - 480, MiddleX + 300, Backdrop.RoadY + 80);
        using var surface = Easel.For(box, Density);
        _she.Render(surface.Canvas);
        using var picture = surface.Snapshot();
        canvas.Save();
        canvas.Concat(Place(0));
        canvas.DrawImage(picture, box, Smooth);
        canvas.Restore();
    }

    /// <summary>Its tile without a seam three times, since the camera sees past its sides.</summary>
    void DrawLayer(SKCanvas canvas, BackdropLayer layer, float depth)
    {
        if (Scene.Pictures.Get(layer.Name, layer.Tile, Density) is not { } tile) return;
        canvas.Save();
        canvas.Concat(Place(depth));
        canvas.Translate(-layer.Width, layer.Top);
        canvas.Scale(1 / tile.Scale);
        for (int i = 0; i < 3; i++) canvas.DrawImage(tile.Image, i * layer.Width * tile.Scale - tile.Pivot.X, -tile.Pivot.Y, Smooth);
        canvas.Restore();
    }

    /// <summary>How the camera sees a plane at this depth. All planes together look like the flat land from its middle.</summary>
    SKMatrix Place(float depth)
    {
        float unit = Unit * (CameraLookAt.Distance + depth) / CameraLookAt.Distance;
        var corner = new Vector3(-MiddleX * unit, MiddleY * unit, depth) - Camera.Position;
        var (right, down, start) = (Seen(new(unit, 0, 0)), Seen(new(0, -unit, 0)), Seen(corner));
        return new(right.X, down.X, start.X, right.Y, down.Y, start.Y, right.Z, down.Z, start.Z);
    }

    /// <summary>What a way in the world adds to a place on the canvas, and to its distance, by which that is divided.</summary>
    Vector3 Seen(Vector3 way)
    {
        float height = Size.Height / Backdrop.Height, lens = Closer * height * CameraLookAt.Distance / Unit;
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, Camera.Forward));
        var up = Vector3.Cross(Camera.Forward, right);
        float away = Vector3.Dot(way, Camera.Forward);
        return new(Size.Width / 2 * away + lens * Vector3.Dot(way, right), MiddleY * height * away - lens * Vector3.Dot(way, up), away);
    }
}
