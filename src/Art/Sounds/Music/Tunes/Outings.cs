using Tarnwick.Art.Sounds.Music.Writing;

namespace Tarnwick.Art.Sounds.Music.Tunes;

/// <summary>Where one goes for a while: dungeons and raids, the water, the fair.</summary>
static class Outings
{
    /// <summary>Climbs to a note that doesn't belong.</summary>
    public static readonly Tune Dungeon = new()
    {
        ['A'] = new("i9 VIM7 iv9 V7 i9 VIM7 iv,V7 i",
            "r:2 E4:.5 A4:.5 C5 | E5:3 r | r F4 A4:.5 C5:.5 E5 | D5:1.5 B4:.5 G#4 r | r:2 E4:.5 A4:.5 C5 | E5:1.5 G5:.5 E5 C5 | A4 F4 G#4:.5 B4:.5 D5 | B4 A4:2 r"),
        ['B'] = new("VI9 VII/3 i9 i7 VI9 VII V V7",
            "A4:2 C5 F5 | D5:1.5 C5:.5 B4 G4 | C5:3 B4:.5 A4:.5 | E4:3 r | A4:2 C5 F5 | G5:1.5 F5:.5 D5 B4 | E5:2 D5:.5 B4:.5 G#4 | B4:2 r:2"),
        ['V'] = new("i9 VIM7 i9 VIM7"),
    };

    public static readonly Tune Raid = new()
    {
        ['A'] = new("i9 VIM7 III/3 VII VIM7 iv7 iv/3,V7 i9",
            "B4:.75 C#5:.75 D5:.5 F#5:2 | E5:.75 D5:.75 B4:.5 D5 r | A4:.75 D5:.75 E5:.5 F#5 A5 | G5:.5 F#5:.5 E5:2 r |"
            + "B5:.75 A5:.75 F#5:.5 F#5:.5 E5:.5 D5 | G5:.75 F#5:.75 D5:.5 B4 r | E5 G5 F#5:.5 E5:.5 C#5:.5 A#4:.5 | C#5:.5 B4:2.5 r"),
        ['B'] = new("VIM7 VII/3 i7 III/3 VIM7 VII/3 V V7",
            "F#5:3 G5:.5 E5:2 | C#5:.5 A4:2 | D5:3 E5:.5 D5:.5 | A4:2 D5 F#5 | B5:3 G5:.5 A5:2 | E5:.5 C#5 E5 | F#5:2 E5:.5 C#5:.5 A#4 | C#5:2 r:2"),
        ['C'] = new("III9 VII/3 i7 iv III9/3 VII VIM7 Vsus,V7",
            "D5:.75 F#5:.75 A5:.5 A5:2 | E5:.75 C#5:.75 A4:.5 C#5 r | D5:.75 F#5:.75 B5:.5 B5:1.5 A5:.5 | G5 F#5:.5 E5:1.5 r |"
            + "F#5:.75 A5:.75 D6:.5 D6:2 | C#6:.75 B5:.75 A5:.5 E5:2 | B5:1.5 A5:.5 G5 B5 | B5:2 A#5 r") { Groove = Grooves.Gallop },
        ['V'] = new("i9 VIM7 VII i9"),
    };

    /// <summary>Half asleep.</summary>
    public static readonly Tune Fishing = new()
    {
        ['A'] = new("IM7 IVM7 I9/3 IVM7 iii7 vi7 ii7/3 V7",
            "r D5:.5 F#5:1.5 E5 | B4:2 r:2 | r D5:.5 B4:1.5 A4 | G4:3 r | r:.5 B4:.5 D5 F#5:1.5 E5:.5 | D5:.5 B4:3 r:.5 | C5:1.5 B4:.5 A4 C5 | E5 D5:2 r"),
        ['B'] = new("IVM7 iv I/5 vi7 ii7 V7 IM7 I9",
            "E5:2 G5:2 | D#5:1.5 D5:.5 C5:2 | B4:1.5 C5:.5 D5:2 | G5 E5:3 | C5:1.5 E5:.5 G5:2 | F#5:.5 E5 C5 A4:1.5 | C5:.5 B4:2.5 A4:.5 B4:.5 | G4:3 r"),
        ['V'] = new("IM7 IVM7 IM7 IVM7"),
    };

    /// <summary>Toys that hop.</summary>
    public static readonly Tune Fair = new()
    {
        ['A'] = new("I I9 ii7 V7 I vi7 ii7,V7 I",
            "G5:.5 r:.5 E5:.5 r:.5 G5:.5 E5:.5 C5 | D5:.5 E5:.5 D5:.5 C5:.5 G4 r | A5:.5 r:.5 F5:.5 r:.5 A5:.5 F5:.5 D5 | E5:.5 F5:.5 E5:.5 D5:.5 B4 r |"
            + "G5:.5 r:.5 E5:.5 r:.5 G5:.5 A5:.5 B5 | C6:1.5 B5:.5 A5:.5 G5:.5 E5 | F5 A5:.5 F5:.5 E5:.5 D5:.5 B4 | C5 r:.5 G4:.5 C5 r"),
        ['B'] = new("vi7 iii7 IVM7 I/3 ii7 V7 bVII Vsus,V7",
            "r:.5 C5:.5 E5:.5 A5:1.5 G5 | G5:.5 E5:.5 D5 B4:2 | r:.5 A4:.5 C5:.5 F5:1.5 E5 | D5:.5 E5:.5 C5 G4:2 |"
            + "r:.5 D5:.5 F5:.5 A5:1.5 C6 | B5:.5 A5:.5 G5 D5:2 | D6:1.5 C6:.5 A#5 F5 | G5:2 r:2"),
        ['C'] = new("IVM7 I/3 ii7 I IVM7 iv I/5 V7",
            "A4:.5 C5:.5 F5:.5 C5:.5 E5 r | G4:.5 C5:.5 E5:.5 D5:.5 C5 r | F4:.5 A4:.5 D5:.5 A4:.5 C5 r | E5:.5 D5:.5 C5:.5 D5:.5 E5 r |"
            + "A4:.5 C5:.5 F5:.5 A5:.5 G5:1.5 E5:.5 | F5:.5 G#5 C6:1.5 G#5 | G5:.5 E5:.5 C5:.5 E5:.5 G5 E5 | F5 D5:2 r") { Groove = Grooves.Skip },
        ['V'] = new("I9 IV9 I9 V7"),
    };
}
