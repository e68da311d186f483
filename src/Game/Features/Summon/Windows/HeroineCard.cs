using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>The front of a heroine's card: herself, her rank and her name.</summary>
sealed class HeroineCard : Node
{
    public HeroineCard(CharacterInfo she, bool isNew)
    {
        Fills = true;
        Add(new Sprite { Picture = $"card_{she.index}", Fills = true });
        Add(Words.Plain($"{she.characterRank}", Style.TitleLight with { Color = RevealLight.Of(she.characterRank).Color.Lit(.4f) }).Pinned(1, 0, -18, 8));
        Add(new Node { Fills = true, Pad = new(14, 0, 14, 16), Content = [Words.Plain(she.name, Style.HeadingLight, Align.Center).Pinned(.5f, 1)] });
        if (isNew) Add(ThingCard.NewMark());
    }
}
