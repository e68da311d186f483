namespace Tarnwick.Desktop;

/// <summary>For checks from outside: plays for a while, looks at what the window shows, and quits.</summary>
sealed class Check
{
    /// <summary>A picture of the game has thousands of colours; an empty window has a few.</summary>
    const int FewestColours = 200;

    readonly string? _picture;

    public Check(GameWindow window, Scene scene, double seconds, string? picture)
    {
        _picture = picture;
        window.Drawn += surface =>
        {
            if (window.Closes || scene.Clock.RealTime < seconds) return;
            Look(surface);
            window.Closes = true;
        };
    }

    /// <summary>What is wrong, or nothing.</summary>
    public string? Complaint { get; private set; } = "The window closed before the check.";

    void Look(SKSurface surface)
    {
        using var picture = surface.Snapshot();
        int colours = CountColours(picture);
        Complaint = colours < FewestColours ? $"The window shows only {colours} colours." : null;
        if (_picture is null) return;
        using var data = picture.Encode(SKEncodedImageFormat.Png, 90);
        using var stream = File.Create(_picture);
        data.SaveTo(stream);
    }

    static int CountColours(SKImage picture)
    {
        using var bitmap = SKBitmap.FromImage(picture);
        var seen = new HashSet<SKColor>();
        for (int y = 0; y < bitmap.Height; y += 4)
            for (int x = 0; x < bitmap.Width; x += 4)
                seen.Add(bitmap.GetPixel(x, y));
        return seen.Count;
    }
}
