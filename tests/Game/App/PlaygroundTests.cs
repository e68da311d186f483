using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

public sealed class PlaygroundTests : IDisposable
{
    readonly HeadlessGame _game = new();

    public PlaygroundTests()
    {
        _game.Game.Load(new GalleryScene()).Show(GalleryScene.PageOf("Playground"));
        _game.Run(.1);
    }

    [Fact]
    public void Rockets_are_chosen_in_a_ring_and_fly_until_they_burst()
    {
        var shooter = _game.Find<ShootManager>();
        _game.Press(Key.A);
        Assert.Equal(RocketKind.All.Length - 1, shooter.CurrentRocketIndex);
        _game.Press(Key.D);
        Assert.Equal(0, shooter.CurrentRocketIndex);

        _game.Click(shooter);
        var rocket = _game.Find<Rocket>();
        float start = rocket.Y;
        _game.Run(.2);
        Assert.True(rocket.Y < start - 100);
        _game.RunUntil(() => !rocket.Find<Painting>().Active);
        _game.Run(2.9);
        Assert.False(rocket.IsDestroyed);
        _game.Run(.2);
        Assert.True(rocket.IsDestroyed);
    }

    [Theory]
    [InlineData(Key.W, 1, 16, -45, 90, 1)]
    [InlineData(Key.S, 2, 0, -45, 90, 1)]
    [InlineData(Key.D, .5, 8, -5, 90, 1)]
    [InlineData(Key.Q, 5, 8, -45, 360, 1)]
    [InlineData(Key.E, 2, 8, -45, 0, 1)]
    [InlineData(Key.X, 3, 8, -45, 90, 10)]
    [InlineData(Key.Z, 1, 8, -45, 90, .1f)]
    public void The_lamp_changes_while_a_key_is_held(Key key, double seconds, float radius, float rotation, float angle, float strength)
    {
        _game.Find<Tabs>().Chosen = 1;
        _game.Step();
        var lamp = _game.Find<RadialFillCursor>();
        _game.Hold(key, seconds);
        _game.Run(1);
        Assert.Equal((radius, rotation, angle, strength), (Round(lamp.Radius), Round(lamp.RotationAngle), Round(lamp.Angle), Round(lamp.Strength)));

        static float Round(float value) => MathF.Round(value, 1);
    }

    [Fact]
    public void Counts_lose_parts_of_one_and_stop_at_the_most()
    {
        var seven = new ItemInfo(new(), 7);
        Assert.Equal([10, 10ul, ulong.MaxValue], new[] { seven + 3, seven * 1.5, seven with { Value = ulong.MaxValue - 1 } + 5 }.Select(static items => items.Value));
    }

    [Fact]
    public void There_is_one_evening_sender_which_outlives_its_scene()
    {
        var first = _game.Game.Showing!.Add(new EveningMailSender());
        _game.Step();
        var second = _game.Game.Showing.Add(new EveningMailSender());
        _game.Step();
        _game.Game.Load(new Node());
        _game.Step();
        Assert.Equal((first, true, true), (EveningMailSender.instance, first.IsLive, second.IsDestroyed));
    }

    public void Dispose() => _game.Dispose();
}
