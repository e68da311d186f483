namespace Tarnwick.Art.Heroines;

/// <summary>The colours that a team wears: the main cloth, a second cloth, trims and gems.</summary>
public sealed record TeamPalette(SKColor Main, SKColor Second, SKColor Trim, SKColor Gem)
{
    static readonly Dictionary<Team, TeamPalette> All = new()
    {
        [Team.Empire] = Of(0xD84258, 0xFFF6EA, 0xF7BC3E, 0x4FC3F0),
        [Team.East] = Of(0x4466C8, 0xFDF3F0, 0xF2879F, 0xFFD45E),
        [Team.Forest] = Of(0x4FA564, 0xFBEFCF, 0xA8703F, 0xFF8FA6),
        [Team.South] = Of(0x18A8A8, 0xFFE9BF, 0xF58A3C, 0xE8487C),
        [Team.Mercenary] = Of(0x6C6688, 0xF0DCC0, 0xC9813F, 0x9BE06A),
        [Team.OtherWorld] = Of(0x6B46B8, 0x382A58, 0xE86FD0, 0x7CF0E0),
    };

    public static TeamPalette For(Team team) => All[team];

    /// <summary>The colours of her team as she wears them.</summary>
    public static TeamPalette For(HeroineLook look) => All[look.Team].Dyed(look.Dye);

    TeamPalette Dyed(Dye dye) => dye switch
    {
        Dye.Light => this with { Main = Second.Lit(.2f), Second = Main },
        Dye.Dark => this with { Main = Colors.Mix(Main, Colors.Hex(0x2B2440), .62f), Second = Main },
        Dye.Bright => this with { Main = Trim, Trim = Main },
        Dye.Wine => this with { Main = Colors.Hex(0x8C3348), Second = Colors.Hex(0x4A3F58) },
        Dye.Frost => this with { Main = Colors.Hex(0x4F86A8) },
        _ => this,
    };

    static TeamPalette Of(uint main, uint second, uint trim, uint gem) =>
        new(Colors.Hex(main), Colors.Hex(second), Colors.Hex(trim), Colors.Hex(gem));
}
