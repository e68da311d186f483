using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Roulette;

/// <summary>Prizes around an owl, with a lamp at each. The wheel stands still, the light runs, and the owl's eyes follow it.</summary>
sealed class LampWheel : Node
{
    /// <summary>Its width; the rim is a little smaller, so that its shadow has room.</summary>
    public const float Across = 770;

    const float Middle = Across / 2, Rim = 374, Fields = 325, Lamps = 350, PrizeAt = 233, Bulb = 13, Stud = 5.5f, Hub = 116, SwellSeconds = .3f, Swollen = 1.25f;

    /// <summary>How brightly a lamp shines, and those that the light has just left.</summary>
    static readonly float[] Afterglow = [1, .6f, .3f];

    readonly Painting _wheel, _light;
    readonly Node _prizes = new() { Fills = true };
    readonly OwlFace _owl = new(Hub) { Pin = new(.5f, .5f) };
    SKColor[] _colors = [];

    public LampWheel()
    {
        Width = Height = Across;
        _wheel = Add(new Painting(PaintWheel, 20) { Fills = true, Line = 5 });
        _light = Add(new Painting(PaintLight, 40) { Fills = true });
        Add(_prizes);
        Add(_owl);
    }

    public int Count => _colors.Length;

    /// <summary>The field on which the light stands.</summary>
    public int Lit
    {
        get;
        set
        {
            field = value;
            _owl.IsGlad = false;
            _owl.Look(Point(value, 1) - Point(0, 0));
            _light.PaintAnew();
        }
    }

    public void Step() => Lit = (Lit + 1) % Count;

    public void Show(IReadOnlyList<WheelField> fields)
    {
        var rarest = fields.MinBy(static field => field.Weight);
        _colors = [.. fields.Select(field => field == rarest ? Style.Honey : ColorOf(field))];
        _prizes.DestroyKids();
        for (int i = 0; i < fields.Count; i++) _prizes.Add(PrizeOf(fields[i], Point(i, PrizeAt)));
        _wheel.PaintAnew();
        Lit = 0;
    }

    /// <summary>The light has come to its end: the prize swells, and the owl is glad.</summary>
    public void Rejoice()
    {
        _owl.IsGlad = true;
        var prize = _prizes.Kids[Lit];
        prize.ScaleTo(Swollen, SwellSeconds, Ease.OutBack).Then(() => prize.ScaleTo(1, SwellSeconds));
    }

    protected override void OnHidden()
    {
        foreach (var prize in _prizes.Kids)
        {
            prize.KillTweens();
            prize.Scale = 1;
        }
    }

    static SKColor ColorOf(WheelField field) => field.Prize is not { } prize ? Style.Idle : GoodsAmount.Of(prize)?.Kind switch
    {
        GoodsType.SoulKey or GoodsType.GoldKey or GoodsType.MineKey or GoodsType.LandOfTrialsKey or GoodsType.DiceDungeonKey or GoodsType.ExploreKey => Style.Mint,
        GoodsType.Dice => Style.Violet,
        _ => RewardLook.Of(prize).Ground,
    };

    static Column PrizeOf(WheelField field, SKPoint at)
    {
        const float Wide = 150, Tall = 108;
        var look = field.Prize is { } prize ? RewardLook.Of(prize) : null;
        string count = field.Prize is { } goods && GoodsAmount.Of(goods) is { } amount ? Words.Amount(amount.Count) : look?.Count ?? "";
        return new Column
        {
            Width = Wide, Height = Tall, X = at.X - Wide / 2, Y = at.Y - Tall / 2, Items = Align.Center, Along = Align.Center,
            Content = [new IconView(look?.Icon ?? "", 68), Words.Plain(count, Style.HeadingLight, Align.Center)],
        };
    }

    /// <param name="place">Of a field; a half is the edge after it.</param>
    SKPoint Point(float place, float reach)
    {
        float angle = MathF.Tau * (Count == 0 ? 0 : place / Count) - MathF.PI / 2;
        return new(Middle + reach * MathF.Cos(angle), Middle + reach * MathF.Sin(angle));
    }

    void PaintWheel(Ink ink, SKSize size)
    {
        var canvas = ink.Canvas;
        canvas.DrawCircle(Middle, Middle + 14, Rim + 4, Pens.Blur(Colors.Ink.WithAlpha(140), 8));
        ink.Relief = 12;
        ink.Oval(Middle, Middle, Rim, Rim, Style.Plum);
        canvas.DrawCircle(Middle, Middle, Fields + 5, Pens.Fill(Style.PlumDeep));
        for (int i = 0; i < Count; i++)
        {
            PaintField(canvas, i, [_colors[i].Lit(.35f), _colors[i].Shaded(.12f), _colors[i].Shaded(.3f)]);
            PaintLamp(canvas, i, Bulb, Colors.Hex(0xB58A62));
            PaintLamp(canvas, i + .5f, Stud, Style.Honey);
        }
    }

    void PaintLight(Ink ink, SKSize size)
    {
        if (Count == 0) return;
        var (canvas, color) = (ink.Canvas, _colors[Lit]);
        PaintField(canvas, Lit, [SKColors.White, color.Lit(.55f), color.Lit(.2f)]);
        using (var edge = Field(Lit))
        {
            canvas.DrawPath(edge, Pens.Stroke(Style.StarLit, 10));
            canvas.DrawPath(edge, Pens.Stroke(SKColors.White, 3.5f));
        }
        for (int behind = 0; behind < Afterglow.Length; behind++)
        {
            float light = Afterglow[behind];
            var lamp = Point(Lit - behind, Lamps);
            ink.Glow(lamp.X, lamp.Y, 56 * light + 12, Style.StarLit.Faded(light));
            PaintLamp(canvas, Lit - behind, Bulb, Colors.Mix(Colors.Hex(0xB58A62), Style.Glare, light));
        }
    }

    void PaintField(SKCanvas canvas, int field, SKColor[] colors)
    {
        using var shape = Field(field);
        using var paint = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(Middle, Middle), Fields, colors, [.2f, .7f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawPath(shape, paint);
        canvas.DrawPath(shape, Pens.Stroke(Style.PlumDeep, 5));
    }

    void PaintLamp(SKCanvas canvas, float place, float radius, SKColor color)
    {
        var at = Point(place, Lamps);
        canvas.DrawCircle(at, radius + 3, Pens.Fill(Style.PlumDeep));
        canvas.DrawCircle(at, radius, Pens.Fill(color));
        canvas.DrawCircle(at.X - radius * .25f, at.Y - radius * .35f, radius * .3f, Pens.Fill(SKColors.White.WithAlpha(190)));
    }

    SKPath Field(int field)
    {
        float each = 360f / Count;
        var path = new SKPathBuilder();
        path.MoveTo(Middle, Middle);
        path.ArcTo(SKRect.Create(Middle - Fields, Middle - Fields, 2 * Fields, 2 * Fields), (field - .5f) * each - 90, each, false);
        path.Close();
        return path.Detach();
    }
}
