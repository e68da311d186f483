namespace Tarnwick.Game.UI;

/// <summary>The inside of a window that asks: the question, and its answers below.</summary>
public sealed class QuestionFrame : Column
{
    public QuestionFrame(Label question, params Button[] answers)
    {
        Gap = Style.Margin;
        Add(question.Growing());
        Add(new Row { Gap = Style.Gap, Along = Align.Center, Content = answers });
    }

    /// <summary>The main answer stands first.</summary>
    public static Button Answer(string term, Action chosen, bool isMain = false) =>
        Buttons.Make(term, isMain ? Style.Honey : Style.Sky, chosen).Named(isMain ? "main" : "other").Sized(240, Buttons.Height);
}
