using Tarnwick.Art.Sounds.Music.Writing;

namespace Tarnwick.Art.Sounds.Music.Tunes;

/// <summary>A tune for each land, and each moves in its own way.</summary>
static class Lands
{
    /// <summary>Sets out.</summary>
    public static readonly Tune Field = new()
    {
        ['A'] = new("I9 V/3 vi7 IVM7 I/3 IV9 ii7,V7 I",
            "D5:1.5 E5:.5 D5:.5 B4:.5 G4 | A4:1.5 B4:.5 A4:1.5 B4:1.5 | D5 E5 G5 | F#5 E5:2 r |"
            + "D5:1.5 E5:.5 G5:.5 D5:.5 B4 | C5:1.5 D5:.5 E5:1.5 G5 | F#5:.5 E5:.5 C5:.5 A4:.5 B4:.5 C5:.5 B4:.5 | A4 G4:2 r"),
        ['B'] = new("IVM7 V iii7 vi ii7 Vsus,V7 I9 ii7,V7",
            "r:.5 C5:.5 D5:.5 E5:.5 G5:1.5 F#5:1.5 | E5:.5 D5:.5 A4 r | r:.5 B4:.5 C5:.5 D5:.5 F#5:1.5 E5:1.5 | D5:.5 B4:.5 E5 r |"
            + "r:.5 A4:.5 B4:.5 C5:.5 E5:1.5 D5:1.5 | C5:.5 B4:.5 A4 D5 | B4:1.5 A4:.5 G4 D5 | B4:.5 A4:1.5 r:2"),
        ['C'] = new("vi7 IVM7 I9 V vi7 IVM7 Vsus V",
            "F#5:3 E5:.5 D5:.5 | C#5 B4:3 | A4:1.5 B4:.5 D5 E5 | C#5:3 r | F#5:3 G5:.5 A5:.5 | G5 F#5:2 D5 | E5:1.5 D5:.5 B4 D5 | E5:2 r:2")
            { Key = "D major", Groove = Grooves.Drift },
        ['V'] = new("I9 IV9 I9 Vsus"),
    };

    /// <summary>Listens between its steps.</summary>
    public static readonly Tune Forest = new()
    {
        ['A'] = new("i9 IV/3 VII i III VII/3 IV i",
            "B4:.5 r:.5 E5:.5 F#5:.5 G5:1.5 F#5 | E5:.5 C#5 r:.5 B4:.5 C#5 | D5:.5 r:.5 F#5:.5 E5:.5 D5 A4 | C#5 B4:2 r |"
            + "B4:.5 r:.5 E5:.5 F#5:.5 G5 B5 | A5:1.5 F#5:.5 D5 E5 | C#5:1.5 E5:.5 D5:.5 C#5:.5 B4:.5 A4:.5 | B4:.5 r:.5 E5:2 r"),
        ['B'] = new("IIIM7 VII IV9 i7 IIIM7 VII IV v7",
            "r D5:.5 G5:1.5 F#5 | E5:.5 D5:.5 A4:3 | r E5:.5 A5:1.5 G5 | F#5:.5 E5:.5 B4:3 | r D5:.5 G5:1.5 B5 | A5 F#5:.5 D5:1.5 E5 | C#5:1.5 B4:.5 A4 C#5 | B4:2 r:2"),
        ['V'] = new("i9 IV9 i9 IV9"),
    };

    /// <summary>Off the beat, like a boat.</summary>
    public static readonly Tune Sea = new()
    {
        ['A'] = new("I9 vi7 ii7 V7 I/3 IV ii7,V7 I",
            "G4:.5 C5 E5:.5 D5:.5 C5 G4:.5 | A4:1.5 C5:.5 E5:1.5 D5 | F5 D5:.5 C5:.5 A4 r:.5 | B4:1.5 D5:.5 G4:2 |"
            + "G4:.5 C5 E5:.5 D5:.5 C5 E5:.5 | A5:1.5 G5:.5 F5:.5 D5 C5:.5 | D5:.5 F5 E5:.5 D5:.5 B4 G4:.5 | A4:.5 B4 C5:1.5 r"),
        ['B'] = new("IVM7 iii7 ii7 I/3 IVM7 iii7 ii7 V7",
            "r:.5 A4:.5 C5:.5 E5:1.5 D5 | D5:1.5 B4:.5 G4:2 | r:.5 F4:.5 A4:.5 C5:1.5 B4 | A4:.5 G4:3 r:.5 |"
            + "r:.5 A4:.5 C5:.5 E5:1.5 G5 | G5:.5 F5:.5 E5 B4:2 | D5:.5 F5 A5:1.5 G5 | F5:1.5 E5:.5 D5 r"),
        ['V'] = new("I9 IV9 I9 IV9"),
    };

    /// <summary>A music box in three.</summary>
    public static readonly Tune Snow = new()
    {
        ['A'] = new("I V/3 vi7 iii7 IVM7 I/5 ii7 V7", "D5 G5 B5 | A5:2 G5:.5 F#5:.5 | G5 B5 D6 | C6:.5 B5:1.5 A5 | r:.5 E5:.5 G5 C6 | B5:1.5 A5:.5 G5 | A5:1.5 B5:.5 C6 | A5:2 r"),
        ['B'] = new("I V/3 vi7 iii7 IVM7 iv I/5,V7 I", "r B5 D6 | C6:1.5 B5:.5 A5 | G5 B5 E6 | F#6:1.5 E6:.5 D6:.5 E6:1.5 | D6 C6 | D#6 C6 G5 | B5:1.5 A5:.5 F#5 | A5 G5 r"),
        ['C'] = new("vi IVM7 I V vi IVM7 Vsus V", "G5:2 F#5:.5 B5:2.5 | r | r:.5 A5:.5 G5 D5 | F#5:2 r | G5:2 A5:.5 B5:.5 | D6:2 B5 | A5:1.5 G5:.5 E5 | F#5:2 r") { Groove = Grooves.Waltz },
        ['V'] = new("I9 IV9 I9 IV9"),
    };

    /// <summary>Turns on the spot, as one does who has lost the way.</summary>
    public static readonly Tune Desert = new()
    {
        ['A'] = new("i9 i/3 VII i III9 VII/3 v7 i",
            "E5:1.5 D5:.25 E5:.25 C5 B4 | C5:.5 B4:.5 A4:2 r | D5:1.5 C5:.25 D5:.25 B4 A4 | A4:.5 B4:.5 C5 E5 r |"
            + "G5:1.5 F#5:.25 G5:.25 E5 D5 | F#5:.5 E5:.5 D5:2 r | E5:.5 G5 F#5:.5 E5:.5 D5 B4:.5 | C5:.25 B4:.25 G4:.5 A4:2 r"),
        ['B'] = new("IV9 i7/3 IV9/3 i7 IIIM7 VII/3 IV v7",
            "F#5:2 E5:.5 F#5:.5 A5:.5 G5:2 | E5:.5 C5 r | F#5:2 E5:.5 D5:.5 A4 | C5:1.5 B4:.5 A4 r | E5:2 D5:.5 E5:.5 G5:.5 D5:2 | B4:.5 G4 r | A4 D5 F#5 A5 | G5:1.5 F#5:.5 E5 r"),
        ['C'] = new("VII IV i7 i9 III VII v7 i9",
            "r B4:2 C5:.25 B4:.25 A4:.5 | A4:3 r | C5:1.5 B4:.25 C5:.25 E5 D5 | C5:.5 B4:.5 A4:3 | r G5:2 A5:.25 G5:.25 E5:.5 | D5:3 r | B4 D5:.5 E5:.5 G5 G5 | F#5:.5 E5:2.5 r") { Groove = Grooves.Drift },
        ['V'] = new("i9 i9 VII i9"),
    };

    /// <summary>Three, three and two.</summary>
    public static readonly Tune Volcano = new()
    {
        ['A'] = new("i9 VI/3 VII/3 i i9/3 VI9 iv9,V7 i9",
            "E5:.75 E5:.75 G5:.5 F#5:.5 E5:.5 B4 | C5:.75 E5:.75 G5:.5 E5:2 | D5:.75 D5:.75 F#5:.5 E5:.5 D5:.5 A4 | C5:.5 B4:2.5 r |"
            + "E5:.75 E5:.75 G5:.5 F#5:.5 E5:.5 B5 | A5:.75 G5:.75 E5:.5 C5:1.5 E5 | C5:.5 A4 F#5 D#5:.5 B4:.5 | E5:.75 F#5:.75 E5:1.5 r"),
        ['B'] = new("VIM7 VII/3 i7 III/5 iv9 VII IIIM7 Vsus,V7",
            "G5:3 F#5:.5 A5:2 | F#5:.5 D5 r | E5:1.5 F#5:.5 G5 B5 | B5:.5 A5:.5 G5:2 r | E5:1.5 D5:.5 C5 E5:.5 A5:2 | G5:.5 F#5 r | G5:1.5 F#5:.5 D5 B4 | E5:2 D#5 r"),
        ['C'] = new("i9 i VIM7 VII iv9 i bII V7",
            "r:.5 B4:1.5 E5:2 | D5:.5 E5:.5 D5:.5 B4:.5 G4 r | r:.5 C5:1.5 E5:2 | F#5:.5 E5:.5 D5:.5 A4:1.5 r | E5:1.5 C5:.5 A5:2 | G5:.5 F#5:.5 E5:.5 F#5:.5 G5 r | A5:1.5 C6:.5 F5:2 | F#5 D#5:2 r"),
        ['V'] = new("i9 VIM7 i9 VII") { Groove = Grooves.Storm },
    };

    /// <summary>Sand between the toes.</summary>
    public static readonly Tune Beach = new()
    {
        ['A'] = new("I9 VII9 IV/3 I I/3 VII9 IV9 I9",
            "F#5:.5 F#5:.5 r:.5 E5 D5:.5 E5:.5 F#5:.5 | G5:.5 E5 C5:.5 D5 r | B4:.5 D5 G5:.5 F#5:.5 E5 D5:.5 | E5:.5 F#5:.5 D5:2 r |"
            + "F#5:.5 F#5:.5 r:.5 A5 F#5:.5 E5:.5 D5:.5 | G5:.5 E5 C5:.5 E5 r | D5:.5 E5 D5:.5 B4 G4 | A4:.5 A4:.5 r:.5 D5:1.5 r"),
        ['B'] = new("IV9 I/3 ii7 IV VII9 IV/3 I9 VII9",
            "B4:1.5 D5:.5 G5:1.5 F#5:2 | E5:.5 D5 r | G5:1.5 E5:.5 B4 G5 | E5:.5 D5:2.5 r | E5:1.5 G5:.5 C5 r | r:.5 D5 B4:.5 G4 B4 | A4 D5 E5 F#5 | E5:2 r:2"),
        ['C'] = new("ii7 IV I/3 I9 ii7 VII9 IV9 VII",
            "G5:1.5 F#5:.5 E5 B4:.5 D5:3 | B4:.5 D5 | F#5:1.5 E5:.5 D5 A4 | B4:.5 A4:2.5 r | G5:1.5 A5:.5 B5 G5 | C6:1.5 B5:.5 G5 E5 | D5:.5 E5:.5 G5 B5 A5 | G5:3 r"),
        ['V'] = new("I9 VII9 I9 VII9"),
    };
}
