using Tarnwick.Game.Features.Badges;

namespace Tarnwick.Game.UI;

/// <summary>All badges of the main scene as a tree, found by their names.</summary>
public sealed class RedDotManager
{
    readonly Dictionary<string, RedDotParent> _badges = [];

    public RedDotManager()
    {
        foreach (var family in BadgeBook.Families)
        {
            foreach (var badge in family.Badges) Put(badge);
            if (family.IsBuilt) conditions.AddRange(family.Badges);
        }
        foreach (string name in BadgeBook.LitByScreens) Put(new RedDotParent(name));
        foreach (var (name, copy) in BadgeBook.Copies) this[name].SycroRedDot.Add(PlaceOf(copy));
    }

    /// <summary>The badges that are judged, in this order.</summary>
    public List<RedDotCondition> conditions { get; } = [];

    public bool isInit { get; private set; }

    public RedDotParent this[string name] =>
        _badges.TryGetValue(name, out var badge) ? badge : throw new KeyNotFoundException($"There is no badge '{name}'.");

    /// <summary>Called when the server has settled the day: before that, rules would judge yesterday's values.</summary>
    public void Init()
    {
        if (isInit) return;
        isInit = true;
        foreach (var condition in conditions) condition.InitTargetWatch();
    }

    /// <summary>Judges every badge anew. Many wait for a step of the player's progress, which no event of theirs tells.</summary>
    public void Review()
    {
        if (!isInit) return;
        foreach (var condition in conditions) condition.OnDataChanged(null);
    }

    /// <summary>The scene has gone: events must no longer reach its badges.</summary>
    internal void StopWatching()
    {
        foreach (var condition in conditions) condition.StopWatching();
    }

    void Put(RedDotParent badge)
    {
        _badges.Add(badge.Name, badge);
        int end = badge.Name.LastIndexOf('/');
        if (end > 0) PlaceOf(badge.Name[..end]).Hold(badge);
    }

    RedDotParent PlaceOf(string name)
    {
        if (!_badges.ContainsKey(name)) Put(new RedDotParent(name));
        return _badges[name];
    }
}
