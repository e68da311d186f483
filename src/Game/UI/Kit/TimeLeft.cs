using Tarnwick.Art.Icons;

namespace Tarnwick.Game.UI;

/// <summary>A clock, and how long something still lasts or takes to begin.</summary>
public sealed class TimeLeft : Panel
{
    static readonly string TimeOnPaper = Words.Coloured($"<size={Style.Body}>{{0}}</size>", Style.Text);

    /// <param name="sentence">A term with a place for the time, in one line or two: "New missions in {0}". Without it the time stands alone.</param>
    /// <param name="inTitle">In a title bar or on a picture: light, on a dark pill.</param>
    public TimeLeft(Func<long> secondsLeft, string? sentence = null, bool inTitle = false) : base(inTitle ? Style.Pill : Surface.None)
    {
        Height = 44;
        Pad = inTitle ? new(8, 4, 16, 4) : default;
        Countdown = inTitle
            ? new(secondsLeft, Style.BodyLight, Align.Start, sentence)
            : new(secondsLeft, sentence is null ? Style.BodyText : Style.NoteText, Align.Start, sentence) { TimeMarkup = TimeOnPaper };
        Add(new Row { Gap = 8, Content = [new IconView(Icon.Clock, 34), Countdown] });
    }

    /// <summary>A term that stands there while no time is left, or none is known.</summary>
    public string AtZero { init => Countdown.AtZero = value; }

    public CountdownLabel Countdown { get; }
}
