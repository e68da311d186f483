using Tarnwick.Art.Sounds.Music.Playing;
using Tarnwick.Art.Sounds.Music.Writing;

namespace Tarnwick.Art.Sounds.Music.Tunes;

/// <summary>
/// What is heard for months once the first lands lie behind: the game's own theme (A, B, C), and between its parts the tunes
/// of the lands, each told by the player who told it there. V and R leave room to breathe.
/// </summary>
static class Journey
{
    public static readonly Tune Main = new()
    {
        ['A'] = new("I V/3 vi I/5 IVM7 I/3 ii7 Vsus,V7",
            "r:.5 A4:.5 D5:.5 E5:.5 F#5:2 | r:.5 A4:.5 C#5:.5 D5:.5 E5:1.5 r:.5 | r:.5 B4:.5 D5:.5 E5:.5 F#5 A5 | G5:.5 F#5 E5:.5 D5 r |"
            + "r:.5 B4:.5 D5:.5 F#5:.5 G5:1.5 F#5 | E5:.5 D5 A4 r | B4 D5 G5 F#5 | E5:3 r"),
        ['B'] = new("vi7 V IVM7 I/3 ii7 I/3 ii7,V7 I",
            "r:.5 A5:.5 G5:.5 F#5:.5 D5:1.5 E5:.5 | C#5:2 E5:1.5 r:.5 | r:.5 F#5:.5 E5:.5 D5:.5 B4:1.5 C#5:.5 | D5 F#5:.5 A5:2 r:.5 |"
            + "G5:1.5 F#5:.5 G5 B5 | A5:1.5 F#5:.5 D5:1.5 G5 | F#5:.5 E5 C#5 E5 | E5:1.5 D5:1.5 r"),
        ['C'] = new("IVM7 V iii7 vi IVM7 V bVII V7",
            "B4:.5 D5 F#5:.5 G5 F#5 | E5:1.5 F#5:.5 E5 C#5:1.5 | A4:.5 C#5 F#5 E5 | D5:3 r |"
            + "B4:.5 D5 F#5:.5 G5 A5 | B5:1.5 A5:.5 G5:.5 E5 G5 | E5:.5 C5 G5 E5 | A5:2 r:2") { Groove = Grooves.Skip },
        ['F'] = Lands.Field['A'] with { Key = "G major", Groove = Grooves.Skip, Lead = Blown.Ocarina },
        ['W'] = Lands.Forest['A'] with { Key = "E dorian", Groove = Grooves.Tiptoe, Lead = Blown.Clarinet },
        ['D'] = Lands.Desert['A'] with { Key = "A dorian", Lead = Bowed.Fiddle },
        ['I'] = new("I V vi7 iii7 IVM7 I/5 ii7 V7",
            "D5 G5 B5:2 | A5:2.5 G5:.5 F#5 | G5 B5 D6:2 | C6:.5 B5:1.5 A5 r | r E5 G5 C6 | B5:2 A5 G5 | A5:1.5 B5:.5 C6:2 | A5:3 r") { Key = "G major", Groove = Grooves.Drift, Lead = Struck.MusicBox },
        ['L'] = Lands.Volcano['A'] with { Key = "E minor", Groove = Grooves.March, Lead = Blown.Horn },
        ['S'] = Lands.Sea['A'] with { Key = "C major", Groove = Grooves.Skip, Lead = Struck.SteelDrum },
        ['P'] = Lands.Beach['A'] with { Key = "D mixolydian", Groove = Grooves.Skip, Lead = Struck.Marimba },
        ['V'] = new("I9 IV9 I9 Vsus") { Groove = Grooves.Drift },
        ['R'] = new("vi7 IVM7 ii7 Vsus"),
    };
}
