/*
 * Draws the round's next notes at their places on the road, and a short burst for each hit. The
 * round shifts its notes at once, so the movement exists only here, as time since the last MoveOn.
 * RhythmWorld calls Play for a new round, MoveOn after each tap that counted, and Flash as well if
 * it was right.
 */
using Tarnwick.Art.Rhythm;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>The notes on their way down, and the light where one was hit.</summary>
sealed class RhythmLanes : Node
{
    const float SlideSeconds = .05f, BurstSeconds = .26f;

    /// <summary>
    /// The first index is the RhythmNote as a number, so the order must stay that of the enum:
    /// Left, Right, Gold. The second is the place on the road.
    /// </summary>
    static readonly StillPicture[][] Notes =
        [.. new[] { RhythmNotes.Left, RhythmNotes.Right, RhythmNotes.Gold }.Select(static (picture, kind) => Far($"rhythm/note/{kind}", picture))];

    /// <summary>
    /// In the enum's order too, then by frame of the burst.
    /// </summary>
    static readonly StillPicture[][] Bursts =
        [.. new[] { RhythmRoad.Blue, RhythmRoad.Pink, RhythmRoad.Gold }.Select(static (color, kind) => Film($"rhythm/play/burst/{kind}", color))];

    readonly List<(float Born, int Side, RhythmNote Note)> _hits = [];
    RhythmRound? _round;
    float _time, _moved = float.MinValue;

    public void Play(RhythmRound round)
    {
        _round = round;
        _hits.Clear();
    }

    public void Prepare() => StillPicture.Prepare(Notes.Concat(Bursts).SelectMany(static pictures => pictures), Scene.Pictures, Density);

    public void MoveOn() => _moved = _time;

    public void Flash(RhythmNote side, RhythmNote note) => _hits.Add((_time, side == RhythmNote.Left ? -1 : 1, note));

    protected override void OnFrame()
    {
        _time += Scene.Clock.RealDelta;
        _hits.RemoveAll(hit => _time - hit.Born >= BurstSeconds);
        Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (_round is null) return;
        using var stamps = new Stamps(canvas);
        // Falls from 1 to 0 in .05 seconds. Right after a tap the note that is now at place 0 is
        // still drawn at place 1; .025 seconds later it is at .5.
        float slide = Math.Max(0, 1 - (_time - _moved) / SlideSeconds);
        // From the farthest to the nearest, so that near notes cover those behind them.
        for (int i = RhythmRound.NotesSeen - 1; i >= 0 && !_round.IsOver; i--) DrawNote(stamps, i, slide);
        foreach (var (born, side, note) in _hits)
        {
            // OnFrame removes a hit once it is .26 seconds old, which keeps the index below
            // BurstFrames.
            int frame = (int)((_time - born) / BurstSeconds * RhythmNotes.BurstFrames);
            stamps.Put(Bursts[(int)note][frame].On(Scene.Pictures, Density), RhythmRoad.Middle + side * RhythmRoad.Pad, RhythmRoad.Near);
        }
    }

    void DrawNote(in Stamps stamps, int place, float slide)
    {
        var note = _round!.Notes[place];
        var (y, size) = RhythmRoad.At(place + slide);
        float aside = RhythmRoad.Aside(y);
        var image = Notes[(int)note][place].On(Scene.Pictures, Density);
        // A gold note passes both tests and so stands in both lanes.
        if (note != RhythmNote.Right) stamps.Put(image, RhythmRoad.Middle - aside, y, size);
        if (note != RhythmNote.Left) stamps.Put(image, RhythmRoad.Middle + aside, y, size);
    }

    /// <summary>As large as it is at each place, since a copy that is scaled costs several times as much.</summary>
    static StillPicture[] Far(string name, Picture picture) =>
        [.. Enumerable.Range(0, RhythmRound.NotesSeen).Select(place => new StillPicture(name, picture, RhythmRoad.At(place).Size))];

    static StillPicture[] Film(string name, SKColor color) =>
        [.. Enumerable.Range(0, RhythmNotes.BurstFrames).Select(frame => new StillPicture($"{name}/{frame}", RhythmNotes.Burst(frame, color)))];
}
