/*
 * Draws the stair of the seven-day missions: sky and moon, a guest in shadow, the clouds and the
 * player's figure climbing them. The constructor builds the scene once, with a CloudStep for each
 * entry in Places. Write then brings texts, steps, guest and figure up to date from SevenDayBook,
 * and has to be called again after a change there. Places and Stands belong together: stand n lies
 * by Places[n - 1], and stand 0 comes before the first step.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.SevenDays;

/// <summary>A stair of clouds. Each step pays, and in the moonlight at its top somebody waits whom nobody knows yet.</summary>
sealed class CloudStair : RoundedView
{
    const float Across = 720, MoonX = 456, MoonY = 176, Moon = 156, Zoom = .42f, HopSeconds = .4f;
    const int Stars = 80;
    const string Shade = "87_Illust";

    static readonly (float X, float Y, float Size)[] Places = [(128, 706, 1.05f), (356, 762, 1.05f), (592, 716, 1.05f), (430, 540, 1.85f), (132, 420, 1.1f), (MoonX, 326, 1.7f)];

    /// <summary>Where she stands: before the first step, on each of them, and at last in the moonlight herself.</summary>
    static readonly SKPoint[] Stands = [new(242, 834), new(196, 720), new(270, 776), new(504, 730), new(330, 556), new(212, 432), new(MoonX, 300)];

    readonly CloudStep[] _steps;
    readonly Label _count = new(Style.DisplayLight) { Name = "count" }, _next = new(Style.BodyLight) { Name = "next" };
    readonly LivingFigure _she = new(zoom: Zoom) { CastsShadow = true };
    readonly Node _guest;
    /// <summary>
    /// -1 means not yet placed, so the first Write sets her down without a hop.
    /// </summary>
    int _stand = -1;

    public CloudStair() : base(18)
    {
        Width = Across;
        _guest = new Node
        {
            Width = Across,
            Height = 336,
            Clips = true,
            Content =
            [
                new Sprite { Picture = Shade, Color = Colors.Mix(Style.Plum, Style.Violet, .25f), Width = 480, Height = 704, X = MoonX - 240, Y = -4 },
                new Label("?", Style.RankLight with { Size = 130 }, Align.Center) { Plain = true, Width = 160, X = MoonX - 80, Y = 92 },
            ],
        };
        _steps = [.. Places.Select(static (place, step) => new CloudStep(step, place.Size, isLast: step == Places.Length - 1) { X = place.X, Y = place.Y })];
        // Listed from back to front: the sky first, she and the texts last, and the steps
        // backwards so that an earlier cloud lies over a later one.
        Content =
        [
            new Painting(PaintSky) { Fills = true },
            _guest,
            new Painting(PaintGround) { Fills = true, Line = 0 },
            .. _steps.Reverse(),
            _she,
            new Column { X = 24, Y = 18, Width = 330, Content = [_count, _next] },
        ];
    }

    public void Write()
    {
        var book = SevenDayBook.Ins;
        var steps = book.Steps;
        (_count.Term, _count.Values) = ("SevenDays/Count", [book.Claimed, book.Missions.Count]);
        // This counts by claimed missions, while steps.Claimed counts the steps' own rewards. With
        // goals of 3, 6 and 9 and 7 missions claimed, reached is 2 and the text gets 9 - 7 = 2;
        // that needs the goals in rising order.
        int reached = steps.Rows.Count(row => row.Goal <= book.Claimed);
        bool isOver = steps.Claimed == steps.Rows.Count;
        _next.Values = [reached < steps.Rows.Count ? steps.Rows[reached].Goal - book.Claimed : 0];
        _next.Term = isOver ? "SevenDays/AllDone" : steps.Waiting > 0 ? "SevenDays/GiftWaits" : "SevenDays/ToNext";
        _guest.Active = !isOver;
        foreach (var step in _steps) step.Write();
        // Set before Stand, which may return early, so a change of character shows even when she
        // stays where she is.
        _she.Who = $"{DB_PlayerGameData.Ins.equippedCharacter.Value}_idle";
        // The last stand is kept for when all rewards are taken; until then she goes no further
        // than index 5, even with the sixth goal reached.
        Stand(isOver ? Stands.Length - 1 : Math.Min(reached, Stands.Length - 2));
    }

    /// <summary>She hops to a step that is new.</summary>
    void Stand(int stand)
    {
        if (stand == _stand) return;
        bool hops = _stand >= 0;
        _stand = stand;
        // A hop still under way would otherwise go on pulling her to the old stand.
        _she.KillTweens();
        _she.Deed = stand == 0 ? "idle" : "cheer";
        if (hops) _she.MoveTo(Stands[stand].X, Stands[stand].Y, HopSeconds);
        else (_she.X, _she.Y) = (Stands[stand].X, Stands[stand].Y);
    }

    static void PaintSky(Ink ink, SKSize size)
    {
        SKColor[] colors =
        [
            Colors.Mix(Style.PlumDeep, Style.Violet, .4f), Colors.Mix(Style.Plum, Style.Violet, .7f),
            Colors.Mix(Style.Coral, Style.White, .35f), Style.Honey.Lit(.45f),
        ];
        using (var air = SKShader.CreateLinearGradient(default, new(0, size.Height), colors, [0, .34f, .7f, 1], SKShaderTileMode.Clamp))
        using (var sky = new SKPaint { IsDither = true, Shader = air })
            ink.Canvas.DrawRect(SKRect.Create(size), sky);
        // The fixed seed gives the same stars at each painting; one more draw inside the loop
        // would shift the stars after it.
        var random = new Random(5);
        for (int i = 0; i < Stars; i++)
        {
            float radius = 1 + 1.7f * random.NextSingle();
            ink.Dot(random.NextSingle() * size.Width, random.NextSingle() * 460, radius, radius, Style.White.WithAlpha((byte)random.Next(90, 230)));
        }
        ink.Glow(MoonX, MoonY, 380, Style.Ray);
        ink.Dot(MoonX, MoonY, Moon, Moon, Style.Ray.WithAlpha(255));
        foreach (var (x, y, crater) in new[] { (-74f, -60f, 21f), (96, 40, 15), (-104, 34, 11) }) ink.Dot(MoonX + x, MoonY + y, crater, crater, Style.Honey.WithAlpha(60));
    }

    static void PaintGround(Ink ink, SKSize size)
    {
        foreach (var (x, below, wide) in new[] { (40f, 4f, 1.5f), (250, -22, 1.7f), (480, -8, 1.6f), (690, 0, 1.5f) })
            CloudStep.Paint(ink, x, size.Height + 4 - below, wide, Style.Paper);
        for (int i = 0; i + 1 < Places.Length; i++) PaintStars(ink, i);
    }

    /// <summary>They lead from one step to the next.</summary>
    static void PaintStars(Ink ink, int step)
    {
        var ((fromX, fromY, _), (toX, toY, _)) = (Places[step], Places[step + 1]);
        // Three stars lie at .36, .5 and .64 of the way, but only two after step 2, where it
        // starts at .5. The sine bends their line upwards: halfway from step 0 to step 1 the
        // straight line is at y 734, and 734 + 14 - 50 gives 698.
        for (float way = step == 2 ? .5f : .36f; way < .75f; way += .14f)
            ink.At(fromX + (toX - fromX) * way, fromY + (toY - fromY) * way + 14 - 50 * MathF.Sin(way * MathF.PI), 0, .48f,
                () => ink.Patch("M0,-22 Q3,-3 22,0 Q3,3 0,22 Q-3,3 -22,0 Q-3,-3 0,-22Z", Style.Ray));
    }
}
