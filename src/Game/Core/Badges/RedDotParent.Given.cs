namespace Tarnwick.Game.Core;

// Kept without a caller: older notes know these names.
public partial class RedDotParent
{
    readonly List<RedDotParent> _children = [];

    public IReadOnlyList<RedDotParent> redDotChildren => _children;
}
