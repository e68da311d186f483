/*
 * Lays all rows of the crowd at the same place by the lower edge and moves them only by their
 * shift. The beat is counted from frame time, not taken from the music that plays.
 */
using Tarnwick.Art.Rhythm;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>The crowd before the stage. It nods with the music, and jumps in a fever.</summary>
sealed class RhythmFans : Node
{
    /// <summary>As fast as the music.</summary>
    const float BeatsASecond = 128f / 60;

    const float Nod = 7, Jump = 34, Hidden = 40;

    readonly Painting[] _rows = [.. Enumerable.Range(0, RhythmCrowd.Rows).Select(static row => new Painting((ink, size) => RhythmCrowd.Paint(ink, size, row), 60))];
    float _beats, _height = Nod;

    public RhythmFans()
    {
        Fills = true;
        Content = _rows;
    }

    public bool IsWild { get; set; }

    protected override void LayOut(SKRect room)
    {
        foreach (var row in _rows) row.Arrange(0, room.Height - RhythmCrowd.Height + Hidden, room.Width, RhythmCrowd.Height);
    }

    protected override void OnFrame()
    {
        _beats += Scene.Clock.RealDelta * BeatsASecond;
        // A tenth of the gap closes each frame, so a fever lifts them gradually: 7, then 9.7,
        // towards 34.
        _height += ((IsWild ? Jump : Nod) - _height) * .1f;
        // Without Abs they would sink below their place. A nod takes two beats, a jump one, and
        // each row is half a beat ahead of the one before.
        for (int i = 0; i < _rows.Length; i++) _rows[i].ShiftY = -_height * MathF.Abs(MathF.Sin((_beats + i * .5f) * MathF.PI / (IsWild ? 1 : 2)));
    }
}
