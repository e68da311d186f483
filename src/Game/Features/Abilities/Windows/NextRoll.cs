using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Abilities;

/// <summary>What happens to each place when the dice fall: a lock, a die, or nothing while it is closed.</summary>
sealed class NextRoll : Row
{
    static readonly Surface
        Kept = new(Style.Honey.Lit(.6f), Style.Honey.Lit(.3f), 11),
        Rolls = new(Style.Sky.Lit(.75f), Style.Sky.Lit(.55f), 11),
        Closed = Style.Well with { Radius = 11 };

    static readonly string Lock = IconPictures.Name(Icon.Lock), Die = IconPictures.Name(Icon.Dice);

    public NextRoll()
    {
        Gap = 4;
        Items = Align.Stretch;
    }

    public void Show(AbilitySet set)
    {
        while (Kids.Count < set.Places.Count) Add(new Panel(Closed) { Grow = 1, Content = [new IconView("", 30).Pinned(.5f, .5f)] });
        for (int i = 0; i < Kids.Count; i++)
        {
            var (box, place) = ((Panel)Kids[i], set.Places[i]);
            box.Surface = place.IsKept ? Kept : place.Rolls ? Rolls : Closed;
            ((IconView)box.Kids[0]).Picture = place.IsKept ? Lock : place.Rolls ? Die : "";
        }
    }
}
