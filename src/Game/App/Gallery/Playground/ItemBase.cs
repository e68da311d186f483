namespace Tarnwick.Game.App;

enum ItemType { WeaponItem, JobItem, RelicItem, SundryItem, RuneItem }

/// <summary>A thing as tools describe it.</summary>
class ItemBase
{
    public ItemBase(ItemBase? item = null) => UpdateGenericProperties(item);

    public int itemID { get; set; }
    public string itemName { get; set; } = "";
    public string itemDescription { get; set; } = "";

    /// <summary>Pictures by name.</summary>
    public string itemIcon { get; set; } = "";
    public string itemForeground { get; set; } = "";
    public string itemBackground { get; set; } = "";
    public string itemSprite { get; set; } = "";

    public SKColor itemForegroundColor { get; set; } = SKColors.Black;
    public SKColor itemBackgroundColor { get; set; } = SKColors.Black;
    public ItemType itemType { get; set; }

    /// <summary>For those who add properties of their own.</summary>
    public virtual void UpdateUniqueProperties(ItemBase? itemToChangeTo) => UpdateGenericProperties(itemToChangeTo);

    public void UpdateGenericProperties(ItemBase? item)
    {
        if (item is null) return;
        (itemID, itemType) = (item.itemID, item.itemType);
        (itemName, itemDescription) = (item.itemName, item.itemDescription);
        (itemIcon, itemSprite) = (item.itemIcon, item.itemSprite);
        (itemForeground, itemForegroundColor) = (item.itemForeground, item.itemForegroundColor);
        (itemBackground, itemBackgroundColor) = (item.itemBackground, item.itemBackgroundColor);
    }
}

/// <summary>So many of one thing. More than a count can hold stays at the most.</summary>
readonly record struct ItemInfo(ItemBase Item, ulong Value)
{
    public static ItemInfo operator +(ItemInfo items, ulong more) => items with { Value = items.Value + Math.Min(more, ulong.MaxValue - items.Value) };

    /// <summary>Parts of one are lost.</summary>
    public static ItemInfo operator *(ItemInfo items, double times) => items with { Value = (ulong)(items.Value * times) };
}
