namespace Tarnwick.Game.UI;

/// <summary>The goods that have just come in, at most five. A screen shows them for a second; nothing waits for that.</summary>
public sealed class EarningItemsLayoutGroup
{
    public const int Most = 5;

    readonly Line[] _lines = new Line[Most];
    readonly GameClock _clock = RunningGame.Current.Get<Scene>().Clock;

    /// <summary>An icon, an amount, and when it came in.</summary>
    public readonly record struct Line(string Icon, double Count, double At);

    public static EarningItemsLayoutGroup instance => RunningGame.Current.Get<EarningItemsLayoutGroup>();

    /// <summary>Lines so far; the newest is the one before.</summary>
    public int Added { get; private set; }

    /// <param name="back">0 is the newest.</param>
    public Line this[int back] => _lines[(Added - 1 - back) % Most];

    public void AddItem(string resourcePath, double count) => _lines[Added++ % Most] = new(resourcePath, count, _clock.RealTime);
}
