/*
 * Draws a singer with her beam and the notes that rise from her. Sing and Wince only store when
 * they happened; from these times and from IsLit and IsCheering, OnFrame moves the light and Draw
 * chooses pose and hop. RhythmWorld sets both properties and calls the methods after a tap.
 */
using Tarnwick.Art.Rhythm;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>A singer on her podium, at 0, 0. Who was tapped last has the light.</summary>
sealed class RhythmSingerView : Node
{
    const float SingSeconds = .4f, WinceSeconds = .5f, HopSeconds = .16f, Hop = 26, SwaySeconds = 1.875f, LightSeconds = .12f, SongSeconds = 1.1f;
    const int MostSongs = 8;

    /// <summary>What tints her in the dark.</summary>
    static readonly SKColor Dusk = Colors.Hex(0xBEACE4);

    readonly StillPicture[] _sways, _sings;
    readonly StillPicture _winces, _cheers, _beam;
    readonly float _toMiddle;
    readonly List<(float Born, int Number)> _songs = [];
    float _time, _sang = float.MinValue, _winced = float.MinValue, _light = 1;
    int _song;

    public RhythmSingerView(string name, RhythmSinger singer, SKColor color, float toMiddle)
    {
        // 1 or -1: the direction in which her songs drift. Lark stands left of the middle and has
        // 1.
        _toMiddle = toMiddle;
        // The prefix "rhythm/play/" decides what is dropped: RhythmWorld has the shelf forget
        // those names when it is hidden. Sways, beam and songs are named without it.
        StillPicture Pose(string pose, Picture picture) => new($"rhythm/play/{name}/{pose}", picture, RhythmSinger.Size);
        _sways = [.. singer.Sways.Select((picture, i) => new StillPicture($"rhythm/{name}/sway{i}", picture, RhythmSinger.Size))];
        _sings = [.. singer.Sings.Select((picture, i) => Pose($"sing{i}", picture))];
        (_winces, _cheers) = (Pose("winces", singer.Winces), Pose("cheers", singer.Cheers));
        _beam = new($"rhythm/{name}/beam", RhythmStage.Beam(color));
    }

    public bool IsLit { get; set; } = true;

    /// <summary>The concert is over, or there is a fever.</summary>
    public bool IsCheering { get; set; }

    bool Sings => _time - _sang < SingSeconds;

    public void Prepare()
    {
        StillPicture[] poses = [.. _sways, .. _sings, _winces, _cheers];
        StillPicture.Prepare([.. poses, .. Songs, _beam], Scene.Pictures, Density);
        // The poses are needed a second time in the dark tint, since the light can change under
        // any of them. Beam and songs are only drawn untinted.
        StillPicture.Prepare(poses, Scene.Pictures, Density, Dusk);
    }

    public void Sing()
    {
        _sang = _time;
        _song++;
        // Songs are added in order of birth, so the first is the oldest.
        if (_songs.Count == MostSongs) _songs.RemoveAt(0);
        _songs.Add((_time, _song % RhythmNotes.SongCount));
    }

    /// <summary>
    /// Clearing _sang ends a hop that is under way, which would go on beneath the wince.
    /// </summary>
    public void Wince() => (_winced, _sang) = (_time, float.MinValue);

    protected override void OnFrame()
    {
        _time += Scene.Clock.RealDelta;
        float step = Scene.Clock.RealDelta / LightSeconds;
        // From dark to full in .12 seconds. A singer who still sings keeps her light though the
        // other side was tapped since.
        _light = Math.Clamp(_light + (IsLit || Sings || IsCheering ? step : -step), 0, 1);
        _songs.RemoveAll(song => _time - song.Born > SongSeconds);
        Repaint();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var shelf = Scene.Pictures;
        // Cheering hops on and on. A sung note lifts her at once and lets her down within .16
        // seconds: after .04 seconds she is still 19.5 up.
        float hop = IsCheering ? MathF.Abs(MathF.Sin(_time * 7)) : Math.Max(0, 1 - (_time - _sang) / HopSeconds);
        using var stamps = new Stamps(canvas);
        stamps.Put(_beam.On(shelf, Density), 0, 0, alpha: _light);
        stamps.Put(Pose.On(shelf, Density, _light < .5f ? Dusk : default), 0, -Hop * hop, RhythmSinger.Size);
        foreach (var (born, number) in _songs) DrawSong(stamps, shelf, _time - born, number);
    }

    /// <summary>
    /// The order is the precedence: a wince hides a new song until its half second is over, and
    /// singing hides cheering. All sways together take 1.875 seconds, four beats at the 128 a
    /// minute of RhythmFans.
    /// </summary>
    StillPicture Pose => _time - _winced < WinceSeconds ? _winces
        : Sings ? _sings[_song % _sings.Length]
        : IsCheering ? _cheers
        : _sways[(int)(_time / SwaySeconds * _sways.Length) % _sways.Length];

    void DrawSong(in Stamps stamps, PictureShelf shelf, float age, int number)
    {
        float way = age / SongSeconds;
        // A song starts 150 aside and 330 up and ends 300 aside and 540 up, swinging by 26 to
        // either side. The number shifts the swing, so that neighbours don't move alike.
        float aside = 150 + 150 * way + 26 * MathF.Sin(age * 6 + number), above = 330 + 210 * Ease.OutQuad(way);
        stamps.Put(Songs[number].On(shelf, Density), _toMiddle * aside, -above, alpha: 1 - way * way);
    }

    static readonly StillPicture[] Songs = [.. Enumerable.Range(0, RhythmNotes.SongCount).Select(static i => new StillPicture($"rhythm/song/{i}", RhythmNotes.Song(i)))];
}
