using Tarnwick.Game.Features.Frame;

namespace Tarnwick.Game.Features.Badges;

/// <summary>The badges that one window answers. They stay dark until it is built: nothing may wait where nobody can go.</summary>
sealed class BadgeFamily(bool isBuilt, IEnumerable<RedDotCondition> badges)
{
    public BadgeFamily(GameScenePopupIndex window, IEnumerable<RedDotCondition> badges) : this(WindowBook.Built.Contains(window), badges)
    {
    }

    public bool IsBuilt => isBuilt;
    public RedDotCondition[] Badges { get; } = [.. badges];
}
