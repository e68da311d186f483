/*
 * Paints the four skill icons of each heroine at the size players see and fails if two of them are
 * too much alike. All are asked for with Icon.Slash, so any difference must come from the heroine
 * and the skill number.
 */
using Tarnwick.Art.Heroines;

namespace Tarnwick.Art.Icons;

public class HeroineSkillIconsTests
{
    /// <summary>As small as the heroines' window shows them.</summary>
    const int Side = 40;

    [Fact]
    public void The_skills_of_one_heroine_differ_even_when_they_do_the_same()
    {
        var twins = Enumerable.Range(0, HeroineBook.All.Length).AsParallel().Where(static heroine =>
        {
            var icons = Enumerable.Range(0, 4).Select(skill => Pixels(HeroineSkillIcons.Name(heroine, skill, Icon.Slash))).ToArray();
            // Compares each icon with those before it, which covers the six pairs once. Two are
            // twins when fewer than 80 of the 1600 pixels differ clearly.
            return Enumerable.Range(1, 3).Any(i => icons.Take(i).Any(other => Apart(icons[i], other) < Side * Side / 20));
        });
        Assert.Empty(twins);
    }

    static int Apart(SKColor[] one, SKColor[] other) => one.Zip(other).Count(static pair => Distance(pair.First, pair.Second) > 60);

    static int Distance(SKColor one, SKColor other) =>
        Math.Abs(one.Red - other.Red) + Math.Abs(one.Green - other.Green) + Math.Abs(one.Blue - other.Blue) + Math.Abs(one.Alpha - other.Alpha);

    static SKColor[] Pixels(string name)
    {
        using var bitmap = new SKBitmap(Side, Side);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        // Icons are painted around the origin, so it is moved to the middle; the scale then makes
        // 64 units fill the 40 pixels.
        canvas.Translate(Side / 2, Side / 2);
        canvas.Scale(Side / 64f);
        new IconPictures().Find(name)!.Paint(canvas);
        return bitmap.Pixels;
    }
}
