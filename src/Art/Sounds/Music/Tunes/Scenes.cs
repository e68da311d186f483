using Tarnwick.Art.Sounds.Music.Writing;

namespace Tarnwick.Art.Sounds.Music.Tunes;

/// <summary>
/// What the game opens and closes with. All share its signature, the fifth that rises over the home note to the third:
/// slowly in the title, walking in the main scene, as a call after a victory, and upside down after a defeat.
/// </summary>
static class Scenes
{
    public static readonly Tune Title = new()
    {
        ['A'] = new("I9 iii7 IVM7 V/3 vi7 IVM7 ii7,V7 I9",
            "r D5 G5 A5 | B5:3 A5:.5 G5:.5 | A5:1.5 G5:.5 E5 r | D5 E5:.5 F#5:2.5 | r D5 G5 A5 | B5 C6:.5 E6:2.5 | D6 C6 B5:.5 A5:.5 F#5 | G5:3 r"),
        ['B'] = new("vi iii7 IVM7 I/3 ii7 iv I/5 Vsus,V7",
            "G5:1.5 F#5:.5 G5 B5 | A5:2 F#5 r | E5:1.5 F#5:.5 G5 B5 | A5:1.5 G5:.5 D5:2 | r:.5 C5:.5 E5 G5:2.5 | C6:1 D#6:1.5 D6 | B5:3 r | A5:2 r:2"),
        ['V'] = new("I9 IV9 I9 Vsus"),
    };

    public static readonly Tune Main = new()
    {
        ['A'] = new("I V/3 vi I/5 IVM7 I/3 ii7 Vsus,V7",
            "r:.5 A4:.5 D5:.5 E5:.5 F#5:2 | r:.5 A4:.5 C#5:.5 D5:.5 E5:1.5 r:.5 | r:.5 B4:.5 D5:.5 E5:.5 F#5 A5 | G5:.5 F#5 E5:.5 D5 r |"
            + "r:.5 B4:.5 D5:.5 F#5:.5 G5:1.5 F#5 | E5:.5 D5 A4 r | B4 D5 G5 F#5 | E5:3 r"),
        ['B'] = new("I V/3 vi I/5 IVM7 I/3 ii7,V7 I",
            "r:.5 A4:.5 D5:.5 E5:.5 F#5:2 | r:.5 A4:.5 C#5:.5 D5:.5 E5:1.5 r:.5 | r:.5 B4:.5 D5:.5 E5:.5 F#5 A5 | B5:1.5 A5:.5 F#5 r |"
            + "G5:1.5 F#5:.5 G5 B5 | A5:1.5 F#5:.5 D5:1.5 G5 | F#5:.5 E5 C#5 E5 | E5 D5:2 r"),
        ['C'] = new("IVM7 V iii7 vi IVM7 V bVII V7",
            "B4:.5 D5 F#5:.5 G5 F#5 | E5:1.5 F#5:.5 E5 C#5:1.5 | A4:.5 C#5 F#5 E5 | D5:3 r |"
            + "B4:.5 D5 F#5:.5 G5 A5 | B5:1.5 A5:.5 G5:.5 E5 G5 | E5:.5 C5 G5 E5 | A5:2 r:2") { Groove = Grooves.Skip },
        ['V'] = new("I9 IV9 I9 Vsus") { Groove = Grooves.Drift },
    };

    public static readonly Tune Victory = new()
    {
        ['A'] = new("I I/3 vi7 IV9 I/3 IVM7 ii7,V7 I",
            "D4:.75 D4:.25 G4 A4 G4:.5 A4:.5 | B4:3 r | E4:.75 E4:.25 G4 B4 A4:.5 B4:.5 | D5 C5:2 r |"
            + "B4:.75 B4:.25 D5 B4 G4 | C5:.75 C5:.25 E5 D5:.5 C5:.5 B4:.5 A4:.5 | A4 C5 B4:.5 A4:.5 F#4 | G4:2 r:2"),
        ['B'] = new("vi7 iii7 IVM7 I/3 ii7 V7 bVII Vsus",
            "G5:2 F#5:.5 E5:1.5 | D5:3 r | E5:2 D5:.5 C5:1.5 | B4:3 r | C5:1.5 D5:.5 E5 G5 | F#5:1.5 E5:.5 D5 A5 | C6:2 A5 F5 | G5:2 A5 r") { Groove = Grooves.Stroll },
        ['V'] = new("I9 IV9 I9 Vsus"),
    };

    public static readonly Tune Defeat = new()
    {
        ['A'] = new("i VIM7 iv9 VII/3 III VI9 iv,V7 i9",
            "r B5 A5:.5 G5:.5 F#5 | E5:3 r | r A5 G5:.5 F#5:.5 E5 | F#5:.5 D5:2.5 r | r B5 A5:.5 G5:.5 F#5 | G5 C6:1.5 B5:.5 G5 | E5 C5 D#5 F#5 | E5:3 r"),
        ['B'] = new("III VII/3 i7 iv9 III/3 VII VIM7 V7",
            "D5:2 G5:1.5 A5:.5 | A5 F#5:2 r | E5:2 G5:1.5 F#5:.5 | E5 C5:2 r | D5:2 G5:1.5 B5:.5 | C6:.5 B5:.5 A5:2 r | G5 E5 G5:1.5 F#5:.5 | D#5:3 r") { Groove = Grooves.Stroll },
        ['V'] = new("i9 VIM7 i9 VIM7"),
    };
}
