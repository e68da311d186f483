using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Exploration;

/// <summary>One stage of a place, with its box and what lies in it.</summary>
sealed class StageTile : Panel
{
    static readonly Surface Won = Style.Card with { Top = Style.Mint.Lit(.8f), Bottom = Style.Mint.Lit(.6f), Border = Style.Mint };

    readonly int _number;
    readonly IconView _box = new("", 48), _tick = new(Icon.Check, 28) { Pin = new(1, 0, 4, -6) };
    readonly Label _count = new(Style.BodyText, Align.Center) { Plain = true };

    /// <param name="number">From 0 on.</param>
    public StageTile(int number) : base(Style.Card)
    {
        _number = number;
        Grow = 1;
        Add(new Column
        {
            Fills = true,
            Pad = new(2, 6),
            Along = Align.Center,
            Items = Align.Center,
            Gap = 2,
            Content = [Words.Plain($"{number + 1}", Style.SoftText, Align.Center), _box, _count],
        });
        Add(_tick);
    }

    public void Show(int place)
    {
        int stage = place * Explorer.StagesOfPlace + _number;
        bool isWon = stage < Explorer.Won;
        Surface = isWon ? Won : stage == Explorer.Won ? Style.ChosenCard : Style.Well;
        _tick.Active = isWon;
        _box.Alpha = isWon ? .6f : 1;
        _box.Picture = ExplorationBox.PictureOf(stage);
        _count.Text = $"×{ExplorationBox.CountOf(stage)}";
    }
}
