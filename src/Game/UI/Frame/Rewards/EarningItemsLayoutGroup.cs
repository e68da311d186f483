namespace Tarnwick.Game.UI;

/// <summary>
/// The goods that have just come in, at most five kinds, the newest first. More of a kind that still shows is added to its
/// line. A screen shows them; nothing waits for that.
/// </summary>
public sealed class EarningItemsLayoutGroup
{
    public const int Most = 5;
    public const double Seconds = 1;

    readonly List<Line> _lines = new(Most + 1);
    readonly GameClock _clock = RunningGame.Current.Get<Scene>().Clock;

    /// <summary>An icon, an amount, and when the last of it came in.</summary>
    public readonly record struct Line(string Icon, double Count, double At);

    public static EarningItemsLayoutGroup instance => RunningGame.Current.Get<EarningItemsLayoutGroup>();

    public IReadOnlyList<Line> Lines => _lines;

    /// <summary>Grows with each change, for those who show it.</summary>
    public int Changes { get; private set; }

    public void AddItem(string resourcePath, double count)
    {
        Changes++;
        double now = _clock.RealTime;
        for (int i = 0; i < _lines.Count; i++)
        {
            var line = _lines[i];
            if (line.Icon != resourcePath || now - line.At >= Seconds) continue;
            _lines[i] = new(resourcePath, line.Count + count, now);
            return;
        }
        _lines.Insert(0, new(resourcePath, count, now));
        if (_lines.Count > Most) _lines.RemoveAt(Most);
    }
}
