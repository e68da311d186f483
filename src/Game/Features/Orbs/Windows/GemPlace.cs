/*
 * Shows one step of the sun's or the moon's side as a gem with its chance beside it. Show sets the
 * lasting look from the state it is handed, while Fail and Pop only play a short motion over it.
 * The gem's painter reads _isLit and _isNext, so the look follows those two fields.
 */
using Tarnwick.Art.Altar;
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>A step of one side, and how likely it is while it is still to come.</summary>
sealed class GemPlace : Node
{
    const float PopSeconds = .25f, Aside = 56, FallSeconds = .45f, FallDepth = 90;

    readonly Painting _gem;
    readonly Label _chance;
    bool _isLit, _isNext;

    public GemPlace(bool isSun, int step)
    {
        Name = $"{(isSun ? "sun" : "moon")} {step}";
        Width = Height = 0;
        _gem = new((ink, _) => OrbGem.Paint(ink, isSun, _isLit, _isNext), OrbGem.Reach);
        _chance = new Label(Style.NoteLight, isSun ? Align.End : Align.Start) { Plain = true, Width = 70, Height = 30 };
        // The label is 70 wide: the sun's begins at -126 and ends at -56, the moon's begins at 56,
        // so both keep the same distance from the gem.
        _chance.Pin = new(0, 0, isSun ? -Aside - 70 : Aside, -15);
        Add(_gem);
        Add(_chance);
    }

    public void Show(bool isLit, bool isNext, float chance, bool isDoubled)
    {
        // The comparison must come before the assignment below, or no change would be seen.
        if ((isLit, isNext) != (_isLit, _isNext)) _gem.PaintAnew();
        (_isLit, _isNext) = (isLit, isNext);
        _chance.Active = !isLit && chance > 0;
        _chance.Text = Numbers.Percent(chance);
        _chance.Style = (isNext ? Style.BodyLight : Style.NoteLight) with { Color = isDoubled ? Style.Sky.Lit(.6f) : Style.White };
    }

    /// <summary>Nothing came of a try: it shakes, and a dull spark falls.</summary>
    public void Fail()
    {
        this.Shake(4, .2f);
        var spark = Add(new IconView(Icon.StarOff, 34) { X = -17, Y = -17 });
        spark.MoveTo(-17, FallDepth, FallSeconds, Ease.InQuad);
        // The spark destroys itself once faded, so repeated failures leave no nodes behind.
        spark.FadeTo(0, FallSeconds, Ease.InQuad).Then(spark.Destroy);
    }

    public void Pop()
    {
        Scale = .4f;
        this.ScaleTo(1, PopSeconds, Ease.OutBack);
    }
}
