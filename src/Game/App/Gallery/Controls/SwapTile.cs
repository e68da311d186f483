/*
 * Holds a picture on a coloured button and trades just the picture with another tile, so colours
 * and indexes stay in place. Dragging sets IsChosen, the same mark that SwapRow uses for the
 * keyboard.
 */
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>A thing that changes its place with another one when it is dropped there.</summary>
sealed class SwapTile : DraggableButton
{
    public const float Side = 92;
    const float Dragged = 1.15f, Faint = .35f;

    readonly IconView _thing;
    readonly Surface _surface;

    public SwapTile(int number, SKColor color, string thing) : base(Surface.None)
    {
        _thing = new IconView(thing, Side - 20);
        Surface = _surface = new(color.Lit(.72f), color.Lit(.1f), 16, color, 4, Lip: 4);
        ButtonIndex = number;
        DraggableGroupId = "things";
        // Reads the picture when called, so the ghost shows what earlier swaps have brought here.
        Ghost = () => new IconView(_thing.Picture, (Side - 20) * Dragged);
        Add(_thing);
        DragEntered += _ => IsChosen = true;
        DragLeft += _ => IsChosen = false;
        DroppedOn += other => Swap((SwapTile)other);
    }

    /// <summary>What moves next goes here, or comes from here.</summary>
    public bool IsChosen
    {
        get;
        set
        {
            field = value;
            Surface = value ? _surface with { Border = Style.Coral, BorderWidth = 6 } : _surface;
        }
    }

    public void Swap(SwapTile other)
    {
        (_thing.Picture, other._thing.Picture) = (other._thing.Picture, _thing.Picture);
        // The scale is set before the tween, which starts from what it finds. OutBack peaks near
        // 1.1, so the tile dips to about .985 before it rests at 1.
        foreach (var moved in new[] { _thing, other._thing })
        {
            moved.Scale = Dragged;
            moved.ScaleTo(1, .2f, Ease.OutBack);
        }
    }

    protected override void OnFrame() => _thing.Alpha = IsDragged ? Faint : 1;
}
