using Tarnwick.Art.Hand;
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Icons;

/// <summary>The skills of heroines: her weapon before the sign of what it does, held another way for each of her skills.</summary>
public static class HeroineSkillIcons
{
    const string Family = "HeroineSkill";

    /// <summary>How the weapon lies across the sign, and how far aside the sign is moved to stay visible.</summary>
    static readonly (float Degrees, float Aside)[] Ways = [(45, -9), (-45, 9), (0, 0), (45, -9)];

    const int Pair = 2, Support = 3;

    /// <param name="skill">0 to 2 are hers as a leader, 3 is the one as a supporter.</param>
    public static string Name(int heroine, int skill, Icon sign) => $"{Family}.{heroine}.{skill}.{sign}";

    internal static Picture? Find(string name)
    {
        if (!name.StartsWith(Family, StringComparison.Ordinal) || name.Split('.') is not [_, var who, var which, var word]) return null;
        if (!int.TryParse(who, out int heroine) || !int.TryParse(which, out int skill) || !Enum.TryParse(word, out Icon sign)) return null;
        if (heroine < 0 || heroine >= HeroineBook.All.Length || skill < 0 || skill >= Ways.Length) return null;
        return Picture.Around(64, 64, canvas => Fitting.Paint(canvas, ink => Draw(ink, HeroineBook.All[heroine], skill, sign)));
    }

    static void Draw(Ink ink, HeroineLook look, int skill, Icon sign)
    {
        var (degrees, aside) = Ways[skill];
        ink.At(aside, -7, 0, .8f, () => IconPictures.General[sign](ink));
        if (skill == Pair)
        {
            Weapon(ink, look, -13, -38);
            Weapon(ink, look, 13, 38);
        }
        else Weapon(ink, look, -aside * .8f, degrees);
        if (skill == Support) ink.Mark(Marks.Crown, -22, 21, .66f, Palette.Gold);
    }

    static void Weapon(Ink ink, HeroineLook look, float x, float degrees) => ink.At(x, 7, 0, 1, () => Fitting.Fill(ink, 44, pen =>
    {
        const float Small = .24f;
        var (line, relief) = (pen.Line, pen.Relief);
        (pen.Line, pen.Relief) = (2.2f / Small, 3 / Small);
        pen.At(0, 0, degrees, Small, () => WeaponArt.Draw(pen, look.Weapon, TeamPalette.For(look)));
        (pen.Line, pen.Relief) = (line, relief);
    }));
}
