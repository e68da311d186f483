/*
 * Lists gains as rows of icon, term and value. ShowNow compares the level with the one last shown
 * and rebuilds the rows only if it differs. They come from Of while a star is left to light and
 * from OfAll after the last.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fate;

/// <summary>What the next star brings; after the last one, what all have brought.</summary>
sealed class GainsCard : Panel
{
    const int OwnPercent = 10;

    readonly Column _lines = new() { Grow = 1 };
    readonly Label _title = new(Style.HeadingText) { Name = "brings" };
    /// <summary>
    /// No level is -1, so the first call builds the rows.
    /// </summary>
    int _shown = -1;

    public GainsCard() : base(Style.ChosenCard) =>
        Add(new Column { Fills = true, Pad = new(20, 12), Gap = 4, Content = [_title, _lines] });

    public void ShowNow()
    {
        int level = FateGrowth.Level, star = FateStars.Lit + 1;
        // Refreshes also come for a mere change in the number of skeins, and these need no new
        // rows.
        if (_shown == level) return;
        _shown = level;
        _lines.DestroyKids();
        // Past the last star there is no gift to look up, so this also keeps Of within
        // StarGift.All.
        bool isComplete = star > FateStars.Count;
        _title.Term = isComplete ? "Fate/AllBring" : "Fate/StarBrings";
        _title.Values = isComplete ? [] : [star];
        foreach (var line in isComplete ? OfAll() : Of(star, level)) _lines.Add(line);
    }

    static IEnumerable<Row> Of(int star, int level)
    {
        if (FateSkills.Stars.Contains(star)) yield return Line(Icon.Bolt, "Fate/SkillSlot", Words.Term("Forge/New", Style.GainText));
        // Stars count from 1, gifts from 0.
        var gift = StarGift.All[star - 1];
        yield return Line(gift.Icon, gift.Term, Words.Plain($"+{gift.Amount:0%}", Style.GainText));
        // Star 3 shows 20% growing to 30%.
        yield return Line(Icon.Heart, "Fate/OwnBonus", Growth((star - 1) * OwnPercent, star * OwnPercent));
        // Each level counts as one percent. If a star took 10 levels, level 37 before star 4 would
        // show 37% and 40%.
        yield return Line(Icon.Power, "Fate/FinalAttack", Growth(level, star * FateStars.Levels));
    }

    static IEnumerable<Row> OfAll()
    {
        yield return Line(Icon.Bolt, "Fate/SkillSlots", Words.Plain($"{FateSkills.Stars.Count}", Style.GainText));
        yield return Line(Icon.Heart, "Fate/OwnBonus", Words.Plain($"+{FateStars.Count * OwnPercent}%", Style.GainText));
        // The last star's own gift is added to the percent of all levels: a gift of .5 adds 50.
        yield return Line(Icon.Power, "Fate/FinalAttack", Words.Plain($"+{FateGrowth.FullLevel + (int)(StarGift.All[^1].Amount * 100)}%", Style.GainText));
    }

    static Row Line(Icon icon, string term, Node value) => new()
    {
        Grow = 1,
        Gap = Style.Gap,
        Content = [new IconView(icon, 42), Words.Term(term, Style.BodyText).Growing(), value],
    };

    static Row Growth(int now, int next) => new()
    {
        Gap = Style.Tight,
        Content = [Words.Plain($"{now}%", Style.SoftText), new GrowthArrow(), Words.Plain($"{next}%", Style.GainText)],
    };
}
