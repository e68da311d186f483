/*
 * Samples the motions of heroine figures and checks the poses they write, without drawing
 * anything. A motion is called with a time and an array that has one pose for each part of the
 * model.
 */
namespace Tarnwick.Art.Heroines;

public class HeroineFigureTests
{
    static readonly string[] Large = ["back", "cape", "hair", "body", "head"];

    /// <summary>A large part that turns costs thirty times one that only moves, and the fight draws it every frame.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(16)]
    [InlineData(58)]
    public void Large_parts_never_turn(int number)
    {
        var figure = HeroinePictures.Living(number);
        var poses = new PartPose[figure.Model.Parts.Count];
        foreach (var (name, motion) in figure.Motions)
            for (float seconds = 0; seconds < 2; seconds += .05f)
            {
                // A motion writes into the array it is given, so resetting it keeps the last
                // sample from leaking into this one.
                Array.Fill(poses, PartPose.Rest);
                motion(seconds, poses);
                Assert.All(Large, part =>
                {
                    var pose = poses[figure.Model.IndexOf(part)];
                    // Moving by X and Y stays allowed; only turning and stretching are refused.
                    Assert.True(pose is { Degrees: 0, StretchX: 1, StretchY: 1 }, $"{part} turns in {name} at {seconds}");
                });
            }
    }

    [Fact]
    public void An_attack_ends_where_she_stands()
    {
        var figure = HeroinePictures.Living(28);
        // Both are taken at the same second, so a sway that goes on while she stands is equal in
        // the two.
        PartPose[] after = Pose("attack1", 5), standing = Pose("idle", 5);
        int arm = figure.Model.IndexOf("arm"), weapon = figure.Model.IndexOf("weapon"), body = figure.Model.IndexOf("body");

        foreach (int part in (int[])[arm, weapon, body])
            Assert.Equal((standing[part].Degrees, standing[part].X, standing[part].Y), (after[part].Degrees, after[part].X, after[part].Y));

        PartPose[] Pose(string motion, float seconds)
        {
            var poses = new PartPose[figure.Model.Parts.Count];
            Array.Fill(poses, PartPose.Rest);
            figure.Motions[motion](seconds, poses);
            return poses;
        }
    }
}
