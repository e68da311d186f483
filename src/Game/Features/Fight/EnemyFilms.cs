using Tarnwick.Art.Monsters;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fight;

/// <summary>What an enemy does, baked into few images: it breathes, blinks, flinches, and lies limp in the air.</summary>
static class EnemyFilms
{
    public const int Breaths = 8, Blink = Breaths, Flash = Blink + 1, Hurt = Flash + 1, Corpse = Hurt + 2, Count = Corpse + 1;

    /// <summary>From the deepest breath to the shallowest: half a breath, played forth and back.</summary>
    public const float BreathSeconds = .924f;
    const float BreathFrom = .462f;

    /// <summary>When its eyes are closed.</summary>
    const float BlinkAt = 3.03f;

    static readonly SKColor Limp = Colors.Hex(0x40285A, 96), Aura = Colors.Hex(0xB04CFF, 190), AuraFoot = Colors.Hex(0xFF4A8A, 230);

    public static Film Of(FilmShelf films, string name, bool hasAura)
    {
        Figure? made = null;
        return films.Get(hasAura ? name + "*" : name, Count, number =>
        {
            var figure = made ??= GamePictures.Figure(name) ?? throw new InvalidOperationException($"No enemy looks like '{name}'.");
            return new(figure.Model.Box, SKPoint.Empty, canvas => Paint(canvas, figure, number, hasAura));
        });
    }

    /// <summary>The treasure chest once its time is up.</summary>
    public static Film OpenChest(FilmShelf films) => films.Get("open chest", 1, static _ =>
    {
        var chest = new MonsterPictures().Find("Sprites/Enemy/treasure/0_dead")!;
        return chest with { Paint = canvas =>
        {
            DrawShadow(canvas);
            chest.Paint(canvas);
        } };
    });

    /// <summary>Which image shows an enemy that nobody hits.</summary>
    public static int Idle(float seconds)
    {
        float part = seconds / BreathSeconds;
        int turn = (int)part, frame = (int)((part - turn) * Breaths);
        if (turn % 2 == 1) frame = Breaths - 1 - frame;
        return turn % 6 == 3 && frame is (4 or 5) ? Blink : frame;
    }

    static void Paint(SKCanvas canvas, Figure figure, int number, bool hasAura)
    {
        if (number == Corpse)
        {
            Tint.Paint(canvas, Limp, _ => FigureFilm.Paint(canvas, figure, "hit", 0));
            return;
        }
        if (hasAura) PaintAura(canvas, figure.Model.Box);
        DrawShadow(canvas);
        switch (number)
        {
            case Flash: Tint.Paint(canvas, SKColors.White.WithAlpha(60), _ => FigureFilm.Paint(canvas, figure, "hit", 0)); break;
            case >= Hurt: FigureFilm.Paint(canvas, figure, "hit", .06f + .09f * (number - Hurt)); break;
            case Blink: FigureFilm.Paint(canvas, figure, "idle", BlinkAt); break;
            default: FigureFilm.Paint(canvas, figure, "idle", BreathFrom + BreathSeconds * number / (Breaths - 1)); break;
        }
    }

    static void DrawShadow(SKCanvas canvas) => canvas.DrawOval(0, 2, 84, 15, Pens.Blur(Colors.Ink.WithAlpha(120), 4));

    static void PaintAura(SKCanvas canvas, SKRect box)
    {
        float radius = Math.Min(-box.Top / 1.9f, box.Width / 2);
        canvas.DrawCircle(0, -radius * .85f, radius, Pens.Glow(Aura, 0, -radius * .85f, radius));
        canvas.Save();
        canvas.Scale(1, .2f);
        canvas.DrawCircle(0, 0, radius, Pens.Glow(AuraFoot, 0, 0, radius));
        canvas.Restore();
    }
}
