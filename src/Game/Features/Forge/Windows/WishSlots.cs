using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>The stats that a kept item must have. A click takes a wish back, or looks for another one.</summary>
sealed class WishSlots : Row
{
    readonly Slot[] _slots;

    public WishSlots(Action add, Action changed)
    {
        Height = 46;
        Gap = 8;
        Items = Align.Stretch;
        _slots = [.. Enumerable.Range(0, ForgeWishes.MostStats).Select(place => Add(new Slot(() => Press(place, add, changed)) { Name = $"wish{place}", Grow = 1 }))];
    }

    public void Show(ForgeWishes wishes)
    {
        for (int i = 0; i < _slots.Length; i++) _slots[i].Show(wishes.Stats[i]);
    }

    static void Press(int place, Action add, Action changed)
    {
        var wishes = RandomEquipManager.instance.Wishes;
        if (wishes.Stats[place] is null) add();
        else
        {
            wishes.Wish(place, null);
            changed();
        }
    }

    sealed class Slot : Button
    {
        static readonly Surface Free = new(Style.Paper, Style.Paper, 14, Style.PaperLine, 2), Taken = Style.ChosenCard with { Radius = 14 };

        static readonly TextStyle Wished = Style.BodyText with { LineHeight = 1.1f }, Missing = Style.SoftText with { LineHeight = 1.1f };

        readonly IconView _plus = new(Icon.Plus, 24), _close = new(Icon.Close, 22);
        readonly Label _name = new(Missing) { Grow = 1, Wraps = true };

        public Slot(Action pressed) : base(Free, pressed) =>
            Add(new Row { Fills = true, Pad = new(8, 5, 5, 5), Gap = 3, Items = Align.Stretch, Content = [_plus, _name, _close] });

        public void Show(int? stat)
        {
            Surface = stat is null ? Free : Taken;
            _plus.Active = stat is null;
            _close.Active = stat != null;
            _name.Style = stat is null ? Missing : Wished;
            _name.Text = Scene.Terms[stat is { } wished ? ForgeSubStat.All[wished].WishName : "Forge/AddStat"];
        }
    }
}
