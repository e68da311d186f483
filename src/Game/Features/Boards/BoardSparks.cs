using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Boards;

/// <summary>What moves over a board's quiet picture: its stars twinkle in turn, embers rise, and the next star's ring breathes.</summary>
sealed class BoardSparks(BoardPicture picture) : Node
{
    const float Twinkle = .8f, Breath = 1.6f, Ring = 17, EmberSeconds = 9, Sway = 14;
    const int Embers = 14;
    const string EmberName = "board ember", GleamName = "board gleam";

    static readonly Picture
        Ember = Picture.Around(20, 20, static canvas =>
        {
            canvas.DrawCircle(0, 0, 10, Pens.Glow(Style.StarLit, 0, 0, 10));
            canvas.DrawCircle(0, 0, 2.6f, Pens.Fill(Style.Glare));
        }),
        Gleam = Picture.Around(80, 80, static canvas =>
        {
            canvas.DrawCircle(0, 0, 36, Pens.Glow(Style.Glare.WithAlpha(150), 0, 0, 36));
            var ink = new Ink(canvas) { Line = 0, Relief = 0 };
            ink.At(0, 0, 0, 1.7f, () => ink.Shape(RollLight.Spark, Style.Glare));
        });

    /// <summary>Where an ember is on its way, from left to right, and how fast it rises.</summary>
    static readonly (float Start, float Across, float Speed)[] Paths = MakePaths();

    int _lit, _next = -1;
    bool _waits;

    float Time => (float)(Scene.Clock.RealTime % 3600);

    /// <param name="next">The star that comes next, if any.</param>
    /// <param name="waits">It can be lit now.</param>
    public void Show(int lit, int? next, bool waits) => (_lit, _next, _waits) = (lit, next ?? -1, waits);

    protected override void Draw(SKCanvas canvas)
    {
        if (_next >= 0) DrawRing(canvas, picture.PlaceOf(_next));
        if (_lit == 0) return;
        using var stamps = new Stamps(canvas);
        var ember = Scene.Pictures.Get(EmberName, Ember, Density);
        for (int i = 0; i < Embers; i++) Rise(stamps, ember, i);
        float turn = Time / Twinkle, swell = MathF.Sin(turn % 1 * MathF.PI);
        var star = picture.PlaceOf((int)turn % _lit);
        stamps.PutTurned(Scene.Pictures.Get(GleamName, Gleam, Density), star.X, star.Y, 0, default, swell, swell, swell);
    }

    void DrawRing(SKCanvas canvas, SKPoint star)
    {
        float breath = .5f + .5f * MathF.Sin(Time / Breath * MathF.Tau);
        canvas.DrawCircle(star, Ring + (_waits ? 5 * breath : 0), Pens.Stroke(Style.StarLit.Faded((_waits ? .55f : .2f) + .4f * breath), _waits ? 4 : 2.5f));
    }

    void Rise(in Stamps stamps, PictureShelf.Finished? ember, int number)
    {
        var (start, across, speed) = Paths[number];
        float risen = (Time / EmberSeconds * speed + start) % 1;
        float x = across * Size.Width + Sway * MathF.Sin(risen * 9 + number);
        stamps.Put(ember, x, Size.Height * (1 - risen), alpha: MathF.Sin(risen * MathF.PI));
    }

    static (float, float, float)[] MakePaths()
    {
        var random = new Random(Embers);
        return [.. Enumerable.Range(0, Embers).Select(_ => (random.NextSingle(), random.NextSingle(), .6f + .8f * random.NextSingle()))];
    }
}
