using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Away;

/// <summary>One kind of goods that the party has won. Its number counts up.</summary>
sealed class WonTile : Panel
{
    readonly ItemEarnDataContainer _won;
    readonly Label _count = new(Style.HeadingText, Align.Center) { Name = "count", Plain = true };

    public WonTile(ItemEarnDataContainer won) : base(Style.Card)
    {
        _won = won;
        var look = RewardLook.Of(won);
        Add(new Column
        {
            Fills = true,
            Pad = new(4, 5, 4, 8),
            Content =
            [
                new Panel(Style.Patch(look.Ground)) { Grow = 1, Content = [new IconView(look.Icon, 74).Pinned(.5f, .5f)] },
                _count,
                Words.Term(look.Name, Style.NoteText, Align.Center),
            ],
        });
    }

    /// <param name="share">How much of it is counted.</param>
    public void Count(float share) => _count.Text = RewardLook.Of(_won with { itemCount = share < 1 ? Math.Floor(_won.itemCount * share) : _won.itemCount }).Count;
}
