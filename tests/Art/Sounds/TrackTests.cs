/*
 * Checks the tracks of TrackBook both as sound and as written music. Heard mixes the clips of a
 * track's first pass into two long sides, on which loudness, peaks, seams and spectrum are
 * measured. The other tests read melodies as text or notes, or the score that Write gives, and
 * look for gaps, repeats and clashes. The first letter of a word in a track's form is the key to
 * its section in Tune.
 */
using System.Globalization;
using Tarnwick.Art.Sounds.Music;
using Tarnwick.Art.Sounds.Music.Writing;
using Tarnwick.Engine.Synth;

namespace Tarnwick.Art.Sounds;

public class TrackTests
{
    /// <summary>
    /// Eight seconds, counted in frames.
    /// </summary>
    const int Opening = 8 * Clip.Rate;

    const int MostBytes = 40_000_000;

    /// <summary>-1 dB.</summary>
    const double HighestPeak = .891;

    /// <summary>How the energy of music lies that one can leave on for hours, in dB.</summary>
    static readonly (double From, double To, double Least, double Most)[] Shares =
    [
        (60, 120, -11, -5), (120, 250, -9.5, -3.5), (250, 500, -9, -3), (500, 1000, -11, -3),
        (1000, 2000, -16, -10), (2000, 4000, -21, -15), (4000, 8000, -28, -22),
    ];

    [Fact]
    public void Tracks_are_evenly_loud_warm_and_go_on_without_a_seam() =>
        Parallel.ForEach(TrackBook.All, new ParallelOptions { MaxDegreeOfParallelism = 4 }, static track =>
        {
            var (left, right, seams) = Heard(track);
            float loudness = Loudness.Mean(left, right), start = Loudness.Mean(left[..Opening], right[..Opening]);
            Assert.True(loudness is > -19 and < -17, $"{track.Name} has a loudness of {loudness}");
            Assert.True(MathF.Abs(start - loudness) < 2, $"{track.Name} starts at {start}, but is {loudness} as a whole");
            Assert.True(Math.Max(Peaks.Highest(left), Peaks.Highest(right)) < HighestPeak, $"{track.Name} is too loud");
            // The seams are judged against the sharpest bend of the track's own opening, so a
            // track with hard attacks may have harder seams. The last seam is where the next pass
            // would begin; looking past it needs a Ring of two frames or more there.
            Assert.True(seams.Max(seam => SharpestBend(left, seam - 2, seam + 2)) < SharpestBend(left, 2, Opening), $"{track.Name} clicks between two sections");

            var spectrum = new Spectrum(left);
            foreach (var (from, to, least, most) in Shares)
            {
                // The share is in dB, so each band has a lower and an upper limit; only the left
                // side is examined.
                double share = spectrum.Share(from, to);
                Assert.True(share >= least && share <= most, $"{track.Name} has {share:0.0} dB of its energy at {from} to {to} Hz");
            }
        });

    [Fact]
    public void Melodies_fill_their_bars_and_leave_room()
    {
        foreach (var track in TrackBook.All)
        {
            float sung = 0, all = 0;
            foreach (string word in track.FirstPass)
            {
                var section = track.Tune[word[0]];
                float beats = section.Bars * track.Groove.BeatsPerBar;
                // Name and word are in both tuples merely to show up in the message when the beats
                // differ. A section without a melody may stay empty.
                if (section.Melody != "") Assert.Equal((track.Name, word, beats), (track.Name, word, Beats(section.Melody)));
                sung += Melody.Read(section.Melody, track.Groove.BeatsPerBar).Sum(static note => note.Beats);
                // Bars without a melody count too, so they lower the share that is sung.
                all += beats;
            }
            Assert.True(sung / all is > .55f and < .77f, $"The melody of {track.Name} is heard for {sung / all:0%} of the time");
        }
    }

    /// <summary>One track is heard for months.</summary>
    [Fact]
    public void Late_in_the_game_no_bar_of_melody_returns_within_four_minutes()
    {
        var track = TrackBook.All.Single(static track => track.Name == "Main");
        // The length of a bar in seconds: four beats at a tempo of 120 last 2.
        double at = 0, shortest = double.MaxValue, bar = track.Groove.BeatsPerBar * 60 / track.Tempo;
        var heard = new Dictionary<string, double>();
        // The pass is played twice so that repeats across its end are found as well.
        foreach (string word in track.FirstPass.Concat(track.FirstPass))
        {
            // Groups notes by the bar they start in: with four beats to a bar, a start of 6.5
            // gives 6 / 4 = 1. A note held over from the bar before isn't counted again.
            var notes = Melody.Read(track.Tune[word[0]].Melody, track.Groove.BeatsPerBar).ToLookup(note => (int)note.Start / track.Groove.BeatsPerBar);
            for (int i = 0; i < track.Tune[word[0]].Bars; i++, at += bar)
            {
                // The clock still moves on, since the loop's own step adds the bar.
                if (!notes[i].Any()) continue;
                // Starts are taken within the bar, so the same tune is recognised wherever it
                // returns.
                string tune = string.Join(' ', notes[i].Select(note => (note.Start % track.Groove.BeatsPerBar, note.Beats, note.Pitch)));
                if (heard.TryGetValue(tune, out double before)) shortest = Math.Min(shortest, at - before);
                // Keeps the latest time, so the next gap is measured from the nearest earlier
                // hearing.
                heard[tune] = at;
            }
        }
        // The upper limit also catches a melody without any repeat, which would leave
        // double.MaxValue here.
        Assert.InRange(shortest, 239.9, 600);
    }

    [Fact]
    public void Late_in_the_game_every_tune_ends_in_its_own_way()
    {
        var track = TrackBook.All.Single(static track => track.Name == "Main");
        var ends = track.Words.Select(word => Melody.Read(track.Tune[word[0]].Melody, track.Groove.BeatsPerBar)).Where(static notes => notes.Count > 0).Select(notes =>
        {
            // Finds the first note of the bar in which the last note starts. With four beats to a
            // bar, a last start of 29.5 gives 29 / 4 * 4 = 28.
            int bar = track.Groove.BeatsPerBar, last = notes.FindIndex(note => note.Start >= (int)notes[^1].Start / bar * bar);
            // Pitches are taken as steps from the note before, so an ending that is merely shifted
            // up or down counts as the same. The first step reaches back into an earlier bar, so a
            // melody needs a note there.
            return string.Join(' ', notes.Skip(last).Select((note, i) => (note.Start % bar, note.Beats, note.Pitch - notes[last + i - 1].Pitch)));
        });
        Assert.Distinct(ends);
    }

    [Fact]
    public void No_held_voice_rubs_against_the_melody_and_the_bass_goes_its_own_way()
    {
        foreach (var track in TrackBook.All)
        {
            var score = track.Write();
            Note[] melody = [.. score.Notes.Where(static note => note.Part is Part.Lead or Part.Solo)];
            // A remainder of 1 is a melody note one semitone above the voice, or that plus whole
            // octaves: 61 or 73 over 60. Notes below the voice give no positive remainder. The two
            // must sound together for a beat or more, as 2 to 5 and 4 to 6 do.
            foreach (var voice in score.Notes.Where(static note => note.Part is Part.LowPad or Part.MiddlePad or Part.HighPad))
                Assert.DoesNotContain(melody, note => (note.Pitch - voice.Pitch) % 12 == 1 && Math.Min(note.End, voice.End) - Math.Max(note.Start, voice.Start) >= 1);

            int together = 0;
            foreach (var span in score.Chords)
            {
                bool isOctave = Array.Exists(melody, note => note.Start <= span.Start && note.End > span.Start && note.Pitch % 12 == span.Chord.Bass);
                // Counts chords in a row at whose start the melody sounds the bass note in some
                // octave. One chord without it starts the count anew; the third in a row fails.
                together = isOctave ? together + 1 : 0;
                Assert.True(together < 3, $"{track.Name} runs in octaves with its bass at beat {span.Start}");
            }
        }
    }

    [Fact]
    public void No_two_tracks_begin_alike()
    {
        var starts = TrackBook.All.Select(static track => Melody.Read(track.Tune[track.Form[0]].Melody, track.Groove.BeatsPerBar).Take(4).ToList());
        // Times and pitches are relative to the first note, so the same opening in another key is
        // still found alike.
        var shapes = starts.Select(static notes => string.Join(' ', notes.Select(note => (note.Start - notes[0].Start, note.Pitch - notes[0].Pitch))));
        Assert.Equal(TrackBook.All.Length, shapes.Distinct().Count());
    }

    [Fact]
    public void No_two_sections_of_a_track_begin_alike()
    {
        foreach (var track in TrackBook.All)
        {
            // Words whose letters differ only by case count as one section, looked up by its
            // capital; otherwise a variant would be compared with its own model.
            var bars = track.Words.Select(static word => char.ToUpperInvariant(word[0])).Distinct()
                .Select(letter => track.Tune[letter].Melody.Split('|')[0]).Where(static bar => bar != "");
            Assert.Distinct(bars);
        }
    }

    /// <summary>
    /// Adds up the lengths as written: a word ending in ":1.5" lasts 1.5 beats, one without a colon
    /// lasts 1. The invariant culture keeps the point a decimal point on any machine.
    /// </summary>
    static float Beats(string melody) => melody.Split([' ', '|'], StringSplitOptions.RemoveEmptyEntries)
        .Sum(static word => word.Contains(':') ? float.Parse(word[(word.IndexOf(':') + 1)..], CultureInfo.InvariantCulture) : 1);

    /// <summary>A track's first pass and the start of the next, and the frames where a section follows another.</summary>
    static (float[] Left, float[] Right, List<int> Seams) Heard(Track track)
    {
        Clip[] all = track.Make(), clips = [.. all.Take(track.FirstPass.Count())];
        // Distinct counts a clip that is used several times only once towards the limit.
        Assert.InRange(all.Distinct().Sum(static clip => clip.Samples.Length * sizeof(short)), 0, MostBytes);
        // Each clip overlaps the next by its Ring. Two clips of 1000 frames with a Ring of 100
        // start at 0 and 900 and fill 1900 frames.
        int length = clips.Sum(static clip => clip.Frames - clip.Ring) + clips[^1].Ring, at = 0;
        float[] left = new float[length], right = new float[length];
        var seams = new List<int>();
        foreach (var clip in clips)
        {
            var samples = clip.Samples;
            for (int i = 0; i < samples.Length; i += 2)
            {
                // Adding rather than setting lets the end of one clip sound on under the next.
                // Clips must be stereo, left sample first.
                left[at + i / 2] += samples[i] / 32768f;
                right[at + i / 2] += samples[i + 1] / 32768f;
            }
            seams.Add(at += clip.Frames - clip.Ring);
        }
        return (left, right, seams);
    }

    /// <summary>
    /// Needs from to be 2 or more, as each step looks two samples back.
    /// </summary>
    static float SharpestBend(float[] sound, int from, int to)
    {
        float sharpest = 0;
        for (int i = from; i < to; i++) sharpest = MathF.Max(sharpest, MathF.Abs(sound[i - 2] - 2 * sound[i - 1] + sound[i]));
        return sharpest;
    }
}
