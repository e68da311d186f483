using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>One of the three seals, with its tier.</summary>
sealed class SealTab : Button
{
    readonly Label _level = new(Style.SoftText) { Name = "level", Plain = true };

    public SealTab(ClassSeal seal, Action clicked) : base(Style.Card, clicked)
    {
        Seal = seal;
        Name = $"tab {seal.Class}";
        Grow = 1;
        Height = 78;
        string emblem = $"{seal.Class.ToString().ToLowerInvariant()}5";
        Add(new Row
        {
            Fills = true,
            Pad = new(10, 4),
            Gap = Style.Gap,
            Content = [new IconView(emblem, 60), new Column { Grow = 1, Along = Align.Center, Content = [Words.Term(seal.Class.Term(), Style.BodyText), _level] }],
        });
        Add(new BoundBadge($"Growth/Seals/{seal.Class}") { Pin = new(0, 0, 46, 4) });
    }

    public ClassSeal Seal { get; }

    public void UpdateUI(bool chosen)
    {
        Surface = chosen ? Style.ChosenCard : Style.Card;
        _level.Text = Words.Level(Seal.Tier);
    }
}
