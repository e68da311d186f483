using Tarnwick.Art.Heroines;

namespace Tarnwick.Game.Features.Fight;

public enum AfterImageTint { Blue, Red }

/// <summary>The coloured images that fast heroines leave behind. They are few, so that the land stays in sight.</summary>
sealed class AfterImages(Lens lens, FilmShelf films) : Node
{
    const int Most = 4;

    /// <summary>An image is all but gone when a newer one takes its place.</summary>
    const float Seconds = .28f, SecondsBetween = .06f;

    static readonly string[] PoseNames = ["idle", "0", "1", "2"];
    static readonly SKColor[] Tints = [Colors.Hex(0x54B4FF, 200), Colors.Hex(0xFF7A98, 205)];
    static readonly HeroinePictures Stills = new();

    readonly Image[] _images = new Image[Most];
    int _next;
    double _nextAt;

    struct Image
    {
        public Film? Film;
        public double BornAt;
        public float X, Y, Size, Alpha;
    }

    /// <summary>Called too soon after the last one, it leaves none.</summary>
    /// <param name="pose">0 as she stands, 1 to 3 her attacks.</param>
    public void Leave(int character, int pose, AfterImageTint tint, float x, float y, double now, float size = 1, float alpha = .7f)
    {
        if (now < _nextAt) return;
        _nextAt = now + SecondsBetween;
        _images[_next++ % Most] = new() { Film = FilmOf(character, pose, tint), BornAt = now, X = x, Y = y, Size = size, Alpha = alpha };
    }

    protected override void Draw(SKCanvas canvas)
    {
        double now = Scene.Clock.Time;
        using var stamps = new Stamps(canvas);
        for (int i = 0; i < Most; i++)
        {
            ref readonly var image = ref _images[(_next + i) % Most];
            float part = (float)(now - image.BornAt) / Seconds;
            if (image.Film is null || part is < 0 or >= 1) continue;
            float size = image.Size * lens.Zoom;
            stamps.Put(image.Film.Get(0, stamps.Density * size * lens.Focus), lens.Across(image.X), lens.Down(image.Y), size, image.Alpha * (1 - part));
        }
    }

    /// <summary>One for each pose, since most heroines only ever show one of them.</summary>
    Film FilmOf(int character, int pose, AfterImageTint tint) => films.Get($"after/{character}/{pose}/{(int)tint}", 1, _ =>
    {
        var still = Stills.Find($"{character}_{PoseNames[pose]}")!;
        return still with { Paint = canvas => Tint.Paint(canvas, Tints[(int)tint], still.Paint) };
    });
}
