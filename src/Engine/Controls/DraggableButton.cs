namespace Tarnwick.Engine;

/// <summary>A button that can be dragged onto another one of its group.</summary>
public class DraggableButton(Surface surface, Action? clicked = null) : Button(surface, clicked)
{
    Node? _ghost;
    DraggableButton? _target;

    /// <summary>Buttons of the same group can be dropped on each other.</summary>
    public string DraggableGroupId { get; init; } = "";

    public int ButtonIndex { get; init; }

    /// <summary>Makes what follows the mouse.</summary>
    public Func<Node>? Ghost { get; init; }

    public Func<bool> CanDrag { get; init; } = static () => true;

    /// <summary>Raised on the dragged button with the one it was dropped on.</summary>
    public event Action<DraggableButton>? DroppedOn;

    /// <summary>Raised on the button below the ghost, with the dragged one.</summary>
    public event Action<DraggableButton>? DragEntered, DragLeft;

    public bool IsDragged => _ghost != null;

    protected internal override bool Drags(SKPoint way)
    {
        if (Ghost is null || !Interactable || !CanDrag()) return false;
        _ghost = Scene.Root.Add(Ghost());
        _ghost.Order = int.MaxValue;
        return true;
    }

    protected internal override void OnDragged(SKPoint at, SKPoint way)
    {
        Scene.Settle();
        var pointer = Scene.Input.Pointer;
        (_ghost!.X, _ghost.Y) = (pointer.X - _ghost.Size.Width / 2, pointer.Y - _ghost.Size.Height / 2);
        Aim(ButtonAt(pointer));
    }

    protected internal override void OnDropped(SKPoint at)
    {
        var target = _target;
        OnPressLost();
        if (target != null) DroppedOn?.Invoke(target);
    }

    protected internal override void OnPressLost()
    {
        Aim(null);
        _ghost?.Destroy();
        _ghost = null;
        base.OnPressLost();
    }

    void Aim(DraggableButton? target)
    {
        if (target == _target) return;
        _target?.DragLeft?.Invoke(this);
        _target = target;
        target?.DragEntered?.Invoke(this);
    }

    DraggableButton? ButtonAt(SKPoint at)
    {
        for (var node = Scene.Input.HitTest(at); node != null; node = node.Parent)
            if (node is DraggableButton button && button != this && button.DraggableGroupId == DraggableGroupId) return button;
        return null;
    }
}
