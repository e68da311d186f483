namespace Tarnwick.Game.UI;

/// <summary>Swarms of icons from one part of the screen to their counters, for rewards that come from the screen itself.</summary>
public sealed class GoodsMoveEffect : Node
{
    public const int effectCount = 30;

    const float SpreadSeconds = .25f, FlightSeconds = .5f, Spread = 66, IconSize = 46;
    const float SwollenBy = 1.25f, SwollenSeconds = .02f;

    readonly List<Icon> _icons = new(effectCount);
    readonly Random _random = new();
    readonly List<Swarm> _swarms = [];
    readonly HashSet<Node> _swollen = [];

    sealed class Swarm
    {
        public required string Picture;
        public required Node To;
        public SKPoint From;
        public int Left;
    }

    readonly record struct Icon(Swarm Swarm, SKPoint Aside, double BornAt);

    /// <summary>There is none outside the main scene.</summary>
    public static GoodsMoveEffect? instance => RunningGame.Current.Find<GoodsMoveEffect>();

    public int Count => _icons.Count;

    /// <summary>
    /// Sends one icon a frame. Several goods go side by side; a new swarm to the same counter ends the sending of the last one
    /// there. What flies arrives.
    /// </summary>
    /// <param name="count">-1 is as many as one swarm can be.</param>
    public void PlayEffect(string iconSprite, Node from, Node to, int count = -1)
    {
        var start = from.BoundsOnCanvas;
        _swarms.RemoveAll(swarm => swarm.To == to);
        if (count == 0) return;
        _swarms.Add(new() { Picture = iconSprite, To = to, From = new(start.MidX, start.MidY), Left = count < 0 ? effectCount : Math.Min(count, effectCount) });
    }

    protected override void OnWake() => RunningGame.Current.Put(this);

    protected override void OnDestroyed() => RunningGame.Current.Remove(this);

    protected override void OnFrame()
    {
        double now = Scene.Clock.RealTime;
        foreach (var swarm in _swarms)
        {
            swarm.Left--;
            _icons.Add(new(swarm, new(Aside(), Aside()), now));
        }
        _swarms.RemoveAll(static swarm => swarm.Left == 0);
        for (int i = _icons.Count - 1; i >= 0; i--)
        {
            if (now - _icons[i].BornAt < SpreadSeconds + FlightSeconds) continue;
            Arrive(_icons[i].Swarm.To);
            _icons.RemoveAt(i);
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (_icons.Count == 0) return;
        using var stamps = new Stamps(canvas);
        foreach (var icon in _icons) Draw(stamps, icon, (float)(Scene.Clock.RealTime - icon.BornAt));
    }

    void Draw(in Stamps stamps, in Icon icon, float age)
    {
        if (Scene.Pictures.Find(icon.Swarm.Picture) is not { } picture) return;
        float size = IconSize / Math.Max(picture.Box.Width, picture.Box.Height);
        float spread = Ease.InOutQuart(Math.Min(age / SpreadSeconds, 1)), way = Ease.InQuart(Math.Clamp((age - SpreadSeconds) / FlightSeconds, 0, 1));
        var from = icon.Swarm.From + new SKSize(icon.Aside.X * spread, icon.Aside.Y * spread);
        var goal = icon.Swarm.To.BoundsOnCanvas;
        var (x, y) = (from.X + (goal.MidX - from.X) * way, from.Y + (goal.MidY - from.Y) * way);
        stamps.Put(Scene.Pictures.Get(icon.Swarm.Picture, stamps.Density * size), x, y, size);
    }

    /// <summary>While the counter is still swollen from the last one, an arrival makes no noise.</summary>
    void Arrive(Node to)
    {
        if (to.IsDestroyed || !_swollen.Add(to)) return;
        SoundManager.instance.PlayAside("Sounds/SFX/pop");
        to.Scale = 1;
        to.ScaleTo(SwollenBy, SwollenSeconds).Then(() =>
        {
            _swollen.Remove(to);
            to.Scale = 1;
        });
    }

    float Aside() => (_random.NextSingle() * 2 - 1) * Spread;
}
