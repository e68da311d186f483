using Tarnwick.Art.Hand;

namespace Tarnwick.Art.Monsters.Bosses;

/// <summary>The raid's bosses as small round marks: "raidFace/RedDragon".</summary>
public sealed class RaidFaces : IPictureBook
{
    const string Root = "raidFace/";
    const float Side = 128, Radius = 56;

    /// <summary>Where the head is in the figure's units, how far it reaches, and what lies behind it.</summary>
    readonly record struct Head(Func<Figure> Boss, float X, float Y, float Reach, uint Behind);

    static readonly Dictionary<string, Head> Heads = new()
    {
        [Root + "RedDragon"] = new(RedDragon.Make, -270, -750, 250, 0x6A1E22),
        [Root + "BlackDragon"] = new(BlackDragon.Make, -262, -750, 235, 0x5A6488),
        [Root + "Necromancer"] = new(Necromancer.Make, -15, -735, 190, 0x6A5CC0),
        [Root + "IceEmpress"] = new(IceEmpress.Make, 5, -745, 200, 0x3E86D8),
    };

    public IEnumerable<string> Names => Heads.Keys;

    public Picture? Find(string name) => Heads.TryGetValue(name, out var head) ? Picture.Around(Side, Side, canvas => Paint(canvas, head)) : null;

    static void Paint(SKCanvas canvas, Head head)
    {
        var ink = new Ink(canvas) { Line = 5 };
        ink.Oval(0, 0, Radius, Radius, Colors.Hex(head.Behind));
        canvas.Save();
        using var inside = new SKRoundRect(new(-Radius, -Radius, Radius, Radius), Radius);
        canvas.ClipRoundRect(inside, antialias: true);
        canvas.Scale(Radius / head.Reach);
        canvas.Translate(-head.X, -head.Y);
        FigureFilm.Paint(canvas, head.Boss(), "idle", 0);
        canvas.Restore();
        canvas.DrawCircle(0, 0, Radius, Pens.Stroke(Colors.Ink, 6));
    }
}
