using Tarnwick.Art.Hand;

namespace Tarnwick.Game.UI;

/// <summary>One step of the <see cref="Podium"/>, with who has won it.</summary>
sealed class PodiumStep : Button
{
    const float Lid = 36, Slant = 18, HopHeight = 30, HopSeconds = .14f;

    /// <summary>A leaf of the laurel, upright.</summary>
    const string Leaf = "M0,-11 C7,-5 7,5 0,11 C-7,5 -7,-5 0,-11Z";

    readonly int _place;
    readonly SKColor _metal;
    readonly LivingFigure _she;
    readonly Label _name, _score = new(Style.BodyLight, Align.Center) { Name = "score", Plain = true };
    RankLine _line;

    public PodiumStep(int place, SKColor metal, float width, float height, float zoom) : base(Surface.None)
    {
        (_place, _metal) = (place, metal);
        (Width, Height) = (width, height);
        Name = $"place {place}";
        Clicked += () => _line.Copy();
        _name = new Label(place == 1 ? Style.TitleLight : Style.HeadingLight, Align.Center) { Name = "name", Plain = true };
        _she = new LivingFigure(zoom: zoom) { CastsShadow = true, Pin = new(.5f, 0, 0, Slant + 4) };
        Add(new Painting(Paint, 6) { Fills = true });
        Add(new Column { Width = width - 16, Pin = new(.5f, 0, 0, Laurel + 36), Content = [_name, _score] });
        Add(_she);
    }

    /// <summary>How far below its edge the laurel has its middle.</summary>
    float Laurel => _place switch { 1 => 92, 2 => 80, _ => 74 };

    /// <returns>Whether somebody else stands there now.</returns>
    public bool Show(RankLine line)
    {
        bool isNew = line != _line;
        _line = line;
        _she.Who = line.Heroine < 0 ? "" : $"{line.Heroine}_Illust";
        _name.Text = line.Who;
        _score.Text = line.Score;
        return isNew;
    }

    public void Rise(float after, float seconds)
    {
        if (!IsLive) return;
        this.KillTweens();
        ShiftY = Height;
        this.ShiftTo(0, Height, after).Then(() => this.ShiftTo(0, 0, seconds, Ease.OutBack).Then(Hop));
    }

    public void Laugh(float seconds) => _she.Shown?.PlayOnce("happy", seconds);

    protected override void OnHidden()
    {
        this.KillTweens();
        ShiftY = 0;
        base.OnHidden();
    }

    void Hop() => _she.ShiftTo(0, -HopHeight, HopSeconds, Ease.OutQuad).Then(() => _she.ShiftTo(0, 0, HopSeconds, Ease.InQuad));

    void Paint(Ink ink, SKSize size)
    {
        // it goes on below the edge, so that a rise that swings too far shows no gap
        float width = size.Width, foot = size.Height + Lid;
        ink.Relief = 0;
        ink.Shape(FormattableString.Invariant($"M0 {Lid}L{Slant} 0L{width - Slant} 0L{width} {Lid}Z"), _metal.Lit(.45f));
        ink.Relief = 8;
        ink.Shape(FormattableString.Invariant($"M0 {Lid}L{width} {Lid}L{width} {foot}L0 {foot}Z"), _metal);
        ink.Relief = 0;
        ink.Line = 2.5f;
        PaintLaurel(ink, width / 2);
        PaintNumber(ink.Canvas, width / 2);
    }

    void PaintLaurel(Ink ink, float middle)
    {
        const int Leaves = 6;
        const float Reach = 39;
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            for (int leaf = 0; leaf < Leaves; leaf++)
            {
                float angle = (leaf * 24 - 50) * MathF.PI / 180;
                float x = middle + side * MathF.Cos(angle) * Reach, y = Laurel + MathF.Sin(angle) * Reach * .9f;
                ink.At(x, y, side * (leaf * 24 - 20), 1, () => ink.Shape(Leaf, _metal.Lit(.55f)));
            }
    }

    void PaintNumber(SKCanvas canvas, float middle)
    {
        using var number = Lettering.Path($"{_place}", 7);
        canvas.Save();
        canvas.Translate(middle, Laurel - 2);
        canvas.Scale(1.9f);
        canvas.DrawPath(number, Pens.Stroke(Style.PlumDeep, 6));
        canvas.DrawPath(number, Pens.Fill(Style.White));
        canvas.Restore();
    }
}
