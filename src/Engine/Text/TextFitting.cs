namespace Tarnwick.Engine;

/// <summary>Makes texts fit their boxes, in whatever language: smaller first, and only at last with broken words or cut.</summary>
public static class TextFitting
{
    /// <summary>The least share of its size that a text shrinks to.</summary>
    const float Smallest = .6f;

    /// <summary>Sizes are whole halves, so that few typefaces are needed.</summary>
    const float Step = .5f;

    public static TextLayout Fit(this TextSetter setter, TextShape shape, SKSize box, bool wraps) =>
        wraps ? FitLines(setter, shape, box) : FitWidth(setter, shape, box.Width);

    static TextLayout FitWidth(TextSetter setter, TextShape shape, float width)
    {
        var layout = setter.LayOut(shape);
        if (layout.Width <= width + 1) return layout;
        float size = MathF.Floor(shape.Size * width / layout.Width / Step) * Step, least = LeastSize(shape);
        if (size >= least) return setter.LayOut(shape with { Size = size });
        return setter.LayOut(shape with { Size = least, Width = width, MostLines = layout.Lines });
    }

    static TextLayout FitLines(TextSetter setter, TextShape shape, SKSize box)
    {
        float least = LeastSize(shape);
        shape = shape with { Width = box.Width + 1 };
        TextLayout? broken = null;
        while (true)
        {
            var layout = setter.LayOut(shape);
            if (layout.Lines == 1 || layout.Height <= box.Height + 1)
            {
                if (!layout.IsBroken) return layout;
                broken ??= layout;
            }
            if (shape.Size <= least) break;
            shape = shape with { Size = shape.Size - Step * 2 };
        }
        return broken ?? setter.LayOut(shape with { MostLines = Math.Max(1, (int)(box.Height / shape.Size / shape.LineHeight)) });
    }

    static float LeastSize(TextShape shape) => MathF.Ceiling(shape.Size * Smallest);
}
