/*
 * Builds a strip with one mark for each full hundred up to the highest level, each naming its
 * level and what it brings. The marks are made once; Show only changes their surfaces, so it can
 * be called on each refresh.
 */
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Orbs;

/// <summary>The ten hundreds of the orbs' level. Most bring attack, two bring more stones a day.</summary>
sealed class LevelMarks : Row
{
    const int Hundred = 100;

    readonly Panel[] _marks;

    public LevelMarks()
    {
        Height = 64;
        Gap = 6;
        Items = Align.Stretch;
        _marks = [.. Enumerable.Range(1, WorldGrowth.HighestLevel / Hundred).Select(static i => MakeMark(i * Hundred))];
        Content = _marks;
    }

    public void Show(int level)
    {
        // Index 0 stands for level 100, hence i + 1: at level 399 the first three marks are lit,
        // at 400 the fourth as well.
        for (int i = 0; i < _marks.Length; i++) _marks[i].Surface = level >= (i + 1) * Hundred ? Style.ChosenCard : Style.Well;
    }

    static Panel MakeMark(int level) => new(Style.Well)
    {
        Grow = 1,
        Content =
        [
            new Column
            {
                Fills = true,
                Along = Align.Center,
                Items = Align.Center,
                Content = [Words.Plain(Words.Whole(level), Style.BodyText), Gain(level)],
            },
        ],
    };

    /// <summary>
    /// OrbStones decides which levels bring a stone, 400 and 1000, so the marks agree with the
    /// day's count.
    /// </summary>
    static Node Gain(int level) => OrbStones.GrowAt(level)
        ? new GoodsLabel(new(GoodsType.OrbStone, 1), 24, Style.NoteText) { Writes = static goods => $"+{goods.Count}" }
        : Words.Plain($"{OrbStat.PercentOfMark}%", Style.NoteText);
}
