/*
 * Lets the user step through five sample things and change how many there are. Things holds the
 * samples, _shown is the card's own copy of the current one, and _items pairs that same object
 * with the count. Each button changes _shown or _items and then calls Show, which writes name,
 * count and picture anew.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>One thing and how many there are, to add to and to multiply.</summary>
sealed class ItemCard : Panel
{
    /// <summary>
    /// The order must be that of ItemType, since Thing takes itemID from the type and ShowNext uses
    /// itemID as the index here.
    /// </summary>
    static readonly ItemBase[] Things =
    [
        Thing(ItemType.WeaponItem, "Gallery/Weapon", IconPictures.Name(Icon.Sword), Style.Coral),
        Thing(ItemType.JobItem, "Gallery/Gear", "ClassWeapon_8", Style.Sky),
        Thing(ItemType.RelicItem, "Gallery/Relic", IconPictures.Name(Icon.Crown), Style.Honey),
        Thing(ItemType.SundryItem, "Gallery/Sundry", IconPictures.Name(Icon.Potion), Style.Mint),
        Thing(ItemType.RuneItem, "Gallery/Rune", IconPictures.Name(Icon.Slate), Style.Violet),
    ];

    /// <summary>
    /// A copy, because ShowNext overwrites its properties; the entries of Things stay as they are.
    /// </summary>
    readonly ItemBase _shown = new(Things[0]);
    readonly Label _name = new(Style.HeadingText), _count = new(Style.TitleText) { Plain = true };
    readonly Node _picture = new() { Width = 92, Height = 92 };
    ItemInfo _items;

    public ItemCard() : base(Style.Card)
    {
        _items = new(_shown, 1);
        Pad = new(18, 16);
        Add(new Column
        {
            Gap = Style.Gap,
            Content =
            [
                new Row { Gap = Style.Margin, Content = [_picture, new Column { Grow = 1, Content = [_name, _count] }, Next(ShowNext)] },
                new Row
                {
                    Gap = 8,
                    Content =
                    [
                        Sum("+1", static items => items + 1), Sum("+100", static items => items + 100),
                        Sum("×1.5", static items => items * 1.5), Sum("×0.1", static items => items * .1),
                    ],
                },
            ],
        });
        Show();
    }

    static ItemBase Thing(ItemType type, string name, string icon, SKColor color) =>
        new() { itemID = (int)type, itemType = type, itemName = name, itemIcon = icon, itemBackgroundColor = color };

    Button Sum(string text, Func<ItemInfo, ItemInfo> sum) => Buttons.Make(text, Style.Violet, () =>
    {
        // ItemInfo is a value, so the result has to be stored back. Parts are cut off: 1 × 1.5
        // stays 1, and 1 × 0.1 becomes 0, from which only adding leads away.
        _items = sum(_items);
        Show();
    }, grow: 1);

    static Button Next(Action clicked) => new(Style.Button(Style.Sky, 13), clicked)
    {
        Name = "next",
        Width = 48,
        Height = 48,
        Content = [new IconView(Icon.Swap, 32)],
    };

    void ShowNext()
    {
        // Changes _shown in place, so _items.Item follows and the count is kept. After itemID 4,
        // (4 + 1) % 5 leads back to 0.
        _shown.UpdateUniqueProperties(Things[(_shown.itemID + 1) % Things.Length]);
        Show();
    }

    void Show()
    {
        _name.Term = _shown.itemName;
        _count.Text = $"×{Words.Amount((decimal)_items.Value)}";
        _picture.Refill(new PatchedIcon(_shown.itemIcon, _shown.itemBackgroundColor, 92));
    }
}
