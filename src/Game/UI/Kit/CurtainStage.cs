using Tarnwick.Art.Hand;

namespace Tarnwick.Game.UI;

/// <summary>
/// A little stage in warm light where somebody waits to be called. When several could come, the curtain closes now and then
/// and the next one stands there.
/// </summary>
public sealed class CurtainStage : Node
{
    const float StageWidth = 580, Feet = 28, Floor = 200, Zoom = .74f, TurnSeconds = 8, ClosingSeconds = .3f, Fold = 48;
    const int Sparks = 20;

    readonly SKColor _color;
    readonly LivingFigure _she = new(zoom: Zoom) { Pin = new(.5f, 1, 0, -Feet) };
    readonly Painting _left, _right;
    IReadOnlyList<int> _heroines = [];
    int _now;
    float _stoodFor;

    /// <param name="cards">What stands before the curtain, at its foot.</param>
    public CurtainStage(SKColor color, params Node[] cards)
    {
        _color = color;
        Width = StageWidth;
        _left = new Painting(PaintCloth) { Width = StageWidth / 2, Pivot = default, Active = false };
        _right = new Painting(PaintCloth) { Width = StageWidth / 2, Pivot = default, X = StageWidth, Active = false };
        Add(new Painting(PaintStage) { Fills = true });
        Add(new Node { Fills = true, Clips = true, Content = [_she, _left, _right, new Painting(PaintCurtain) { Fills = true, Line = 3.6f }] });
        Add(new Column { Fills = true, Pad = new(14), Gap = 10, Along = Align.End, Content = cards });
    }

    /// <summary>Who could be called.</summary>
    public IReadOnlyList<int> Heroines
    {
        get => _heroines;
        set
        {
            if (_heroines.SequenceEqual(value)) return;
            _heroines = value;
            _now = 0;
            Call();
        }
    }

    protected override void OnFrame()
    {
        _stoodFor += Scene.Clock.RealDelta;
        if (_heroines.Count < 2 || _stoodFor < TurnSeconds) return;
        _now = (_now + 1) % _heroines.Count;
        _stoodFor = 0;
        Draw(0, 1).Then(() =>
        {
            Call();
            Draw(1, 0);
        });
    }

    protected override void OnHidden()
    {
        this.KillTweens();
        Close(0);
        _stoodFor = 0;
    }

    protected override void LayOut(SKRect room)
    {
        _left.Height = _right.Height = room.Height;
        base.LayOut(room);
    }

    SKColor Cloth => Colors.Mix(_color, Style.Plum, .25f);

    void Call() => _she.Who = _heroines.Count > 0 ? $"{_heroines[_now]}_Illust" : "";

    Tween Draw(float from, float to) => this.Change(ClosingSeconds, Ease.OutQuad, () => t => Close(from + (to - from) * t));

    void Close(float share)
    {
        _left.Active = _right.Active = share > 0;
        (_left.ScaleX, _right.ScaleX) = (share, -share);
    }

    void PaintStage(Ink ink, SKSize size)
    {
        var heart = new SKPoint(size.Width / 2, size.Height * .36f);
        var (far, near) = (Colors.Mix(Style.PlumDeep, _color, .4f), Colors.Mix(Style.Coral, _color, .35f).Lit(.3f));
        SKColor[] evening = [Style.Ray.WithAlpha(255), near.Lit(.4f), near, far];
        Radiance.Fill(ink.Canvas, SKRect.Create(size), heart, size.Height * .74f, evening, [0, .3f, .62f, 1]);
        using (var beams = Beams.Around(heart, size.Height, 14, .19f, .19f, turned: .22f))
            Radiance.Glow(ink.Canvas, beams, heart, size.Height * .67f, Style.Glare.WithAlpha(120));
        for (int i = 0; i < Sparks; i++)
            ink.Glint(30 + i * 97 % (size.Width - 60), 60 + i * 173 % (size.Height * .6f), 6.6f + i % 4 * 3.5f, Style.Glare.WithAlpha(230));
        ink.Oval(size.Width / 2, size.Height - Floor, 250, 50, Colors.Mix(Style.Plum, _color, .4f));
        ink.Oval(size.Width / 2, size.Height - Floor - 14, 250, 50, near.Lit(.55f));
    }

    /// <summary>Tied back at both sides.</summary>
    void PaintCurtain(Ink ink, SKSize size)
    {
        ink.At(size.Width / 2, 0, 0, 1, () => ink.Twice(() => ink.At(-size.Width / 2, 0, 0, 1, () =>
        {
            ink.Shape("M-20,-20 L96,-20 C104,150 84,300 30,420 C18,452 -4,470 -20,474Z", Cloth);
            ink.Stroke("M34,40 C38,180 22,300 -6,400 M66,40 C72,170 58,290 16,400", Cloth.Shaded(.35f), 4);
            ink.Shape("M-10,408 C18,414 34,404 44,388 L56,398 C44,426 16,438 -10,434Z", Style.Honey);
        })));
    }

    void PaintCloth(Ink ink, SKSize size)
    {
        Ramp.Fill(ink.Canvas, SKRect.Create(size), 0, Cloth.Lit(.1f), Cloth.Shaded(.2f));
        for (float x = Fold; x <= size.Width; x += Fold) ink.Canvas.DrawLine(x, 0, x, size.Height, Pens.Stroke(Cloth.Shaded(.35f), 4));
    }
}
