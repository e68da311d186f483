namespace Tarnwick.Engine;

/// <summary>Words as a shape to paint with, where they are a picture rather than a text.</summary>
public static class WordShape
{
    /// <summary>It begins at 0,0 on its baseline.</summary>
    public static SKPath Of(string word, float size, string language)
    {
        var shape = new SKPathBuilder();
        float x = 0;
        foreach (var rune in word.EnumerateRunes())
        {
            var font = Faces.For(rune.Value, language, bold: true).At(size);
            using var letter = font.GetTextPath($"{rune}");
            shape.AddPath(letter, x, 0);
            x += font.MeasureText($"{rune}");
        }
        return shape.Detach();
    }
}
