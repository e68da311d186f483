using Tarnwick.Game.Features.Frame;

namespace Tarnwick.Game.Features.Badges;

/// <summary>The badges that one window answers. They stay dark until it is built: nothing may wait where nobody can go.</summary>
sealed class BadgeFamily(GameScenePopupIndex window, IEnumerable<RedDotCondition> badges)
{
    public bool IsBuilt => WindowBook.Built.Contains(window);
    public RedDotCondition[] Badges { get; } = [.. badges];
}
