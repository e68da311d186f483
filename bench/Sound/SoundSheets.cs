/*
 * Writes the game's sounds to a folder: a numbered wave file for each effect, and for each track a
 * wave file and a picture of its notes. Save walks through both lists, WaveFile does the
 * recording, and SaveNotes draws a score in rows of 16 bars, time running to the right and pitch
 * upwards.
 */
using Tarnwick.Art.Sounds;
using Tarnwick.Art.Sounds.Music;
using Tarnwick.Art.Sounds.Music.Writing;

namespace Tarnwick.Bench;

/// <summary>For work on sounds: files to listen to, and the notes of each track to look at.</summary>
static class SoundSheets
{
    const int Width = 1900, RowHeight = 330, BarsPerRow = 16, LowestPitch = 34;
    const float KeyHeight = 5;

    static readonly SKColor Pad = Colors.Hex(0x463A60);

    /// <summary>
    /// Drums have no ink, so SaveNotes must leave them out before it looks up a colour; a new part
    /// needs an entry here and in FromBehind.
    /// </summary>
    static readonly Dictionary<Part, SKColor> Inks = new()
    {
        [Part.Lead] = Colors.Hex(0xFFC94D), [Part.Solo] = Colors.Hex(0xFFF3A0), [Part.Second] = Colors.Hex(0xFF8C6B),
        [Part.Chords] = Colors.Hex(0x6C5B9E), [Part.Arpeggio] = Colors.Hex(0x4FA892), [Part.Bass] = Colors.Hex(0x5AA9F0),
        [Part.LowPad] = Pad, [Part.MiddlePad] = Pad, [Part.HighPad] = Pad,
    };

    /// <summary>
    /// Notes are painted in this order, so later parts cover earlier ones and the lead stays
    /// visible on top. A part missing here gets index -1 and would be painted first.
    /// </summary>
    static readonly Part[] FromBehind = [Part.LowPad, Part.MiddlePad, Part.HighPad, Part.Chords, Part.Arpeggio, Part.Bass, Part.Second, Part.Solo, Part.Lead];

    public static void Save(string folder)
    {
        Directory.CreateDirectory(folder);
        var book = new GameSounds();
        int number = 0;
        // numbers, since some file systems take "Pop" and "pop" for one name
        foreach (string path in book.Effects)
            WaveFile.Save(Path.Combine(folder, $"{++number:00} {Path.GetFileName(path)}.wav"), book.Find(path)!, 5);
        foreach (var track in TrackBook.All)
        {
            WaveFile.Save(Path.Combine(folder, $"{track.Name}.wav"), book.Find(track.Path)!, track.FirstPass.Sum(track.SecondsOf));
            SaveNotes(track.Write(), Path.Combine(folder, $"{track.Name}.png"));
        }
    }

    static void SaveNotes(Score score, string file)
    {
        // A last row that is only partly filled still counts: 40 bars make 2.5 rows, so 3 are
        // drawn.
        int rows = (int)MathF.Ceiling(score.Beats / score.BeatsPerBar / BarsPerRow);
        using var surface = SKSurface.Create(new SKImageInfo(Width, rows * RowHeight));
        surface.Canvas.Clear(Colors.Hex(0x2B2036));
        float beat = (float)Width / BarsPerRow / score.BeatsPerBar;
        using var font = new SKFont(SKTypeface.Default, 15);

        // With four beats to a bar, a beat is about 29.7 pixels wide and beat 64 opens the second
        // row. The small addition keeps rounding from leaving the first beat of a row in the row
        // above.
        SKPoint Place(float start) => new(start * beat % Width, (int)(start * beat / Width + .0001f) * RowHeight);
        void Write(string text, float start, float down) =>
            surface.Canvas.DrawText(text, Place(start).X + 4, Place(start).Y + down, SKTextAlign.Left, font, Pens.Fill(SKColors.White));

        foreach (var (start, name) in score.Marks) Write(name, start, 16);
        foreach (var span in score.Chords) Write(span.Chord.Name, span.Start, 32);
        foreach (var note in score.Notes.Where(static note => note.Part != Part.Drums).OrderBy(static note => Array.IndexOf(FromBehind, note.Part)))
        {
            var place = Place(note.Start);
            // Pitch 34 lies 320 pixels below the top of its row, and each step up in pitch raises
            // the note by 5. The missing pixel in width and height keeps neighbouring notes apart.
            float top = place.Y + RowHeight - (note.Pitch - LowestPitch) * KeyHeight - 10;
            surface.Canvas.DrawRect(place.X, top, note.Beats * beat - 1, KeyHeight - 1, Pens.Fill(Inks[note.Part]));
        }
        using var picture = surface.Snapshot();
        using var data = picture.Encode(SKEncodedImageFormat.Png, 90);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }
}
