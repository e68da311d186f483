using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>What all fish and the rod give together. Nothing raises the three abilities.</summary>
sealed class FishSums : Panel
{
    static readonly string[] Abilities = ["Fishing/FewerMisses", "Fishing/BaitBack", "Fishing/MoreRare"];

    readonly Label[] _sums = [.. FishStatLine.All.Select(static _ => Words.Plain("", Style.BodyText, Align.End))];

    public FishSums() : base(Style.Card)
    {
        var grid = new Grid
        {
            Columns = 2,
            Gap = 2,
            CellHeight = 33,
            Content =
            [
                .. FishStatLine.All.Select(line => Line(line.Name, _sums[line.Number])),
                .. Abilities.Select(static term => Line(term, Words.Plain("+0%", Style.BodyText, Align.End))),
            ],
        };
        var list = new ScrollView(grid) { Grow = 1, Bar = Style.Track };
        Add(new Column { Fills = true, Pad = new(16, 10), Gap = Style.Tight, Content = [Words.Term("Fishing/Together", Style.HeadingText), list] });
    }

    public void Write()
    {
        foreach (var line in FishStatLine.All)
        {
            var sum = _sums[line.Number];
            string now = FishPane.Write(line.Sum, line.IsPercent);
            if (sum.Text != "" && sum.Text != now) sum.ScaleTo(1.2f, .1f).Then(() => sum.ScaleTo(1, .2f));
            sum.Text = now;
            sum.Style = line.Sum > 0 ? Style.BodyText : Style.SoftText;
        }
    }

    static Row Line(string term, Label sum) => new() { Pad = new(4, 0, 18, 0), Gap = 8, Content = [Words.Term(term, Style.SoftText).Growing(), sum] };
}
