namespace Tarnwick.Game.UI;

/// <summary>Time left: days and hours, below a day to the second. Resting on days tells the seconds too.</summary>
public sealed class CountdownLabel : Node
{
    const long Day = 86400;

    readonly Func<long> _secondsLeft;
    readonly Label _label;
    readonly string? _sentence;
    long _shown = long.MinValue;

    /// <param name="sentence">A term with a place for the time: "Ends in {0}".</param>
    public CountdownLabel(Func<long> secondsLeft, TextStyle style, Align align = Align.Center, string? sentence = null)
    {
        _secondsLeft = secondsLeft;
        _sentence = sentence;
        _label = Add(new Label(style, align) { Fills = true });
    }

    public event Action? RanOut;

    /// <summary>Puts the time into a look of its own inside its sentence.</summary>
    public string TimeMarkup { get; init; } = "{0}";

    /// <summary>A term for when no time is left, or none is known as yet.</summary>
    public string? AtZero { get; set; }

    bool ToTheSecond { get; init; }

    public static string Write(long seconds) => seconds switch
    {
        <= 0 => "0:00",
        < 3600 => $"{seconds / 60}:{seconds % 60:00}",
        < Day => $"{seconds / 3600}:{seconds / 60 % 60:00}:{seconds % 60:00}",
        _ => TextTable.Fill(TD.Text("Kit/Days"), seconds / Day, seconds / 3600 % 24),
    };

    protected override SKSize MeasureContent(SKSize room) => _label.Measure(room);

    protected override void OnShown() => Refresh();

    protected override void OnFrame() => Refresh();

    void Refresh()
    {
        long left = Math.Max(0, _secondsLeft());
        if (left == _shown) return;
        bool ended = left == 0 && _shown > 0;
        _shown = left;
        string time = ToTheSecond ? WriteExactly(left) : Write(left);
        if (left == 0 && AtZero != null) _label.Term = AtZero;
        else if (_sentence is null) (_label.Term, _label.Text) = (null, time);
        else (_label.Term, _label.Values) = (_sentence, [TextTable.Fill(TimeMarkup, time)]);
        Tip = left >= Day && !ToTheSecond ? Explain : null;
        if (ended) RanOut?.Invoke();
    }

    static string WriteExactly(long seconds) =>
        TextTable.Fill(TD.Text("Kit/DaysToSeconds"), seconds / Day, seconds / 3600 % 24, seconds / 60 % 60, seconds % 60);

    Panel Explain() => new(Style.Bubble)
    {
        Pad = new(18, 10),
        Content = [new CountdownLabel(_secondsLeft, Style.BodyText) { ToTheSecond = true }],
    };
}
