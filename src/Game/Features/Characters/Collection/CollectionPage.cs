using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Characters;

/// <summary>The sets of one kind. It opens at the first one that can be raised.</summary>
sealed class CollectionPage : Node
{
    readonly CollectionEntry[] _entries;
    readonly RecycledList<CollectionEntry, CollectionItem> _list;

    /// <param name="leastWidth">How wide the members of a set make it.</param>
    /// <param name="isLarge">There are so few that they would leave half of the page empty.</param>
    public CollectionPage(CollectionEntry[] entries, float leastWidth, bool isLarge = false)
    {
        _entries = entries;
        Fills = true;
        _list = Add(new RecycledList<CollectionEntry, CollectionItem>(() => new CollectionItem(Raise, isLarge), static (item, entry) => item.Show(entry))
        {
            Fills = true,
            Pad = new(0, 0, 20, 0),
            RowHeight = isLarge ? CollectionItem.LargeHeight : CollectionItem.RowHeight,
            LeastTileWidth = leastWidth,
            Bar = Style.Track,
        });
        this.Follows([DataChanged.OnCollectionChanged, DataChanged.OnLanguageChanged], _list.ShowAnew);
    }

    protected override void OnShown()
    {
        _list.Items = [.. _entries.Where(static entry => entry.IsReleased)];
        Scene.Post(() => MoveScroll(ride: false));
    }

    void Raise(CollectionItem item)
    {
        if (!item.Entry.LevelUp()) return;
        SoundManager.instance.Play("Sounds/SFX/BUFF3", isFishing: true);
        FilmBurst.Play(item.Find<Label>("level"), "Prefabs/Job_lv_up0", .8f);
        MoveScroll(ride: true);
    }

    /// <summary>Moves to the first set that can be raised; with none it stays.</summary>
    void MoveScroll(bool ride)
    {
        int first = _list.Items.ToList().FindIndex(static entry => entry.canLevelUp);
        if (first >= 0 && IsLive) _list.ScrollToItem(first, ride);
    }
}
