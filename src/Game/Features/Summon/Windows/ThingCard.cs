using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>The front of a card with a thing, a skill or a heroine of whom many came at once.</summary>
sealed class ThingCard : Panel
{
    /// <param name="below">Its name, or how many there are.</param>
    public ThingCard(string picture, string below, SKColor color, string mark, bool isNew) : base(new(color.Lit(.74f), color.Lit(.12f), 18, color, 5))
    {
        Fills = true;
        Add(new Node { Fills = true, Pad = new(12, 12, 12, below == "" ? 12 : 40), Content = [new Sprite { Picture = picture, Fills = true }] });
        if (below != "") Add(new Node { Fills = true, Pad = new(8, 0, 8, 8), Content = [Words.Plain(below, Style.HeadingLight, Align.Center).Pinned(.5f, 1)] });
        Add(new IconView(mark, 46).Pinned(1, 0, -2, 2));
        if (isNew) Add(NewMark());
    }

    public static Panel NewMark() => new(Style.Ribbon with { Radius = 15 })
    {
        Height = 30, Pin = new(0, 0, -6, 10), Pad = new(12, 0), Content = [Words.Term("Unlock/New", Style.NoteLight)],
    };
}
