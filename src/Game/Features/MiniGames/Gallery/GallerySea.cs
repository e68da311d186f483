/*
 * Paints the background of the gallery: a still sky, three waves and a boat. LayOut gives each its
 * place from the foot of the room, and OnFrame only shifts waves and boat around it, so no layout
 * is needed for the movement.
 */
using Tarnwick.Art.Gallery;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>The sky, the moving waves and a boat between them.</summary>
sealed class GallerySea : Node
{
    const float SwaySeconds = 5, BoatFromMiddle = -230, BoatAboveFoot = 236;

    /// <summary>
    /// One for each wave, from back to front; the negative one moves against its neighbours.
    /// </summary>
    static readonly float[] Sways = [14, -22, 34];

    readonly Painting[] _waves = [.. GalleryBeach.Waves.Select(static wave => new Painting((ink, size) => GalleryBeach.PaintWave(ink, size, wave.Color), GalleryBeach.Crest))];
    readonly Painting _boat = new(static (ink, _) => ink.At(0, 0, -4, .86f, () => GalleryBeach.PaintBoat(ink)), 120) { Line = 4 };
    float _time;

    public GallerySea()
    {
        Fills = true;
        // Later ones cover earlier ones, which puts the boat behind the second wave. LayOut
        // expects the sky first.
        Content = [new GameBackdrop("gallery", GalleryBeach.PaintSky, Style.Sky.Lit(.5f)) { Fills = true }, _waves[0], _boat, _waves[1], _waves[2]];
    }

    protected override void LayOut(SKRect room)
    {
        Kids[0].Arrange(0, 0, room.Width, room.Height);
        for (int i = 0; i < _waves.Length; i++)
        {
            var (aboveFoot, height, _) = GalleryBeach.Waves[i];
            // One wave length wider on both sides, so that swaying doesn't bare the edge of the
            // room.
            _waves[i].Arrange(-GalleryBeach.WaveLength, room.Height - aboveFoot, room.Width + 2 * GalleryBeach.WaveLength, height);
        }
        _boat.Arrange(room.MidX + BoatFromMiddle, room.Height - BoatAboveFoot, 0, 0);
    }

    protected override void OnFrame()
    {
        _time += Scene.Clock.RealDelta;
        // From -1 to 1 in five seconds; after 1.25 s the waves stand at 14, -22 and 34.
        float swing = MathF.Sin(_time * MathF.Tau / SwaySeconds);
        for (int i = 0; i < _waves.Length; i++) _waves[i].ShiftX = Sways[i] * swing;
        (_boat.ShiftX, _boat.ShiftY) = (30 * MathF.Sin(_time * .4f), 4 * MathF.Sin(_time * 1.7f));
    }
}
