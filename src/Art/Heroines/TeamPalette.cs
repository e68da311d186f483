namespace Tarnwick.Art.Heroines;

/// <summary>The colours that a team wears: the main cloth, a second cloth, trims and gems.</summary>
public sealed record TeamPalette(SKColor Main, SKColor Second, SKColor Trim, SKColor Gem)
{
    const int LeastApart = 130;

    static readonly Dictionary<Team, TeamPalette> All = new()
    {
        [Team.Empire] = Of(0xD84258, 0xFFF6EA, 0xF7BC3E, 0x4FC3F0),
        [Team.East] = Of(0x4466C8, 0xFDF3F0, 0xF2879F, 0xFFD45E),
        [Team.Forest] = Of(0x4FA564, 0xFBEFCF, 0xA8703F, 0xFF8FA6) with { Ribbon = Colors.Hex(0xE86F88) },
        [Team.South] = Of(0x18A8A8, 0xFFE9BF, 0xF58A3C, 0xE8487C),
        [Team.Mercenary] = Of(0x6C6688, 0xF0DCC0, 0xC9813F, 0x9BE06A) with { Ribbon = Colors.Hex(0xC24A56), Steel = Colors.Hex(0xB4BACB) },
        [Team.OtherWorld] = Of(0x6B46B8, 0x382A58, 0xE86FD0, 0x7CF0E0) with { Steel = Colors.Hex(0x8E86B8) },
    };

    /// <summary>Where a team trims with leather, its ribbons are brighter.</summary>
    public SKColor? Ribbon { get; init; }

    /// <summary>The colour of armour.</summary>
    public SKColor Steel { get; init; } = Colors.Hex(0xDCE8F6);

    /// <summary>Ribbons, linings and cloaks.</summary>
    public SKColor Accent => Ribbon ?? Trim;

    /// <summary>The colour itself, or a livelier one where it could be taken for her skin.</summary>
    public SKColor Cloth(SKColor color, SKColor skin)
    {
        int apart = Math.Abs(color.Red - skin.Red) + Math.Abs(color.Green - skin.Green) + Math.Abs(color.Blue - skin.Blue);
        return apart < LeastApart ? Accent : color;
    }

    public static TeamPalette For(Team team) => All[team];

    /// <summary>The colours of her team as she wears them.</summary>
    public static TeamPalette For(HeroineLook look)
    {
        var dyed = All[look.Team].Dyed(look.Dye);
        return look.Steel is { } steel ? dyed with { Steel = Colors.Hex(steel) } : dyed;
    }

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
