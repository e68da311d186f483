namespace Tarnwick.Engine;

// Kept without a caller: older notes know these names.
public partial class HoldableButton
{
    /// <summary>The coming release is not answered.</summary>
    public void CancelHold() => _isSelected = false;
}
