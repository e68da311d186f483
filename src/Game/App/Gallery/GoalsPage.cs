/*
 * Fills the goal and reward pieces with fixed sample values, so that their states can be seen next
 * to each other. The constructor lays out two rows: missions, small cards and the island above,
 * the reward ladder and a column of tabs, bubbles, foot and heart gauge below. Each helper builds
 * one piece, calls its Show where it has one, and hands it back. Nothing is kept in fields, and
 * the callbacks for claiming do nothing.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>Pieces around goals and their rewards, as missions, dungeons and the friend fill them.</summary>
sealed class GoalsPage : Column
{
    /// <summary>
    /// In seconds, as are the times given to TimeLeft: 11 * Hour + 1503 is 41,103, or 11 hours, 25
    /// minutes and 3 seconds. The functions return constants, so those times stand still.
    /// </summary>
    const long Hour = 3600, Day = 24 * Hour;

    public GoalsPage()
    {
        Fills = true;
        Gap = Style.Edge;
        Add(new Row
        {
            Gap = Style.Edge,
            Items = Align.Start,
            Content =
            [
                new Column { Width = 680, Gap = Style.RowGap, Content = [.. Missions()] },
                new Column { Width = 400, Gap = Style.Margin, Content = [Weapon(), Places(), Hours(), new TimeLeft(static () => 11 * Hour + 1503, "Gallery/NewMissions")] },
                new Column { Grow = 1, Gap = Style.Edge, Content = [Island(), Gift()] },
            ],
        });
        var right = new Column { Grow = 1, Gap = Style.Edge * 2, Content = [Tabs(), Talk(), Foot(), Heart()] };
        Add(new Row { Grow = 1, Gap = Style.Edge, Items = Align.Start, Content = [Ladder(), right] });
    }

    /// <summary>
    /// The state is given by hand and not worked out from the numbers, so a changed count needs a
    /// fitting state too. The rows include a count past its goal, 612 of 500, and a large one under
    /// way, 21,840 of 30,000.
    /// </summary>
    static IEnumerable<GoalRow> Missions()
    {
        yield return Mission(Icon.Slash, Style.Coral, "Gallery/Defeat", 100, new(GoodsType.Diamond, 300), 100, ClaimState.Again);
        yield return Mission(Icon.Boss, Style.Coral, "Gallery/Defeat", 500, new(GoodsType.CharacterTicket, 50), 612, ClaimState.Ready);
        yield return Mission(Icon.Summon, Style.Violet, "Gallery/SummonHeroines", 10, new(GoodsType.Diamond, 300), 10, ClaimState.Taken);
        yield return Mission(Icon.Clock, Style.Sky, "Gallery/Play", 15, new(GoodsType.Diamond, 300), 11, ClaimState.Counting);
        yield return Mission(Icon.Boss, Style.Coral, "Gallery/Defeat", 30000, new(GoodsType.Gold, 1e12), 21840, ClaimState.Counting);
        var several = Mission(Icon.Heroes, Style.Honey, "Gallery/Levels", 270, new(GoodsType.CharacterTicket, 10), 291, ClaimState.Ready);
        // Set on the row's claim place after Mission has already shown it, as Mission has no
        // parameter for it.
        several.Place.Waiting = 2;
        yield return several;
    }

    /// <summary>
    /// The goal is used twice: it fills the number into the term's words, and it is what the row
    /// measures the present count against.
    /// </summary>
    static GoalRow Mission(Icon icon, SKColor color, string term, int goal, GoodsAmount reward, double now, ClaimState state)
    {
        var row = new GoalRow(new PatchedIcon(icon, color), Words.Term(term, Style.BodyText, Align.Start, goal), reward, static () => { });
        row.Show(now, goal, state);
        return row;
    }

    static ClaimFoot Foot()
    {
        var foot = new ClaimFoot(new TimeLeft(static () => 11 * Hour + 1503, "Gallery/NewMissions"), static () => { });
        foot.Show(3, canClaim: true);
        return foot;
    }

    static Panel Weapon() => new(Style.Card)
    {
        Pad = new(12, 8),
        Content =
        [
            new Column
            {
                // The rows show both forms of a value: a single one, and a pair of old and new
                // such as 4,824% and 4,842%.
                Gap = 4,
                Content =
                [
                    new StatRow(Icon.Sword, "New/Attack_Power").Show(new("+20,000")),
                    new StatRow(Icon.Slash, "New/Final_Attack_Power").Show(new("4,824%", "4,842%")),
                    new StatRow(Icon.Arrows, "Stats/StaminaMax").Show(new("+159")),
                ],
            },
        ],
    };

    /// <summary>Every state in a narrow tile.</summary>
    static Row Places()
    {
        var row = new Row { Gap = 8 };
        // Runs over the enum itself, so a state added to ClaimState gets a tile here without a
        // change. They share the row's width evenly through Grow.
        foreach (var state in Enum.GetValues<ClaimState>())
        {
            var place = row.Add(new ClaimPlace(static () => { }) { Grow = 1, Height = 42 });
            // Only the counting state gets words of its own; the others pass an empty text.
            place.Show(state, state == ClaimState.Counting ? "5 / 8" : "");
        }
        return row;
    }

    static RewardLadder Ladder()
    {
        // The goals rise by 1,500 from step to step, and tickets take turns with diamonds.
        LadderStep[] steps =
        [
            Step(1500, "pickupTicket", 100), Step(3000, "diamond", 5000), Step(4500, "pickupTicket", 200),
            Step(6000, "diamond", 10000), Step(7500, "pickupTicket", 300), Step(9000, "diamond", 15000),
        ];
        var night = new RoundedView(18, Sides.Left)
        {
            Fills = true,
            Content = [new Panel(Style.DaySky with { Radius = 18 }) { Fills = true }, new LivingFigure("63_Illust", .7f) { Pin = new(0, 1, 136, 250) }],
        };
        var ladder = new RewardLadder(steps, "28_idle", night, static _ => { }) { Width = 848, Height = 470 };
        // 3,260 lies between the second step at 3,000 and the third at 4,500, so the ladder is
        // seen partly climbed.
        ladder.Show(3260, 1);
        return ladder;

        // One number serves as the step's goal and as its written label, so the two can't differ;
        // each step brings a single reward.
        static LadderStep Step(int goal, string reward, int count) => new(goal, Words.Whole(goal), [new(reward, count)]);
    }

    /// <summary>
    /// Choices count from 0, so 3 is the fourth button; it alone gets a text from ClosedBy, and the
    /// others get null.
    /// </summary>
    static PresetButtons Hours() => new(["1", "2", "3", "4"], static _ => { }, each: 92) { ClosedBy = static choice => choice == 3 ? "4" : null };

    static TabPages Tabs()
    {
        var pages = new TabPages(
        [
            new("Gallery/Challenges", static () => new Node()),
            new("Gallery/Goods", static () => new Node()),
            new("Gallery/Raid", static () => new Node(), static () => "Stage 300"),
        ]) { Height = 60 };
        // Tab 0 gets a badge with "2" and tab 1 one with "3". The third tab is left out; it has a
        // line of its own, "Stage 300".
        for (int tab = 0; tab < 2; tab++) pages.Tabs.PinToWords(tab, new Badge($"{tab + 2}") { Pin = TabPages.WordsEnd });
        return pages;
    }

    /// <summary>A card whose inhabitant is larger than it.</summary>
    static PlaceCard Island()
    {
        // The pip rows cover a part (2 of 3), more than full (5 of 3), and, in the smaller size
        // without a picture, 3 and 7 of 7.
        var card = new PlaceCard("Gallery/Island", Style.Sky.Shaded(.5f), static () => { },
            new Row { Gap = Style.Gap, Content = [new PipRow("treasureIslandKey").Show(2, 3), new PipRow("mineKey").Show(5, 3)] },
            new Row { Gap = Style.Edge, Height = 24, Content = [new PipRow(size: 14).Show(3, 7), new PipRow(size: 14).Show(7, 7)] },
            Looks.Gauge(Style.Honey, 26, .62f, Style.PictureGroove, Words.Plain("91 / 138", Style.NoteLight, Align.Center)).Sized(300, 26),
            new TimeLeft(static () => 9 * Day + 11 * Hour, "Gallery/Season", inTitle: true)) { Height = 240 };
        card.Show(92, "28_idle", .64f);
        return card;
    }

    static SpeechBubble Gift() => new(new Row
    {
        Gap = Style.Margin,
        Content =
        [
            new PatchedIcon("accessoryTicket", Style.Mint, 112),
            new Column { Grow = 1, Content = [Words.Term("Gallery/Rings", Style.HeadingText), Words.Plain("100", Style.TitleText)] },
        ],
    }, Sides.Left, .4f, Style.ChosenCard with { Shadow = 8 });

    static HeartGauge Heart()
    {
        // The gifts stand in rising order of percent. The 53 shown below is past the first four,
        // at 15, 25, 35 and 50, and short of those at 60 and 100.
        HeartGift[] gifts = [Gift(15), Gift(25), Gift(35), Gift(50), Gift(60, "bx_box4"), Gift(100)];
        var heart = new HeartGauge(gifts, static _ => { }, static _ => { });
        heart.Show(53, 3);
        return heart;

        // Inside Heart this local function hides the page's own Gift method, which builds the
        // speech bubble. Only the gift at 60 names another box.
        static HeartGift Gift(int percent, string box = "bx_box1") => new(percent, box, "BX_ui_shop_box_04");
    }

    /// <summary>
    /// One bubble for each of three sides; the left side is already seen in the gift bubble.
    /// </summary>
    static Row Talk() => new()
    {
        Gap = Style.Edge * 2,
        Content = [.. new[] { Sides.Bottom, Sides.Right, Sides.Top }.Select(static side => new SpeechBubble(Words.Term("Gallery/OnMe", Style.BodyText), side))],
    };
}
