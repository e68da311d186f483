namespace Tarnwick.Game.Core;

// Kept without a caller: older notes know these names.
public partial class RedDotParent
{
    public IReadOnlyList<RedDotParent> redDotChildren => _children;
}
