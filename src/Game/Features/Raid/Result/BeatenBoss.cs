using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>A boss who looks over the edge of a window, sees stars, and waves a white flag.</summary>
sealed class BeatenBoss : Node
{
    const float Rising = .45f, Depth = 190, Fading = .3f, SwaysBy = 2.2f, SwaySeconds = 3.4f, FlagAfter = .3f;
    const int Stars = 5;
    const float StarSize = 38, RoundSeconds = 3.6f, RoundWide = 150, RoundTall = 26, RoundAbove = 106;

    /// <summary>Where the head is, from the middle of the edge.</summary>
    const float Across = 236, Above = 92;

    readonly Node _body, _flag;
    readonly IconView[] _stars = [.. Enumerable.Range(0, Stars).Select(static _ => new IconView(Icon.Star, StarSize))];
    float _time;

    public BeatenBoss(RaidBoss boss)
    {
        Width = Height = 0;
        var (x, y, zoom) = HeadOf(boss);
        _body = new Node
        {
            X = Across,
            Y = -Above,
            Width = 0,
            Height = 0,
            Content = [new LivingFigure(boss.Figure!, zoom) { X = -x * zoom, Y = -y * zoom }, new Painting(PaintPlaster, 60) { Width = 0, Height = 0, X = 44, Y = -46 }, .. _stars],
        };
        _flag = new Painting(PaintFlag, 240) { X = 434, Y = 20, Width = 0, Height = 0, Line = 5 };
        Add(_body);
        Add(_flag);
    }

    /// <summary>In the figure's own units, and how large it is to be.</summary>
    static (float X, float Y, float Zoom) HeadOf(RaidBoss boss) => boss.Number switch
    {
        1 => (-250, -720, .6f),
        2 => (-230, -710, .6f),
        4 => (10, -745, .72f),
        _ => (10, -720, .72f),
    };

    public void Rise(Moment moment, float at) =>
        moment.Play(at, Rising, t => Raise(_body, t))
            .Play(at + FlagAfter, Rising, t => Raise(_flag, t))
            .Once(at + FlagAfter, static () => SoundManager.instance.Play("Sounds/SFX/Click (10)"));

    /// <summary>What isn't hidden behind the window must not be seen before.</summary>
    static void Raise(Node part, float t) => (part.ShiftY, part.Alpha) = (Depth * (1 - Ease.OutBack(t)), Math.Min(1, t / Fading));

    protected override void OnFrame()
    {
        _time += Scene.Clock.RealDelta;
        float sway = MathF.Sin(_time * MathF.Tau / SwaySeconds);
        (_body.Rotation, _flag.Rotation) = (SwaysBy * sway, -2 * SwaysBy * sway);
        for (int i = 0; i < Stars; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * (_time / RoundSeconds + i / (float)Stars));
            (_stars[i].ShiftX, _stars[i].ShiftY, _stars[i].Scale) = (RoundWide * cos, RoundTall * sin - RoundAbove, .8f + .2f * sin);
            _stars[i].Order = sin < 0 ? -1 : 1;
        }
    }

    static void PaintPlaster(Ink ink, SKSize size) => ink.At(0, 0, 32, 1, () =>
    {
        ink.Shape("M-26,-10 L26,-10 A10,10 0 0 1 26,10 L-26,10 A10,10 0 0 1 -26,-10Z", Style.Honey.Lit(.55f));
        ink.Dot(-4, -3, 2, 2, Style.Honey.Shaded(.2f));
        ink.Dot(4, 3, 2, 2, Style.Honey.Shaded(.2f));
    });

    static void PaintFlag(Ink ink, SKSize size)
    {
        ink.Wire("M0,40 L0,-190", Style.Honey.Shaded(.4f), 12);
        ink.Shape("M4,-186 C40,-206 70,-166 124,-184 L124,-92 C70,-74 40,-114 4,-94Z", Style.White);
        ink.Dot(46, -150, 5, 6, Style.Text);
        ink.Dot(82, -148, 5, 6, Style.Text);
        ink.Stroke("M50,-118 Q64,-134 80,-116", Style.Text, 5);
    }
}
