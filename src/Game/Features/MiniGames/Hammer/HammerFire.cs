/*
 * Loops a film of the fire in one of three sizes, picked by Heat, which HammerWorld copies from
 * the round on every frame.
 */
using Tarnwick.Art.Smithy;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>The fire grows when the mark gets faster.</summary>
sealed class HammerFire : Node
{
    const float Seconds = .8f;

    /// <summary>
    /// One film for each value of HammerRound.Heat, 0 to 2. A fourth speed there needs a fourth
    /// size here, or Draw reads past the end.
    /// </summary>
    static readonly StillPicture[][] Fires = [.. new[] { 1, 1.16f, 1.34f }.Select(static size => Film(size))];

    float _time;

    public int Heat { get; set; }

    public void Prepare() => StillPicture.Prepare(Fires.SelectMany(static film => film), Scene.Pictures, Density);

    protected override void OnFrame()
    {
        _time += Scene.Clock.RealDelta;
        Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        // A loop takes .8 seconds, so at 1 second the film is a quarter through its second run.
        var picture = Fires[Heat][(int)(_time / Seconds * SmithyFire.Frames) % SmithyFire.Frames];
        using var stamps = new Stamps(canvas);
        stamps.Put(picture.On(Scene.Pictures, Density), SmithyRoom.HearthX, SmithyRoom.HearthFloor, picture.Size);
    }

    static StillPicture[] Film(float size) =>
        [.. Enumerable.Range(0, SmithyFire.Frames).Select(frame => new StillPicture($"smithy/fire/{frame}", SmithyFire.Burning(frame), size))];
}
