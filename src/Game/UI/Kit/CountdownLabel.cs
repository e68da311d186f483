namespace Tarnwick.Game.UI;

/// <summary>Time left, written anew only when its text changes: days and hours, hours and minutes, then every second.</summary>
public sealed class CountdownLabel(Func<long> secondsLeft, TextStyle style, Align align = Align.Center) : Node
{
    readonly Label _label = new(style, align) { Fills = true, Plain = true };
    long _shown = long.MinValue;

    public event Action? RanOut;

    public static string Write(long seconds) => seconds switch
    {
        <= 0 => "0:00",
        < 3600 => $"{seconds / 60}:{seconds % 60:00}",
        < 86400 => $"{seconds / 3600}:{seconds / 60 % 60:00}:{seconds % 60:00}",
        _ => $"{seconds / 86400}d {seconds / 3600 % 24}h",
    };

    protected override void OnWake() => Add(_label);

    protected override SKSize MeasureContent(SKSize room) => _label.IsInScene ? _label.Measure(room) : SKSize.Empty;

    protected override void OnFrame()
    {
        long left = Math.Max(0, secondsLeft());
        if (left == _shown) return;
        bool ended = left == 0 && _shown > 0;
        _shown = left;
        _label.Text = Write(left);
        if (ended) RanOut?.Invoke();
    }
}
