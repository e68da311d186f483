using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>Turns draws into cards.</summary>
static class RevealCards
{
    /// <summary>Above so many there is no room for names.</summary>
    const int Named = 12;

    /// <summary>The badges of ranks are numbered as those of things: a heroine has every rank but N and UC.</summary>
    static readonly int[] HeroineBadges = [1, 3, 4, 5];

    public static IReadOnlyList<RevealCard> Of(SummonBatch batch, bool isFaceUp) =>
        batch.Kind is HeroineSummon ? OfHeroines(batch) : [.. batch.Cards.Select(card => OfThing(batch, card, isFaceUp))];

    static RevealCard[] OfHeroines(SummonBatch batch)
    {
        // who came twice is met once
        Dictionary<int, HeroineArrival> arrivals = [];
        for (int i = 0; i < batch.Cards.Count && batch.Count < SummonKind.ManyDraws; i++)
            if (batch.HasLargePicture(i)) arrivals.TryAdd(batch.Cards[i].Index, new(batch.Cards[i].Index, batch.Cards[i].IsNew));
        return [.. batch.Cards.Select(card =>
            new RevealCard(RevealLight.Of((CharacterRank)card.Rank), () => Front(batch, card)) { Large = arrivals.GetValueOrDefault(card.Index) })];
    }

    static Node Front(SummonBatch batch, SummonCard card)
    {
        if (batch.Count < SummonKind.ManyDraws) return new HeroineCard(CharacterInfoManager.instance.characters[card.Index], card.IsNew);
        return new ThingCard($"{card.Index}_Sub", $"×{card.Count}", RevealLight.Of((CharacterRank)card.Rank).Color, $"{HeroineBadges[card.Rank]}a", card.IsNew);
    }

    static RevealCard OfThing(SummonBatch batch, SummonCard card, bool isFaceUp)
    {
        string below = batch.Count >= SummonKind.ManyDraws ? $"×{card.Count}" : batch.Cards.Count <= Named ? batch.Kind.NameOf(card.Index) : "";
        return new(RevealLight.OfThing(card.Rank), () => new ThingCard(batch.Kind.PictureOf(card.Index), below, RankMarks.Color(card.Rank), $"{card.Rank}a", card.IsNew),
            isFaceUp || batch.Count >= SummonKind.ManyDraws ? 0 : RevealPace.After(batch.Kind, card.Rank));
    }
}
