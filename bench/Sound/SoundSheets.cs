using System.Runtime.InteropServices;
using Tarnwick.Art.Sounds;
using Tarnwick.Art.Sounds.Music;
using Tarnwick.Art.Sounds.Music.Writing;

namespace Tarnwick.Bench;

/// <summary>For work on sounds: files to listen to, and the notes of each track to look at.</summary>
static class SoundSheets
{
    const int Width = 1900, RowHeight = 330, BarsPerRow = 16, LowestPitch = 34;
    const float KeyHeight = 5;

    static readonly Dictionary<Part, SKColor> Inks = new()
    {
        [Part.Lead] = Colors.Hex(0xFFC94D), [Part.Solo] = Colors.Hex(0xFFF3A0), [Part.Second] = Colors.Hex(0xFF8C6B),
        [Part.Chords] = Colors.Hex(0x6C5B9E), [Part.Arpeggio] = Colors.Hex(0x4FA892), [Part.Bass] = Colors.Hex(0x5AA9F0),
    };

    public static void Save(string folder)
    {
        Directory.CreateDirectory(folder);
        var book = new GameSounds();
        int number = 0;
        // numbers, since some file systems take "Pop" and "pop" for one name
        foreach (string path in book.Effects.Concat(book.Tracks))
            SaveWave(book.Find(path)!.Make(), Path.Combine(folder, $"{++number:00} {Path.GetFileName(path)}.wav"));
        foreach (var track in TrackBook.All) SaveNotes(track.Write(), Path.Combine(folder, $"{track.Name}.png"));
    }

    static void SaveWave(Clip clip, string file)
    {
        using var writer = new BinaryWriter(File.Create(file));
        int bytes = clip.Samples.Length * sizeof(short), frame = clip.Channels * sizeof(short);
        writer.Write("RIFF"u8);
        writer.Write(36 + bytes);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)clip.Channels);
        writer.Write(Clip.Rate);
        writer.Write(Clip.Rate * frame);
        writer.Write((short)frame);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(bytes);
        writer.Write(MemoryMarshal.AsBytes(clip.Samples));
    }

    static void SaveNotes(Score score, string file)
    {
        int rows = (int)MathF.Ceiling(score.Beats / score.BeatsPerBar / BarsPerRow);
        using var surface = SKSurface.Create(new SKImageInfo(Width, rows * RowHeight));
        surface.Canvas.Clear(Colors.Hex(0x2B2036));
        float beat = (float)Width / BarsPerRow / score.BeatsPerBar;
        using var font = new SKFont(SKTypeface.Default, 15);

        SKPoint Place(float start) => new(start * beat % Width, (int)(start * beat / Width + .0001f) * RowHeight);
        void Write(string text, float start, float down) =>
            surface.Canvas.DrawText(text, Place(start).X + 4, Place(start).Y + down, SKTextAlign.Left, font, Pens.Fill(SKColors.White));

        foreach (var (start, name) in score.Marks) Write(name, start, 16);
        foreach (var span in score.Chords) Write(span.Chord.Name, span.Start, 32);
        foreach (var note in score.Notes.Where(static note => note.Part != Part.Drums).OrderBy(static note => note.Part != Part.Chords))
        {
            var place = Place(note.Start);
            float top = place.Y + RowHeight - (note.Pitch - LowestPitch) * KeyHeight - 10;
            surface.Canvas.DrawRect(place.X, top, note.Beats * beat - 1, KeyHeight - 1, Pens.Fill(Inks[note.Part]));
        }
        using var picture = surface.Snapshot();
        using var data = picture.Encode(SKEncodedImageFormat.Png, 90);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }
}
