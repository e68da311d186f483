/*
 * Stacks the level rows above the gate cards for a grown pet. The rows and cards are built once
 * from PetLevel.All and PetGate.All, and Show passes every refresh on to them.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Pets;

/// <summary>What a grown pet still has to give: levels, and three things that it opens elsewhere.</summary>
sealed class PetGrowing : Column
{
    /// <summary>
    /// Matched to PetLevel.All by position. A sixth level without a sixth entry would fail with an
    /// index error while the panel is built.
    /// </summary>
    static readonly (Icon Picture, SKColor Ground)[] Looks =
        [(Icon.Sword, Style.Coral), (Icon.Power, Style.Sky), (Icon.Meteor, Style.Violet), (Icon.Axe, Style.Honey), (Icon.Ring, Style.Mint)];

    /// <summary>
    /// Follows the order of PetGate.All in the same way.
    /// </summary>
    static readonly Icon[] Gates = [Icon.Power, Icon.Growth, Icon.Teams];

    readonly PetLevelRow[] _levels = [.. PetLevel.All.Select(static (level, i) => new PetLevelRow(level, Looks[i].Picture, Looks[i].Ground))];
    readonly PetGateCard[] _gates = [.. PetGate.All.Select(static (gate, i) => new PetGateCard(gate, Gates[i]))];

    public PetGrowing()
    {
        Fills = true;
        Gap = 10;
        Add(new Row { Height = 44, Content = [Words.Term("Pets/GoesOn", Style.TitleText).Growing(), new GoodsPill(GoodsType.EnchantStone) { Width = 172 }] });
        foreach (var level in _levels) Add(level);
        Add(Words.Term("Pets/ForGood", Style.HeadingText));
        Add(new Row { Grow = 1, Gap = Style.Gap, Items = Align.Stretch, Content = [.. _gates] });
    }

    public void Show()
    {
        foreach (var level in _levels) level.Show();
        foreach (var gate in _gates) gate.Show();
    }
}
