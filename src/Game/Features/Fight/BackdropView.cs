using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fight;

/// <summary>
/// The land that the fight walks through. A new one shows once all its tiles are painted; while nobody walks, all
/// layers are one picture.
/// </summary>
sealed class BackdropView(Lens lens) : Node
{
    /// <summary>Frames without a step before the layers are merged.</summary>
    const int QuietFrames = 3;

    Landscape? _shown, _coming;
    SKImage? _merged;
    float _mergedAt = float.NaN;
    int _quiet;

    /// <summary>The number of the land: a world, or the place of another mode.</summary>
    public int Index { get; set; }

    /// <summary>What shows is the land that is meant, at its size.</summary>
    public bool IsWhole => _coming is null && _shown?.Index == Index;

    public long Bytes => (_shown?.Bytes ?? 0) + (_coming?.Bytes ?? 0) + (_merged?.Info.BytesSize64 ?? 0);

    /// <summary>The land stays: after power saving she would look at a bare sky until its tiles are painted again.</summary>
    protected override void OnHidden() => Split();

    protected override void OnDestroyed()
    {
        _shown?.Dispose();
        _coming?.Dispose();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var place = canvas.TotalMatrix;
        Choose(place.ScaleX);
        if (_shown is not { } land)
        {
            canvas.DrawRect(0, 0, lens.Room.Width, lens.Room.Height, Pens.Fill(_coming!.Land.Above));
            return;
        }
        canvas.Save();
        canvas.ResetMatrix();
        DrawLand(canvas, land, place);
        canvas.Restore();
    }

    void Choose(float density)
    {
        if (_shown?.Index == Index && _shown.Density == density) return;
        if (_coming?.Index != Index || _coming.Density != density)
        {
            _coming?.Dispose();
            _coming = new(Index, density, Scene.Pictures.PaintsAtOnce);
        }
        if (!_coming.TakeIn()) return;
        _shown?.Dispose();
        (_shown, _coming) = (_coming, null);
        Split();
    }

    void DrawLand(SKCanvas canvas, Landscape land, SKMatrix place)
    {
        float density = land.Density, walked = lens.X * Lens.Unit;
        int width = (int)MathF.Ceiling(lens.Room.Width * density), height = (int)MathF.Ceiling(lens.Room.Height * density);
        int aside = (int)MathF.Round(lens.Shaken.X * density);
        float lower = lens.Room.Height - Engine.View.LeastHeight;
        canvas.Translate(MathF.Round(place.TransX), MathF.Round(place.TransY));
        // until the tiles for a new size of the window are there
        if (place.ScaleX != density) canvas.Scale(place.ScaleX / density);
        if (_mergedAt != walked || _merged is { } old && (old.Width != width || old.Height != height)) Split(walked);
        else if (_merged is null && ++_quiet >= QuietFrames) Merge(land, walked, width, height, lower);

        if (lens.Shaken != default) canvas.DrawRect(0, 0, width, height, Pens.Fill(land.Land.Above));
        canvas.Translate(0, MathF.Round(lens.Shaken.Y * density));
        if (_merged != null && aside == 0) canvas.DrawImage(_merged, 0, 0, SKSamplingOptions.Default, null);
        else Paint(canvas, land, walked, width, aside, lower);
    }

    static void Paint(SKCanvas canvas, Landscape land, float walked, int width, int aside, float lower)
    {
        if (lower > 0) canvas.DrawRect(0, 0, width, lower * land.Density + 1, Pens.Fill(land.Land.Above));
        land.Draw(canvas, walked, width, aside, lower);
    }

    void Merge(Landscape land, float walked, int width, int height, float lower)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        Paint(surface.Canvas, land, walked, width, 0, lower);
        _merged = surface.Snapshot();
    }

    void Split(float walked = float.NaN)
    {
        _merged?.Dispose();
        (_merged, _mergedAt, _quiet) = (null, walked, 0);
    }
}
