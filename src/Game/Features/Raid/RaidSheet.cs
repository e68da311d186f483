using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>What the last season still owes, how far the player has come against this boss, who is further, and the way to the fight.</summary>
sealed class RaidSheet : Panel
{
    readonly SeasonCard _last = new();
    readonly Label _best = new(Style.HeadingText) { Name = "best", Plain = true };
    readonly Gauge _way = Looks.Gauge(Style.Honey, 20);
    readonly GradeMedal _own = new(42), _next = new(42);
    readonly BoardHead _board = new();
    readonly DeedButton _fight;

    public RaidSheet(Action fight) : base(Style.Window)
    {
        Solid = Keeps = true;
        _fight = new DeedButton("Dungeons/Fight", Style.Honey, fight, ButtonForm.Large, style: Style.TitleLight with { Size = 44 }) { Name = "main", Height = 112 };
        Add(new Column
        {
            Fills = true,
            Pad = new(20, 16, 20, 20),
            Gap = 12,
            Content =
            [
                _last,
                new Column
                {
                    Gap = 4,
                    Content =
                    [
                        new Row { Height = 42, Gap = 10, Content = [Words.Term("Raid/YourBest", Style.BodyText).Growing(), _best, _own] },
                        new Row { Gap = 10, Content = [_way.Growing(), _next] },
                    ],
                },
                _board,
                new Node { Grow = 1 },
                new Row
                {
                    Gap = 10,
                    Content =
                    [
                        Way("Raid/ToShop", GameScenePopupIndex.WorldRaidShop),
                        Way("Raid/ToRanking", GameScenePopupIndex.WorldRaidRanking),
                        Way("Raid/ToRewards", GameScenePopupIndex.WorldRaidRewardPopup).Growing(1.15f),
                    ],
                },
                _fight,
            ],
        });
    }

    public void Show(RaidBoss boss)
    {
        _last.Write();
        _best.Text = Words.Amount(boss.Best);
        _own.Grade = boss.Grade;
        _own.Active = boss.Grade != null;
        var grade = boss.Grade ?? RaidGrade.All[0];
        _next.Grade = grade.Next;
        _next.Active = grade.Next != null;
        _way.Fill = grade.Next is { } next ? (float)((double)boss.Best / boss.GoalOf(next)) : 1;
        _board.Show(boss);
        bool hasLeader = RaidEntry.Party.Leader != ModeParty.Nobody;
        _fight.Interactable = hasLeader;
        _fight.Second.Active = !hasLeader;
        _fight.Second.Term = "TeamDungeon/NoLeader";
    }

    static DeedButton Way(string term, GameScenePopupIndex window) =>
        Buttons.Make(term, Style.Sky, () => RaidWindows.Open(window), grow: 1).Named($"{window}");
}
