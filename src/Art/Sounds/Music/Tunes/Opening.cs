using Tarnwick.Art.Sounds.Music.Writing;

namespace Tarnwick.Art.Sounds.Music.Tunes;

/// <summary>What the game opens with: slowly, its signature, the fifth that rises over the home note to the third.</summary>
static class Opening
{
    public static readonly Tune Title = new()
    {
        ['A'] = new("I9 iii7 IVM7 V vi7 IVM7 ii7,V7 I9",
            "r D5 G5 A5 | B5:3 A5:.5 G5:.5 | A5:1.5 G5:.5 E5 r | D5 E5:.5 F#5:2.5 | r D5 G5 A5 | B5 C6:.5 E6:2.5 | D6 C6 B5:.5 A5:.5 F#5 | G5:3 r"),
        ['B'] = new("vi iii7 IVM7 I/3 ii7 iv I/5 Vsus,V7",
            "G5:1.5 F#5:.5 G5 B5 | A5:2 F#5 r | E5:1.5 F#5:.5 G5 B5 | A5:1.5 G5:.5 D5:2 | r:.5 C5:.5 E5 G5:2.5 | C6:1 D#6:1.5 D6 | B5:3 r | A5:2 r:2"),
        ['V'] = new("I9 IV9 I9 Vsus"),
    };
}
