using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters;

/// <summary>One creature: how it is built, its colours, its temper and what sets it apart.</summary>
public sealed record Creature(Plan Plan, uint Main, uint Accent, Mood Mood = Mood.Sly,
    Marking Marking = Marking.None, Topping Topping = Topping.None, uint Worn = 0)
{
    public Body In(int tint) => Plan(Coat.Of(Main, Accent).Tinted(tint));

    /// <summary>All of it in one picture. Hurt, it flinches and flares up.</summary>
    public void Draw(SKCanvas canvas, int tint, Eyes eyes, bool toRight = false)
    {
        var body = In(tint);
        var ink = Pen(canvas);
        canvas.Save();
        if (toRight) canvas.Scale(-1, 1);
        canvas.Translate(0, -body.Lift);
        if (eyes == Eyes.Hurt) Flinch(canvas, body);
        body.Behind?.Draw(ink);
        DrawTrunk(ink, body, eyes);
        body.Before?.Draw(ink);
        if (eyes == Eyes.Hurt) canvas.Restore();
        canvas.Restore();
    }

    public void DrawTrunk(Ink ink, Body body, Eyes eyes)
    {
        using var hide = SKPath.ParseSvgPathData(body.Hide);
        body.Under?.Invoke(ink);
        ink.Shape(hide, body.Color);
        Markings.Draw(ink, hide, Marking, MarkingColor(body.Color));
        body.Over?.Invoke(ink);
        MonsterFace.Draw(ink, body, Mood, eyes);
        Toppings.Draw(ink, body.Crown, Topping, Worn == 0 ? Colors.Hex(Accent) : Colors.Hex(Worn));
    }

    /// <param name="isFine">For creatures that are shown larger than in a fight.</param>
    public static Ink Pen(SKCanvas canvas, bool isFine = false) => new(canvas) { Line = isFine ? 2.1f : 3.6f, Relief = isFine ? 5 : 6 };

    /// <summary>Lays light over whatever is drawn until the canvas is restored.</summary>
    public static void Flare(SKCanvas canvas)
    {
        using var brighter = SKColorFilter.CreateColorMatrix([.72f, 0, 0, 0, .30f, 0, .72f, 0, 0, .27f, 0, 0, .72f, 0, .25f, 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ColorFilter = brighter };
        canvas.SaveLayer(paint);
    }

    static void Flinch(SKCanvas canvas, Body body)
    {
        Flare(canvas);
        canvas.RotateDegrees(7, 0, -body.Lift);
        canvas.Scale(1.04f, .95f);
    }

    SKColor MarkingColor(SKColor hide) => Marking switch
    {
        Marking.Cap => Colors.Hex(0xF6FBFF),
        Marking.Cracks => Colors.Hex(0xFFB04A),
        Marking.Stripes => hide.Shaded(.5f).WithAlpha(190),
        Marking.Patch => hide.Lit(.6f),
        _ => hide.Lit(.5f).WithAlpha(200),
    };
}
