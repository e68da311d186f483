using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Icons;

/// <summary>The skills of heroines: what one does, on a colour that tells which of hers it is, and her weapon below it.</summary>
public static class HeroineSkillIcons
{
    const string Family = "HeroineSkill";

    const int Support = 3;

    /// <summary>Those of a leader have the colours of their gauges in the fight.</summary>
    static readonly SKColor[] Grounds = [Palette.Gold, Palette.Green, Palette.Violet, Palette.Pink];

    /// <param name="skill">0 to 2 are hers as a leader, 3 is the one as a supporter.</param>
    public static string Name(int heroine, int skill, Icon sign) => $"{Family}.{heroine}.{skill}.{sign}";

    internal static Picture? Find(string name)
    {
        if (!name.StartsWith(Family, StringComparison.Ordinal) || name.Split('.') is not [_, var who, var which, var word]) return null;
        if (!int.TryParse(who, out int heroine) || !int.TryParse(which, out int skill) || !Enum.TryParse(word, out Icon sign)) return null;
        if (heroine < 0 || heroine >= HeroineBook.All.Length || skill < 0 || skill >= Grounds.Length) return null;
        return Picture.Around(64, 64, canvas => Fitting.Paint(canvas, ink => Draw(ink, HeroineBook.All[heroine], skill, sign)));
    }

    static void Draw(Ink ink, HeroineLook look, int skill, Icon sign)
    {
        ink.Oval(0, 0, 29, 29, Grounds[skill].Lit(.35f));
        ink.At(-3, -3, 0, .76f, () => IconPictures.General[sign](ink));
        ink.At(15, 15, 0, 1, () => Fitting.Fill(ink, 32, pen => Weapon(pen, look)));
        if (skill == Support) ink.Mark(Marks.Crown, -20, 21, .66f, Palette.Gold);
    }

    static void Weapon(Ink pen, HeroineLook look)
    {
        const float Small = .24f;
        var (line, relief) = (pen.Line, pen.Relief);
        (pen.Line, pen.Relief) = (2.2f / Small, 3 / Small);
        pen.At(0, 0, 45, Small, () => WeaponArt.Draw(pen, look.Weapon, TeamPalette.For(look)));
        (pen.Line, pen.Relief) = (line, relief);
    }
}
