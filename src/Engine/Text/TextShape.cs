namespace Tarnwick.Engine;

/// <summary>
/// What decides how a text is laid out. Colours don't, so that one layout serves all of them.
/// </summary>
/// <param name="Width">Lines are broken at this width; infinity keeps one line for each of the text's own.</param>
/// <param name="MostLines">Further lines are cut with an ellipsis; 0 is any number.</param>
/// <param name="Even">Makes the lines about equally long, which reads better in the middle of a box.</param>
/// <param name="Plain">Shows markup as it is written: for what players type.</param>
public readonly record struct TextShape(
    string Text, float Size, bool Bold = true, float LineHeight = 1.25f,
    float Width = float.PositiveInfinity, int MostLines = 0, bool Even = false, bool Plain = false);
