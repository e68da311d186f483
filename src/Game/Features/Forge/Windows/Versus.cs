using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>What is worn against what is new, each in its grade's colours. The better one takes more of the room.</summary>
sealed class Versus : Node
{
    /// <summary>How far the border between them leans to each side of its middle.</summary>
    const float Lean = 37, Wide = 373, Narrow = 299, Slide = 170, BesideMedal = 68;

    readonly Painting _ground;
    readonly VersusSide _worn = new(isNew: false), _new = new(isNew: true);
    readonly VerdictMedal _medal = new();
    readonly DeedButton _others;
    SKColor _wornColor, _newColor;
    float _border;
    (string Worn, string New, int Level, Comparison Verdict)? _shown;

    /// <param name="showOthers">Leads to the other items that wait.</param>
    public Versus(Action showOthers)
    {
        _ground = new Painting(Paint) { Fills = true };
        _others = new DeedButton("", Style.Sky, showOthers, style: Style.NoteLight) { Name = "others", Height = 36 };
        _others.Deed.Active = true;
        Content = [new RoundedView(18) { Fills = true, Content = [_ground] }, _worn, _new, _medal, _others];
    }

    public void Show(ForgeItem worn, ForgeItem item, int others, bool isTakenOff)
    {
        var comparison = item.Against(worn);
        (_wornColor, _newColor) = (worn.IsThere ? worn.Colour : Style.Idle, item.Colour);
        _border = !worn.IsThere ? -Lean - 4 : comparison.IsBetter ? Narrow : comparison.IsWeaker ? Wide : (Narrow + Wide) / 2;
        _worn.Active = _medal.Active = worn.IsThere;
        if (worn.IsThere) _worn.Show(worn, comparison.IsWeaker, comparison.IsBetter);
        _new.Show(item, comparison.IsBetter, comparison.IsWeaker);
        _new.Tag = isTakenOff ? "Forge/TakenOff" : "Forge/New";
        _medal.Show(Verdict.On(comparison));
        _others.Active = others > 0;
        _others.Deed.Text = Scene.Terms.Format("Forge/MoreWait", others);
        var shown = (worn.IsThere ? worn.Picture : "", item.Picture, item.Level, comparison);
        if (_shown == shown) return;
        _shown = shown;
        _ground.PaintAnew();
        Relayout();
        Enter();
    }

    protected override void LayOut(SKRect room)
    {
        base.LayOut(room);
        _worn.Arrange(0, 0, Math.Max(0, _border), room.Height);
        float left = Math.Max(0, _border);
        _new.Arrange(left, 0, room.Width - left, room.Height);
        var others = _others.Measure(room.Size);
        _others.Arrange(left + BesideMedal, 54, others.Width, others.Height);
        _medal.Arrange(_border - _medal.Width / 2, (room.Height - _medal.Height) / 2 - 3, _medal.Width, _medal.Height);
    }

    protected override void OnHidden() => _shown = null;

    /// <summary>Both come from their sides, then the verdict falls between them and stays.</summary>
    void Enter()
    {
        foreach (var (side, from) in new (Node, float)[] { (_worn, -Slide), (_new, Slide) })
        {
            side.KillTweens();
            side.ShiftX = from;
            side.ShiftTo(0, 0, .15f, Ease.OutCubic);
        }
        _medal.KillTweens();
        (_medal.Scale, _medal.Alpha) = (1.6f, 0);
        _medal.FadeTo(1, .06f).After(.15f);
        _medal.ScaleTo(1, .2f, Ease.OutBack).After(.15f);
    }

    void Paint(Ink ink, SKSize size)
    {
        float w = size.Width, h = size.Height;
        var canvas = ink.Canvas;
        canvas.DrawRect(0, 0, w, h, Pens.Ramp(Colors.Mix(_wornColor, Style.Plum, .55f).Lit(.2f), Colors.Mix(_wornColor, Style.PlumDeep, .7f), 0, h));
        using var right = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{_border + Lean},0 L{w},0 L{w},{h} L{_border - Lean},{h}Z"));
        canvas.Save();
        canvas.ClipPath(right, antialias: true);
        canvas.DrawRect(0, 0, w, h, Pens.Ramp(_newColor.Lit(.1f), Colors.Mix(_newColor, Style.Sky, .5f), 0, h));
        float x = _border < 0 ? w / 2 : VersusSide.MiddleOfNew, y = VersusSide.HeartOf(h);
        for (int i = 0; i < 18; i++) ink.At(x, y, i * 20 + 4, 1, () => ink.Patch("M0,0 L-34,-560 L34,-560Z", Style.White.WithAlpha(62)));
        ink.Glow(x, y, 190, Style.White.WithAlpha(225));
        canvas.Restore();
        canvas.DrawLine(_border + Lean, 0, _border - Lean, h, Pens.Stroke(Style.White, 7));
    }
}
