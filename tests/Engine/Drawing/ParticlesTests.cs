namespace Tarnwick.Tests.Engine;

public class ParticlesTests
{
    [Fact]
    public void Particles_fall_fade_and_make_room()
    {
        var scene = new Scene();
        var petals = scene.Root.Add(new Particles(new("petal", 1) { SpeedY = (100, 100), PerSecond = 30 }, most: 20) { Width = 200, Height = 100 });
        for (int i = 0; i < 30; i++) scene.Step();
        Assert.InRange(petals.Count, 13, 16);
        for (int i = 0; i < 300; i++) scene.Step();
        Assert.InRange(petals.Count, 18, 20);
    }
}
