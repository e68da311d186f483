namespace Tarnwick.Desktop;

/// <summary>For checks from outside: plays for a while, saves what the window shows, and quits.</summary>
static class Check
{
    public static void Attach(GameWindow window, Scene scene, Arguments arguments)
    {
        if (arguments.Seconds is not { } seconds) return;
        window.Drawn += surface =>
        {
            if (scene.Clock.RealTime < seconds) return;
            if (arguments.Picture is { } file) Save(surface, file);
            window.Closes = true;
        };
    }

    static void Save(SKSurface surface, string file)
    {
        using var picture = surface.Snapshot();
        using var data = picture.Encode(SKEncodedImageFormat.Png, 90);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }
}
