/*
 * Checks the pictures and figures that MonsterPictures finds by sprite name. One test reduces
 * pictures to small bitmaps through Drawn so that looks can be compared; the others run the
 * motions of figures and read the variants these write into an array of poses. Enemies and Bosses
 * supply the names.
 */
using Tarnwick.Art.Backdrops;

namespace Tarnwick.Art.Monsters;

public class MonsterPicturesTests
{
    readonly MonsterPictures _monsters = new();

    static readonly string[] Bosses = [.. new[] { "RedDragon", "BlackDragon", "Necromancer", "IceEmpress" }.Select(boss => $"Sprites/Enemy/worldraid/{boss}/{boss}")];

    static IEnumerable<string> Enemies(string folder, int count) =>
        Enumerable.Range(0, count).SelectMany(body => new[] { $"Sprites/Enemy/{folder}/{body}", $"Sprites/Enemy/{folder}/{body}_hit" });

    [Fact]
    public void Everyone_who_can_stand_in_a_wave_has_a_look_of_their_own()
    {
        // A folder named twice would show up below as two equal looks, hence Distinct. Names
        // joined after it must not repeat.
        var names = Enumerable.Range(0, 13).SelectMany(land => Enemies(MonsterPictures.Folder(Lands.All[land].Name, land % 7), 12))
            .Concat(new[] { "field", "sky", "sea", "temple", "ruin", "madfield" }.SelectMany(area => Enemies(area, 12))).Distinct()
            .Concat(Enemies("soultower", 12)).Concat(Enemies("elite", 1)).Concat(Enemies("treasure", 1)).Append("Sprites/Enemy/treasure/0_dead")
            .Concat(Enemies("mine", 3)).Concat(Enemies("trials", 4)).Concat(Enemies("cube", 2))
            .Concat(Bosses).Concat(Enumerable.Range(0, 12).Select(grade => $"BX_pet_{grade:00}")).Concat(Enumerable.Range(1, 11).Select(pet => $"BX_pet_11_{pet}"));

        // Find runs on several threads at once here, while each call of Drawn paints on a bitmap
        // of its own.
        var looks = names.AsParallel().Select(name => (name, Look: Drawn(_monsters.Find(name) ?? throw new KeyNotFoundException(name)))).ToList();
        Assert.All(looks, look => Assert.True(look.Look.Any(value => value != 0), $"{look.name} is empty"));
        Assert.Empty(looks.GroupBy(look => Convert.ToHexString(look.Look)).Where(same => same.Count() > 1).Select(same => string.Join(" = ", same.Select(look => look.name))));
    }

    [Fact]
    public void Monsters_move_with_three_parts_at_most_and_flare_up_when_hit()
    {
        // Through the interface Find gives a figure with parts and motions; on the class it gives
        // a Picture.
        IFigureBook figures = _monsters;
        foreach (string name in Enemies("sea", 12).Where(name => !name.EndsWith("_hit")).Append("BX_pet_11_5"))
        {
            var figure = figures.Find(name)!;
            Assert.InRange(figure.Model.Parts.Count, 1, 3);
            var poses = new PartPose[figure.Model.Parts.Count];
            // The motions write into the same poses one after another, so hit has to overwrite
            // what they leave.
            foreach (var (_, motion) in figure.Motions) motion(.1f, poses);
            figure.Motions["hit"](0, poses);
            Assert.All(poses, pose => Assert.NotEqual(0, pose.Variant));
            figure.Motions["hit"](1, poses);
            Assert.All(poses, pose => Assert.Equal(0, pose.Variant));
        }
    }

    [Fact]
    public void Bosses_strike_with_a_power_that_rests_otherwise()
    {
        foreach (string name in Bosses)
        {
            var figure = ((IFigureBook)_monsters).Find(name)!;
            var poses = new PartPose[figure.Model.Parts.Count];
            int power = figure.Model.IndexOf("power");
            figure.Motions["idle"](1, poses);
            Assert.Equal(-1, poses[power].Variant);
            // Only IceEmpress has "Ice" in its name and is looked at sooner; by 9 the power must
            // be back at -1.
            figure.Motions["attack"](name.Contains("Ice") ? 1.8f : 2.4f, poses);
            Assert.True(poses[power].Variant >= 0);
            figure.Motions["attack"](9, poses);
            Assert.Equal(-1, poses[power].Variant);
        }
    }

    static byte[] Drawn(Picture picture)
    {
        using var bitmap = new SKBitmap(24, 24);
        using var canvas = new SKCanvas(bitmap);
        // The later call acts first on what is drawn: the box's corner moves to the origin, then
        // both sides become 24. A box of 48 by 96 is scaled by .5 and .25.
        canvas.Scale(24 / picture.Box.Width, 24 / picture.Box.Height);
        canvas.Translate(-picture.Box.Left, -picture.Box.Top);
        picture.Paint(canvas);
        return bitmap.Bytes;
    }
}
