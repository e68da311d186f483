using Tarnwick.Art.Hand;

namespace Tarnwick.Game.UI;

/// <summary>The first three as their leaders stand on the steps, under bunting and two dragons who are glad with them.</summary>
sealed class Podium : RoundedView
{
    public const int Places = 3;

    const float RiseSeconds = .3f, LaughSeconds = 8, GladSeconds = 1.4f;

    static readonly SKColor[] Evening = [Colors.Hex(0x5B4BA8), Colors.Hex(0xB96BB8), Colors.Hex(0xFF9C8A), Colors.Hex(0xFFD9A0)];

    static readonly SKColor[] Flags = [Style.Coral, Style.Honey, Style.Mint, Style.Sky, Style.Violet];

    readonly PodiumStep[] _steps =
    [
        new(1, Style.Gold, 272, 262, .425f) { Pin = new(.5f, 1) },
        new(2, Style.Silver, 264, 202, .4f) { Pin = new(.5f, 1, -266) },
        new(3, Style.Bronze, 264, 174, .4f) { Pin = new(.5f, 1, 266) },
    ];

    readonly PaperStrips _paper = new(free: 0);
    float _calm;

    public Podium()
    {
        Add(new Node
        {
            Fills = true,
            Keeps = true,
            Content =
            [
                new Painting(PaintSky) { Fills = true },
                new Rays { Width = 1100, Height = 1100, Pin = new(.5f, .3f), Alpha = .55f },
                new Painting(PaintBunting) { Fills = true },
            ],
        });
        Add(new LivingFigure("BX_pet_03", .5f) { Pin = new(0, 0, 66, 96) });
        Add(new LivingFigure("BX_pet_08", .5f) { Mirrored = true, Pin = new(1, 0, -76, 96) });
        foreach (int place in (ReadOnlySpan<int>)[2, 1, 0]) Add(_steps[place]);
        Add(_paper);
    }

    public void Show(ReadOnlySpan<RankLine> best)
    {
        bool isNew = false;
        for (int place = 0; place < Places; place++)
        {
            if (!_steps[place].Show(best[place])) continue;
            _steps[place].Rise((Places - 1 - place) * RiseSeconds, RiseSeconds);
            isNew = true;
        }
        if (isNew && best[0].Name != "") _paper.Fall();
    }

    protected override void OnFrame()
    {
        _calm += Scene.Clock.RealDelta;
        if (_calm < LaughSeconds) return;
        _calm = 0;
        _steps[0].Laugh(GladSeconds);
    }

    static void PaintSky(Ink ink, SKSize size) => Ramp.Fill(ink.Canvas, SKRect.Create(size), 0, Evening, [0, .35f, .7f, 1]);

    static void PaintBunting(Ink ink, SKSize size)
    {
        const int Count = 15;
        const float Edge = 94, Top = 46, Sag = 26;
        float length = size.Width - 2 * Edge;
        ink.Stroke(FormattableString.Invariant($"M{Edge} {Top}Q{size.Width / 2} {Top + Sag} {size.Width - Edge} {Top}"), Style.PlumDeep, 4);
        for (int i = 0; i < Count; i++)
        {
            float along = (i + .5f) / Count, turn = MathF.Atan2(2 * Sag * (1 - 2 * along), length) * 180 / MathF.PI;
            ink.At(Edge + length * along, Top + 2 * Sag * along * (1 - along), turn, .86f, () => ink.Shape("M-17,0 L17,0 L0,38Z", Flags[i % Flags.Length]));
        }
    }
}
