/*
 * Shows the rewards and remaining runs of one dungeon, with a button to sweep it and one to fight.
 * The constructor lays everything out once, and Show then fills it for the dungeon it is given and
 * keeps that one for the buttons. The sheet follows nothing itself: TeamDungeonPopup calls Show
 * after a change of dungeon, values, party or language.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.TeamDungeon;

/// <summary>What the next floor pays, the runs that are left today, and the two ways to use them.</summary>
sealed class TeamSheet : Panel
{
    readonly Label _pays = new(Style.HeadingText) { Name = "pays" }, _coins = new(Style.TitleText with { LineHeight = 1.1f }) { Name = "coins", Plain = true };
    readonly Label _left = new(Style.SoftText) { Name = "left" }, _again = new(Style.NoteText with { Color = Style.Text }) { Name = "again" };
    readonly IconView _picture = new("", 60);
    readonly RunLanterns _lanterns = new();
    readonly DeedButton _sweep, _fight;
    /// <summary>
    /// The buttons read this when pressed, so Show also decides what they act on. It starts with
    /// the first dungeon so that it is never null.
    /// </summary>
    DungeonOfTeam _dungeon = DungeonOfTeam.All[0];

    public TeamSheet() : base(Style.Window)
    {
        Solid = true;
        _sweep = new DeedButton("Dungeons/Sweep", Style.Violet, Sweep, ButtonForm.Tall) { Name = "sweep", Height = 84 };
        _fight = new DeedButton("Dungeons/Fight", Style.Honey, () => _dungeon.Fight(), ButtonForm.Large, style: Style.TitleLight with { Size = 44 })
        {
            Name = "main",
            Height = 112,
        };
        // The diamonds are written here once, as their amount doesn't depend on the dungeon. The
        // empty node that grows pushes both buttons to the bottom.
        Add(new Column
        {
            Fills = true,
            Pad = new(20, 16, 20, 20),
            Gap = Style.Gap,
            Content =
            [
                _pays,
                Goods(_picture, _coins, "TeamDungeon/ForLevels"),
                Goods(new IconView(GoodsKind.Of(GoodsType.Diamond).Icon, 60), new Label(Words.Whole(DailyDungeonRun.Diamonds), _coins.Style), "TeamDungeon/EveryWin"),
                new Panel(new(Style.PaperLine, Style.PaperLine, 1)) { Height = 2 },
                new Row { Content = [Words.Term("TeamDungeon/Runs", Style.HeadingText).Growing(), _left] },
                _lanterns,
                new Row { Height = 30, Gap = 8, Along = Align.Center, Content = [new IconView(Icon.Calendar, 28), _again] },
                new Node { Grow = 1 },
                _sweep,
                _fight,
            ],
        });
    }

    public void Show(DungeonOfTeam dungeon)
    {
        _dungeon = dungeon;
        var coins = dungeon.Coins;
        _pays.Text = TextTable.Fill(TD.Text("TeamDungeon/Pays"), dungeon.Floor + 1);
        _picture.Picture = GoodsKind.Of(coins.Kind).Icon;
        _coins.Text = GoodsLabel.Write(coins);
        _left.Text = TextTable.Fill(TD.Text("TeamDungeon/Left"), dungeon.RunsLeft);
        // Again leaves today out: team 2 gets day 2 on day 1, day 6 on day 2, and day 2 again on
        // day 6.
        _again.Text = TextTable.Fill(TD.Text("TeamDungeon/Again"), TeamDays.Again(dungeon));
        _lanterns.Show(dungeon.RunsLeft);
        ShowSweep();
        ShowFight();
    }

    void ShowSweep()
    {
        _sweep.Interactable = _dungeon.CanSweep();
        // A sweep pays for the last floor won, while the top of the sheet promises the next: with
        // 4 floors won, the sweep shows floor 4 and the top floor 5.
        if (_dungeon.Floor > 0) _sweep.Second.Text = $"{Written(_dungeon.Worth(1))}   {Written(new(GoodsType.Diamond, DailyDungeonRun.Diamonds))}";
        else _sweep.Second.Term = "TeamDungeon/NoFloor";
    }

    void ShowFight()
    {
        bool hasLeader = _dungeon.Party.Leader != ModeParty.Nobody, hasRun = _dungeon.RunsLeft > 0;
        _fight.Interactable = hasLeader && hasRun;
        // The second line appears only to say why the button is off.
        _fight.Second.Active = !_fight.Interactable;
        // Having no runs comes before having no leader, since forming a party wouldn't help then.
        _fight.Second.Term = hasRun ? "TeamDungeon/NoLeader" : "Dungeons/Done";
    }

    void Sweep()
    {
        // Settle checks the runs again and gives null if none can be swept, and then no window
        // opens. The diamonds must be passed here because Settle pays none by default.
        if (_dungeon.Settle(1, DailyDungeonRun.Diamonds) is { } paid) ItemEarnPopup.ShowPopup(paid);
    }

    static string Written(GoodsAmount goods) => $"<sprite={GoodsKind.Of(goods.Kind).Icon}> {GoodsLabel.Write(goods)}";

    static Panel Goods(IconView picture, Label amount, string why) => new(Style.Card)
    {
        Height = 80,
        Content =
        [
            new Row
            {
                Fills = true,
                Pad = new(14, 6, 18, 6),
                Gap = 14,
                Content = [picture, new Column { Grow = 1, Along = Align.Center, Content = [amount, Words.Term(why, Style.NoteText)] }],
            },
        ],
    };
}
