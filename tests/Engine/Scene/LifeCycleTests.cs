namespace Tarnwick.Engine;

public class LifeCycleTests
{
    sealed class Noted(List<string> notes, string name) : Node
    {
        protected override void OnWake() => notes.Add($"{name} wakes");
        protected override void OnStart() => notes.Add($"{name} starts");
        protected override void OnShown() => notes.Add($"{name} shown");
        protected override void OnHidden() => notes.Add($"{name} hidden");
        protected override void OnDestroyed() => notes.Add($"{name} destroyed");
        protected internal override void OnFrame() => notes.Add($"{name} frame");
    }

    readonly Scene _scene = new();
    readonly List<string> _notes = [];

    [Fact]
    public void Wakes_and_starts_once_and_gets_frames_only_while_it_is_live()
    {
        var box = new Noted(_notes, "box") { Active = false };
        box.Add(new Noted(_notes, "kid"));
        _scene.Root.Add(box);
        _scene.Step();
        Assert.Empty(_notes);

        box.Active = true;
        _scene.Step();
        box.Active = false;
        _scene.Step();
        box.Active = true;
        _scene.Step();
        box.Destroy();
        _scene.Step();

        Assert.Equal(
        [
            "box wakes", "box shown", "kid wakes", "kid shown", "box starts", "kid starts", "box frame", "kid frame",
            "kid hidden", "box hidden", "box shown", "kid shown", "box frame", "kid frame",
            "kid hidden", "box hidden", "box destroyed", "kid destroyed",
        ], _notes);
    }

    [Fact]
    public void Who_was_destroyed_can_not_come_back()
    {
        var box = _scene.Root.Add(new Node());
        var kid = box.Add(new Node());
        kid.Destroy();
        Assert.Throws<InvalidOperationException>(() => box.Add(kid));
        Assert.Empty(box.Kids);
    }

    [Fact]
    public void Who_sorts_its_siblings_while_it_comes_or_goes_hides_none_of_them_from_it()
    {
        var box = _scene.Root.Add(new Node { Content = [new Node(), new Restless(), new Node()] });
        for (int i = 0; i < 3; i++)
        {
            box.Active = !box.Active;
            Assert.All(box.Kids, kid => Assert.Equal(box.Active, kid.IsLive));
        }
        box.Destroy();
        _scene.Step();
    }

    [Fact]
    public void A_task_ends_with_its_node_and_keeps_its_own_time()
    {
        var node = _scene.Root.Add(new Node());
        node.Run(Count());
        Assert.Equal(["begun"], _notes);

        _scene.Clock.TimeScale = GameClock.Paused;
        for (int i = 0; i < 60; i++) _scene.Step();
        Assert.Equal(["begun", "a real second"], _notes);

        _scene.Clock.TimeScale = 2;
        for (int i = 0; i < 30; i++) _scene.Step();
        Assert.Equal("a game second", _notes[^1]);

        node.Active = false;
        for (int i = 0; i < 90; i++) _scene.Step();
        Assert.Equal("a game second", _notes[^1]);

        IEnumerator<Wait> Count()
        {
            _notes.Add("begun");
            yield return Wait.RealSeconds(1);
            _notes.Add("a real second");
            yield return Wait.Seconds(1);
            _notes.Add("a game second");
            yield return Wait.Frame;
            yield return Wait.Seconds(1);
            _notes.Add("too late");
        }
    }

    [Fact]
    public void A_killed_tween_stays_where_it_is_and_calls_nobody()
    {
        var box = _scene.Root.Add(new Node());
        box.MoveTo(100, 0, 1, Ease.Linear).Then(() => _notes.Add("there"));
        for (int i = 0; i < 30; i++) _scene.Step();
        box.KillTweens();
        for (int i = 0; i < 60; i++) _scene.Step();
        Assert.Equal(50, box.X, .01f);
        Assert.Empty(_notes);

        box.MoveTo(100, 0, 1, Ease.Linear).Then(() => _notes.Add("there"));
        for (int i = 0; i < 60; i++) _scene.Step();
        Assert.Equal((100, "there"), (box.X, Assert.Single(_notes)));
    }

    [Fact]
    public void A_long_gap_is_time_away_and_not_caught_up()
    {
        double away = 0;
        _scene.WasAway += seconds => away += seconds;
        _scene.Advance(10);
        Assert.Equal(15, _scene.Clock.Frame);
        Assert.Equal(9.75, away, 1e-6);
    }

    /// <summary>Stands on top while it shows.</summary>
    sealed class Restless : Node
    {
        protected override void OnShown() => Order = 1;
        protected override void OnHidden() => Order = -1;
    }
}
