using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Shop;

/// <summary>The keeper of the shop behind her counter with a pack beside her, and a card below that tells more.</summary>
abstract class KeeperStall : RoundedView
{
    public const float StallWidth = 400;

    const string Keeper = "BX_pet_11_7";
    const float Roof = 96, Shelf = 176, Counter = 412, PlankStep = 50, FrontStep = 66.6f, TurnSeconds = 40;

    static readonly string[] Wares = [IconPictures.Name(Icon.Potion), "bx_box1", IconPictures.Name(Icon.Honey), IconPictures.Name(Icon.Tome)];

    readonly Column _card = new() { Fills = true, Pad = new(16, 12), Gap = 10 };

    protected KeeperStall()
    {
        Width = StallWidth;
        Add(new Painting(Paint) { Fills = true, Line = 3.5f });
        Add(new Row { X = 38, Y = Shelf - 56, Width = StallWidth - 76, Height = 60, Gap = 28, Content = Wares.Select(static ware => new IconView(ware, 60)) });
        Add(new Node { Width = StallWidth, Height = Counter, Clips = true, Content = [Glory] });
        Add(new LivingFigure(Keeper, 1.14f) { X = 122, Y = Counter + 6 });
        Add(Pack);
        Add(new Column { Fills = true, Content = [new Awning(Style.Coral, Roof)] });
        Add(new SpeechBubble(Says, Sides.Bottom, .12f) { X = 160, Y = 190, Width = 226, Pad = new(10, 12) });
        Add(new Column { Fills = true, Pad = new(18, Counter + 46, 18, 18), Content = [new Panel(Style.Card) { Grow = 1, Content = [_card] }] });
    }

    protected Rays Glory { get; } = new() { X = 92, Y = 130, Width = 420, Height = 420 };
    protected Sprite Pack { get; } = new() { X = 206, Y = Counter - 164, Width = 190, Height = 190 };
    protected Label Says { get; } = new(Style.BodyText, Align.Center) { Name = "says" };

    /// <summary>Fills the card.</summary>
    protected void Lay(params Node[] lines)
    {
        foreach (var line in lines) _card.Add(line);
    }

    protected override void OnFrame() => Glory.Rotation = (float)(Scene.Clock.RealTime / TurnSeconds % 1) * 360;

    static void Paint(Ink ink, SKSize size)
    {
        var (canvas, wood) = (ink.Canvas, Style.Bronze);
        Ramp.Fill(canvas, SKRect.Create(size.Width, Counter), 0, [wood.Shaded(.5f), wood.Lit(.25f)], [Roof / Counter, 1]);
        for (float x = PlankStep; x < size.Width; x += PlankStep) canvas.DrawLine(x, 0, x, Counter, Pens.Stroke(Ink.Outline(wood).WithAlpha(60), 3));
        ink.Glow(300, 330, 200, Style.Ray);
        ink.Shape($"M14,{Shelf} L386,{Shelf} L386,{Shelf + 12} L14,{Shelf + 12}Z", wood.Shaded(.3f));
        Ramp.Fill(canvas, new(0, Counter, size.Width, size.Height), 0, wood.Shaded(.35f), wood.Shaded(.7f));
        for (float x = FrontStep; x < size.Width; x += FrontStep) canvas.DrawLine(x, Counter, x, size.Height, Pens.Stroke(Ink.Outline(wood).WithAlpha(100), 3.5f));
        ink.Shape($"M-10,{Counter} L410,{Counter} L410,{Counter + 24} L-10,{Counter + 24}Z", wood.Lit(.1f));
    }
}
