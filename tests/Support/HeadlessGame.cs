using Tarnwick.Game.App;
using Tarnwick.Game.Net;

namespace Tarnwick.Tests;

/// <summary>
/// A whole game without a window: it clicks through the real hit test, its time passes by hand, and it can save a
/// picture of what a player would see. It belongs to its thread, so a test that holds one doesn't await.
/// </summary>
public sealed partial class HeadlessGame : IDisposable
{
    public HeadlessGame(GameOptions? options = null)
    {
        Clock = new SetClock(new DateTimeOffset(2026, 12, 22, 3, 0, 0, TimeSpan.Zero));
        Game = new((options ?? new() { PlaysByItself = true }) with { Clock = Clock, PaintsAtOnce = true });
    }

    public TarnwickGame Game { get; }
    public Scene Scene => Game.Scene;

    /// <summary>The date and time of day that the game believes.</summary>
    public SetClock Clock { get; }

    /// <summary>Called after each step.</summary>
    public Action? Stepped { get; set; }

    /// <summary>Lets time pass, for the game and on the wall.</summary>
    public void Run(double seconds)
    {
        int steps = (int)Math.Round(seconds / GameClock.StepSeconds);
        for (int i = 0; i < steps; i++) Step();
    }

    /// <summary>Lets time pass until this has come true. It fails where that never happens.</summary>
    public void RunUntil(Func<bool> hasCome)
    {
        while (!hasCome())
        {
            InfiniteLoopDetector.Run();
            Step();
        }
    }

    public void Step()
    {
        Clock.Pass(TimeSpan.FromSeconds(GameClock.StepSeconds));
        Scene.Step();
        Stepped?.Invoke();
    }

    /// <summary>Clicks in the middle of a node; it fails where something else would take the click.</summary>
    public void Click(Node node)
    {
        var at = MiddleOf(node);
        var hit = Scene.Input.HitTest(at);
        if (hit is null || !node.Everything().Contains(hit) && !hit.Everything().Contains(node))
            throw new InvalidOperationException($"{node.GetType().Name} '{node.Name}' can't be clicked: {hit?.GetType().Name ?? "nothing"} '{hit?.Name}' is there.");
        ClickAt(at);
    }

    /// <summary>Clicks where a node is, whatever lies over it.</summary>
    public void ClickAt(Node node) => ClickAt(MiddleOf(node));

    /// <summary>Clicks in one place again and again, whatever comes to lie there.</summary>
    public void ClickOn(Node node, int times, double pause)
    {
        var at = MiddleOf(node);
        for (int click = 0; click < times; click++)
        {
            ClickAt(at);
            Run(pause);
        }
    }

    /// <summary>Holds the mouse down on a node for a while.</summary>
    public void Hold(Node node, double seconds)
    {
        Scene.Input.PointerDown(MiddleOf(node));
        Run(seconds);
        Scene.Input.PointerUp(MiddleOf(node));
        Step();
    }

    public void Type(string text)
    {
        Scene.Input.Text(text);
        Step();
    }

    public void Press(Key key, bool shift = false, bool command = false)
    {
        Scene.Input.KeyDown(new(key, shift, command));
        Scene.Input.KeyUp(key);
        Step();
    }

    /// <summary>Holds a key down for a while.</summary>
    public void Hold(Key key, double seconds)
    {
        Scene.Input.KeyDown(new(key));
        Run(seconds);
        Scene.Input.KeyUp(key);
        Step();
    }

    /// <summary>The regular word of the server comes, with what has turned and what is new.</summary>
    public void Heartbeat()
    {
        ZtServerAction.Ins.game_main_check_all_doing(ZtGameSetting.GMCK_JUST_DOING);
        Run(.1);
    }

    public T Find<T>(string? name = null) where T : Node => Scene.Root.Find<T>(name);

    /// <summary>What a player would see in a window of this size.</summary>
    public SKImage Picture(int width = 1920, int height = 1080)
    {
        Scene.View.Fit(width, height);
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        Scene.Draw(surface.Canvas);
        return surface.Snapshot();
    }

    public void SavePicture(string file, int width = 1920, int height = 1080)
    {
        using var picture = Picture(width, height);
        using var data = picture.Encode(SKEncodedImageFormat.Png, 90);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    public void Dispose() => Game.Dispose();

    void ClickAt(SKPoint at)
    {
        Scene.Input.PointerDown(at);
        Scene.Input.PointerUp(at);
        Step();
    }

    SKPoint MiddleOf(Node node)
    {
        Scene.Settle();
        var box = node.BoundsOnCanvas;
        return new(box.MidX, box.MidY);
    }
}
