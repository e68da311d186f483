namespace Tarnwick.Engine;

// Drawing: the transform, which never touches the layout, and pictures kept of quiet parts.
public partial class Node
{
    /// <summary>What is less visible than this isn't drawn.</summary>
    const float Invisible = .004f;

    /// <summary>Room around a kept picture for shadows and badges.</summary>
    const float Margin = 40;

    /// <summary>A part must have been quiet for so many frames before its picture is worth keeping.</summary>
    const int QuietFrames = 2;

    SKImage? _picture;
    float _pictureDensity;
    bool _lacksPictures;
    int _quiet;

    public float X { get; set => Move(ref field, value); }
    public float Y { get; set => Move(ref field, value); }

    /// <summary>Away from where the layout puts it.</summary>
    public float ShiftX { get; set => Move(ref field, value); }
    public float ShiftY { get; set => Move(ref field, value); }
    public float ScaleX { get; set => Move(ref field, value); } = 1;
    public float ScaleY { get; set => Move(ref field, value); } = 1;
    public float Rotation { get; set => Move(ref field, value); }
    public float Alpha { get; set => Move(ref field, value); } = 1;

    /// <summary>The point of the box that scaling and turning keep in place, from 0, 0 to 1, 1.</summary>
    public SKPoint Pivot { get; set; } = new(.5f, .5f);

    public float Scale { set => ScaleX = ScaleY = value; }

    /// <summary>Cuts what reaches outside the box, for the eye and for the mouse.</summary>
    public bool Clips { get; init; }

    /// <summary>Drawn once into a picture until something inside changes: for rows, tiles and frames.</summary>
    public bool Keeps { get; set; }

    public SKMatrix Transform
    {
        get
        {
            float left = X + ShiftX, top = Y + ShiftY;
            if (ScaleX == 1 && ScaleY == 1 && Rotation == 0) return SKMatrix.CreateTranslation(left, top);
            float pivotX = Pivot.X * Size.Width, pivotY = Pivot.Y * Size.Height;
            var about = SKMatrix.CreateTranslation(left + pivotX, top + pivotY);
            if (Rotation != 0) about = about.PreConcat(SKMatrix.CreateRotationDegrees(Rotation));
            return about.PreConcat(SKMatrix.CreateScale(ScaleX, ScaleY)).PreConcat(SKMatrix.CreateTranslation(-pivotX, -pivotY));
        }
    }

    /// <summary>Pixels a unit that pictures are made for. What zooms for long says so; short pulses don't.</summary>
    public virtual float Density => Parent?.Density ?? Scene.View.Density;

    /// <summary>From this node's units to the canvas.</summary>
    public SKMatrix ToCanvas => Parent is { } parent ? parent.ToCanvas.PreConcat(Transform) : Transform;

    public SKRect BoundsOnCanvas => ToCanvas.MapRect(Bounds);

    /// <summary>Something in it looks different: kept pictures that show it are made anew.</summary>
    public void Repaint()
    {
        for (var node = this; node != null; node = node.Parent)
            if (node.Keeps) node.DropPicture();
    }

    /// <summary>Pictures have arrived, perhaps those that weren't finished when it was kept.</summary>
    internal void ShowArrivals()
    {
        if (_picture != null && _lacksPictures) Repaint();
        for (int i = 0; i < _kids.Count; i++) _kids[i].ShowArrivals();
    }

    /// <summary>Those that are still seen are made anew.</summary>
    internal void DropPictures()
    {
        DropPicture();
        for (int i = 0; i < _kids.Count; i++) _kids[i].DropPictures();
    }

    public void Render(SKCanvas canvas)
    {
        if (!Active || Alpha <= Invisible) return;
        canvas.Save();
        Guard(canvas, static (node, canvas) => node.DrawInPlace(canvas));
        canvas.Restore();
    }

    /// <summary>How far the drawing reaches; what lies outside the canvas is skipped.</summary>
    protected virtual SKRect Reach => new(-100000, -100000, 100000, 100000);

    /// <summary>True for a node without kids that draws with its own alpha, which is quicker than a layer.</summary>
    protected virtual bool FadesItself => false;

    protected virtual void Draw(SKCanvas canvas) { }

    /// <summary>Drawn above the kids.</summary>
    protected virtual void DrawOver(SKCanvas canvas) { }

    protected virtual void DrawKids(SKCanvas canvas)
    {
        for (int i = 0; i < _kids.Count; i++) _kids[i].Render(canvas);
    }

    void DrawInPlace(SKCanvas canvas)
    {
        canvas.Concat(Transform);
        if (Clips) canvas.ClipRect(Bounds);
        if (canvas.QuickReject(Reach)) return;
        if (Keeps && _quiet++ >= QuietFrames) DrawKept(canvas);
        else if (Alpha < 1 && !FadesItself) DrawFaded(canvas);
        else DrawAll(canvas);
    }

    void DrawAll(SKCanvas canvas)
    {
        Guard(canvas, static (node, canvas) => node.Draw(canvas));
        DrawKids(canvas);
        Guard(canvas, static (node, canvas) => node.DrawOver(canvas));
    }

    /// <summary>What fails is left out of the picture.</summary>
    void Guard(SKCanvas canvas, Action<Node, SKCanvas> draw)
    {
        int depth = canvas.SaveCount;
        try
        {
            draw(this, canvas);
        }
        catch (Exception e) when (Scene.Bears(e))
        {
            canvas.RestoreToCount(depth);
        }
    }

    void DrawFaded(SKCanvas canvas)
    {
        canvas.SaveLayer(SKRect.Inflate(Bounds, Margin, Margin), Pens.Fill(SKColors.White.WithAlpha((byte)(Alpha * 255))));
        DrawAll(canvas);
        canvas.Restore();
    }

    void DrawKept(SKCanvas canvas)
    {
        var now = canvas.TotalMatrix;
        float density = Scene.View.Density;
        bool atItsSize = now.ScaleX == density && now.ScaleY == density && now.SkewX == 0;
        if (_picture is null || _pictureDensity != density) Keep(density);

        var paint = Pens.Fill(SKColors.White.WithAlpha((byte)(Alpha * 255)));
        if (atItsSize)
        {
            // on whole pixels a copy costs a seventh of a scaled one
            canvas.ResetMatrix();
            var (x, y) = (MathF.Round(now.TransX - Margin * density), MathF.Round(now.TransY - Margin * density));
            canvas.DrawImage(_picture, x, y, SKSamplingOptions.Default, paint);
        }
        else canvas.DrawImage(_picture, SKRect.Inflate(Bounds, Margin, Margin), new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    void Keep(float density)
    {
        _picture?.Dispose();
        _pictureDensity = density;
        using var surface = Easel.For(SKRect.Inflate(Bounds, Margin, Margin), density);
        int missed = Scene.Pictures.Missed;
        DrawAll(surface.Canvas);
        _lacksPictures = Scene.Pictures.Missed != missed;
        _picture = surface.Snapshot();
    }

    void DropPicture()
    {
        _picture?.Dispose();
        _picture = null;
        _quiet = 0;
    }

    void Move(ref float place, float value)
    {
        if (place == value) return;
        place = value;
        Parent?.Repaint();
    }
}
