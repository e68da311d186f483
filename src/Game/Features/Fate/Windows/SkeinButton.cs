/*
 * A button for one kind of skein that passes it to the given action. ShowNow, called by the
 * sheet's refresh, sets the count and the look, and ends a hold that can go no further.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fate;

/// <summary>Skeins of one colour. A press spins one, a hold goes on.</summary>
sealed class SkeinButton : HoldableButton
{
    /// <summary>
    /// In the order of Skein.All, as one index picks both colour and skein.
    /// </summary>
    static readonly SKColor[] Colors = [Style.Coral, Style.Sky, Style.Honey];

    readonly Skein _skein;
    readonly Label _count = new(Style.HeadingText with { LineHeight = 1.15f }) { Name = "count", Plain = true };

    public SkeinButton(int index, Action<Skein> spin) : base(SurfaceOf(Colors[index]))
    {
        _skein = Skein.All[index];
        Name = $"skein{index}";
        Grow = 1;
        IdleSurface = SurfaceOf(Style.Idle);
        SetActions(null, null, () => spin(_skein));
        Add(new Column
        {
            Pin = new(.5f, .5f),
            Items = Align.Center,
            Gap = 2,
            Content =
            [
                new IconView(GoodsKind.Of(_skein.Kind).Icon, 84),
                _count,
                Words.Term("Fate/Worth", Style.NoteText with { Color = Style.Text, LineHeight = 1.15f }, Align.Center, Words.Whole(_skein.Worth)),
            ],
        });
        Tip = () => new GoodsTip(_skein.Kind);
    }

    public void ShowNow()
    {
        _count.Text = Words.Owned((decimal)_skein.Owned);
        // With none left the button fades but can still be pressed, so that the press can be
        // answered with a toast.
        Alpha = _skein.Owned > 0 ? 1 : .6f;
        Interactable = FateGrowth.Level < FateGrowth.FullLevel;
        // Lets go on the player's behalf, or a hold would go on with no skeins left or at the full
        // level.
        if (!Interactable || _skein.Owned == 0) PointerUp();
    }

    static Surface SurfaceOf(SKColor color) => new(color.Lit(.82f), color.Lit(.6f), 18, color.Lit(.3f), 3, Lip: 5);
}
