using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Illustrations;

/// <summary>The heroine who is being painted, and all that those who paint her ask for.</summary>
public sealed class Sitter(HeroineLook look, int index)
{
    static readonly SKColor Bronze = Colors.Hex(0xC98A52), Silver = Colors.Hex(0xD4DEEC), Golden = Colors.Hex(0xFFC845);

    public HeroineLook Look { get; } = look;
    public int Index { get; } = index;
    public SKColor Skin { get; } = Colors.Hex(look.Skin);
    public SKColor Hair { get; } = Colors.Hex(look.Hair);
    public SKColor Eyes { get; } = Colors.Hex(look.Eyes);
    public TeamPalette Dyes { get; } = TeamPalette.For(look);
    public Costume Costume { get; } = Costume.For(look, index);
    public Stance Stance { get; } = Costume.For(look, index).Allows(Stances.For(look, index));
    public Expression Face { get; } = Expression.For(look.Mood, index);

    /// <summary>Buckles, seams and buttons: the higher the rank, the nobler the metal.</summary>
    public SKColor Metal { get; } = look.Rank switch { Rank.C => Bronze, Rank.R => Silver, _ => Golden };

    public SKColor Steel { get; } = look.Team == Team.OtherWorld ? Colors.Hex(0x8E86B8) : look.Team == Team.Mercenary ? Colors.Hex(0xB4BACB) : Colors.Hex(0xDCE8F6);

    /// <summary>Ribbons, linings and cloaks. Where a team trims with leather, these are brighter.</summary>
    public SKColor Accent { get; } = look.Team switch
    {
        Team.Forest => Colors.Hex(0xE86F88),
        Team.Mercenary => Colors.Hex(0xC24A56),
        _ => TeamPalette.For(look).Trim,
    };

    /// <summary>The colour itself, or a livelier one where it could be taken for her skin.</summary>
    public SKColor Cloth(SKColor color)
    {
        int apart = Math.Abs(color.Red - Skin.Red) + Math.Abs(color.Green - Skin.Green) + Math.Abs(color.Blue - Skin.Blue);
        return apart < 130 ? Accent : color;
    }

    /// <summary>How far hair and cloth are blown aside.</summary>
    public float Wind { get; } = (index % 5) switch { 0 => -.16f, 1 => .08f, 2 => -.08f, 3 => .16f, _ => 0 };

    /// <summary>Some are taller than others.</summary>
    public float Height { get; } = .93f + index * 37 % 10 * .01f;

    public bool Rich => Look.Rank >= Rank.SR;

    public float EyeSlant { get; } = (index * 7 % 5 - 2) * 3 + (look.Class == HeroClass.Warrior ? 2 : 0);
}
