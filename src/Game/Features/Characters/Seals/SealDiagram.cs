using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>The ten lines of a tier as beads on a string that light up one after the other.</summary>
sealed class SealDiagram : Panel
{
    const float Bead = 22, Swing = 34;

    static readonly SKColor[] Colours = [Style.Coral, Style.Sky, Style.Violet];

    readonly Node[] _places = [.. Enumerable.Range(0, ClassSeal.Lines).Select(static _ => new Node { Width = 1, Height = 1 })];
    CharacterClass _kind;
    int _lit;

    public SealDiagram() : base(Style.Hud)
    {
        Name = "diagram";
        foreach (var place in _places) Add(new Node { Fills = true, Content = [place] });
    }

    public void Show(CharacterClass kind, int lit)
    {
        Show(ref _kind, kind);
        Show(ref _lit, lit);
    }

    public void Flash(int bead) => FilmBurst.Play(_places[bead], "Prefabs/Job_lv_up0", .8f);

    protected override void OnResized()
    {
        base.OnResized();
        for (int i = 0; i < _places.Length; i++) (_places[i].X, _places[i].Y) = (At(i).X, At(i).Y);
    }

    protected override void Paint(SKCanvas canvas)
    {
        base.Paint(canvas);
        for (int i = 1; i < ClassSeal.Lines; i++) canvas.DrawLine(At(i - 1), At(i), Pens.Stroke(i < _lit ? Style.StarLit : Style.Plum, 6));
        for (int i = 0; i < ClassSeal.Lines; i++) DrawBead(canvas, At(i), i);
    }

    void DrawBead(SKCanvas canvas, SKPoint at, int bead)
    {
        var color = Colours[(int)_kind];
        bool isLit = bead < _lit;
        if (isLit) canvas.DrawCircle(at, Bead + 5, Pens.Blur(color.Lit(.4f), 6));
        canvas.DrawCircle(at, Bead, Pens.Fill(bead == _lit ? Style.StarLit : isLit ? Style.White : Style.Plum));
        canvas.DrawCircle(at, Bead - 4, isLit ? Pens.Ramp(color.Lit(.35f), color, at.Y - Bead, at.Y + Bead) : Pens.Fill(Style.PlumDeep));
    }

    SKPoint At(int bead)
    {
        float margin = Bead * 2;
        return new(margin + (Size.Width - 2 * margin) * bead / (ClassSeal.Lines - 1), Size.Height / 2 + (bead % 2 == 0 ? Swing : -Swing) * .8f);
    }
}
