using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>How often each rarity bites at a bait, of all that isn't missed.</summary>
sealed class BaitOdds : Row
{
    public BaitOdds(Bait bait)
    {
        float[] weights = bait.Weights();
        float all = weights.Sum();
        Gap = Style.Gap;
        Content = FishRarity.All.Select(rarity => new Column
        {
            Items = Align.Center,
            Content = [new IconView(rarity.Picture, 40), Words.Plain(string.Create(Numbers.Marks, $"{weights[rarity.Number] / all * 100:0.####}%"), Style.NoteText, Align.Center)],
        });
    }
}
