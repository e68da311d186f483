/*
 * Draws the wheel with its prizes and keeps the index of the lit field. Show has to come first,
 * since it builds the shape, the light and the prizes that Lit, Step and Rejoice rely on. Setting
 * Lit moves the light and turns the owl's eyes, and Step does so for the next field round. Where
 * the light ends is up to the caller, who then calls Rejoice.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Roulette;

/// <summary>Prizes around an owl, with a lamp at each. The wheel stands still, the light runs, and the owl's eyes follow it.</summary>
sealed class LampWheel : Node
{
    const float PrizeAt = 233, Stud = 5.5f, Hub = 116, SwellSeconds = .3f, Swollen = 1.25f;

    readonly OwlFace _owl = new(Hub) { Pin = new(.5f, .5f) };
    WheelShape _shape = new(1);
    Node[] _prizes = [];
    WheelLight? _light;

    public LampWheel() => Width = Height = WheelShape.Across;

    public int Count => _prizes.Length;

    /// <summary>The field on which the light stands.</summary>
    public int Lit
    {
        get;
        set
        {
            field = value;
            _light!.Stand(value);
            _owl.IsGlad = false;
            // Reach 1 less reach 0 leaves a direction of length 1, as Look expects; field 0 gives
            // (0, -1), so the owl looks up.
            _owl.Look(_shape.Point(value, 1) - _shape.Point(0, 0));
        }
    }

    /// <summary>
    /// Wraps at the end: of 10 fields, 9 is followed by 0.
    /// </summary>
    public void Step() => Lit = (Lit + 1) % Count;

    public void Show(IReadOnlyList<WheelField> fields)
    {
        // Of equal weights the first wins, and the comparison below is by reference, so a single
        // field turns honey.
        var rarest = fields.MinBy(static field => field.Weight);
        SKColor[] colors = [.. fields.Select(field => field == rarest ? Style.Honey : ColorOf(field))];
        // The owl is kept for the whole life of the wheel, so it must be out before the other kids
        // are destroyed. It goes back in last.
        _owl.Detach();
        DestroyKids();
        _shape = new WheelShape(fields.Count);
        Add(new Painting((ink, _) => PaintWheel(ink, colors), 20) { Fills = true, Line = 5 });
        _light = Add(new WheelLight(_shape, colors));
        _prizes = [.. fields.Select((field, i) => Add(PrizeOf(field, _shape.Point(i, PrizeAt))))];
        Add(_owl);
        Lit = 0;
    }

    /// <summary>The light has come to its end: the prize swells, and the owl is glad.</summary>
    public void Rejoice()
    {
        _owl.IsGlad = true;
        var prize = _prizes[Lit];
        // The prize is held in a local, so the one that swelled also shrinks back, even if Lit has
        // moved on in the meantime.
        prize.ScaleTo(Swollen, SwellSeconds, Ease.OutBack).Then(() => prize.ScaleTo(1, SwellSeconds));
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
        // An amount of goods goes first, then the count of the look; a field without a prize shows
        // no text.
        string count = field.Prize is { } goods && GoodsAmount.Of(goods) is { } amount ? Words.Amount(amount.Count) : look?.Count ?? "";
        return new Column
        {
            Width = Wide, Height = Tall, X = at.X - Wide / 2, Y = at.Y - Tall / 2, Items = Align.Center, Along = Align.Center,
            Content = [new IconView(look?.Icon ?? "", 68), Words.Plain(count, Style.HeadingLight, Align.Center)],
        };
    }

    void PaintWheel(Ink ink, SKColor[] colors)
    {
        var canvas = ink.Canvas;
        canvas.DrawCircle(WheelShape.Middle, WheelShape.Middle + 14, WheelShape.Rim + 4, Pens.Blur(Colors.Ink.WithAlpha(140), 8));
        ink.Relief = 12;
        ink.Oval(WheelShape.Middle, WheelShape.Middle, WheelShape.Rim, WheelShape.Rim, Style.Plum);
        canvas.DrawCircle(WheelShape.Middle, WheelShape.Middle, WheelShape.Fields + 5, Pens.Fill(Style.PlumDeep));
        // Each field gets a lamp at its middle and a smaller stud at the edge after it, so 10
        // fields make 20 around the rim.
        for (int i = 0; i < colors.Length; i++)
        {
            _shape.PaintField(canvas, i, [colors[i].Lit(.35f), colors[i].Shaded(.12f), colors[i].Shaded(.3f)]);
            WheelShape.PaintLamp(canvas, _shape.Point(i, WheelShape.Lamps), WheelShape.Bulb, WheelShape.Glass);
            WheelShape.PaintLamp(canvas, _shape.Point(i + .5f, WheelShape.Lamps), Stud, Style.Honey);
        }
    }
}
