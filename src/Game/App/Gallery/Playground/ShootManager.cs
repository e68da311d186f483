/*
 * Runs the rocket range: a press launches a rocket of the current kind from that point, and Choose
 * changes the kind and tells listeners through Chosen. Rockets ask Meets each frame whether they
 * have hit something, and all of them puff into the one _smoke node, which stays when a rocket is
 * gone.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>A click sends off a rocket. D and A choose the next kind and the one before.</summary>
sealed class ShootManager : Node
{
    const float Force = 1050, MinAngle = -32, MaxAngle = 32, Road = .87f;

    const int Night = 3;

    static readonly (float X, float Y)[] Targets = [(.16f, .3f), (.4f, .16f), (.66f, .34f), (.87f, .18f)];

    readonly StageView _land = new(0, Road, zoom: 1.03f) { Fills = true };
    readonly Smoke _smoke = new() { Fills = true };
    readonly List<IconView> _targets = [];

    public ShootManager()
    {
        Fills = true;
        Solid = true;
        Clips = true;
        RunsOnGameTime = true;
        _land.Land.Hour = Night;
        _land.Stand("BX_pet_11_7", .07f, .62f);
        _land.Stand("12_idle", .95f, .5f, deed: "cheer", mirrored: true);
        Add(_land);
        Add(_smoke);
        foreach (var (x, y) in Targets) _targets.Add(Add(new IconView(Icon.Target, 104).Pinned(x, y)));
    }

    public event Action? Chosen;

    public int CurrentRocketIndex { get; private set; }

    public void Choose(int way)
    {
        // Adding the length keeps a step back from going negative: from 0, (0 - 1 + 4) % 4 gives
        // 3. This holds for steps down to -4.
        CurrentRocketIndex = (CurrentRocketIndex + way + RocketKind.All.Length) % RocketKind.All.Length;
        Chosen?.Invoke();
    }

    protected override void OnPressed(SKPoint at)
    {
        var kind = RocketKind.All[CurrentRocketIndex];
        // Degrees from upright, anywhere from -32 to 32.
        float angle = MinAngle + (MaxAngle - MinAngle) * Random.Shared.NextSingle();
        Add(new FilmView(new FilmReel(kind.MuzzleFx)) { X = at.X, Y = at.Y, Rotation = angle - 90 });
        Add(new Rocket(kind, at, angle) { IsBound = Meets, Smoke = _smoke }).Shoot(Force);
    }

    /// <summary>The ground, both sides, and the targets, which tremble.</summary>
    bool Meets(SKPoint at)
    {
        // Targets come first, as only they shake. The top is no bound, so a rocket may leave there
        // and fall back in.
        if (_targets.Find(target => IsIn(target, at)) is not { } hit) return at.Y > Size.Height * Road || at.X < 0 || at.X > Size.Width;
        hit.Shake(14, .4f);
        return true;
    }

    /// <summary>
    /// Treats the target as a circle with half its width as radius.
    /// </summary>
    static bool IsIn(Node target, SKPoint at) =>
        SKPoint.Distance(at, new(target.X + target.Size.Width / 2, target.Y + target.Size.Height / 2)) < target.Size.Width / 2;
}
