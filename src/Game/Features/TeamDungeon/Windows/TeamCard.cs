/*
 * Shows one team's dungeon as a card whose click is answered by the list that holds it, with a
 * smaller button inside that opens the sweep window for the team. The constructor sets what stays
 * the same, such as land, name and shade. Show writes all that depends on the day, the floor, the
 * runs and the choice; the card follows no changes itself, so its owner has to call Show after
 * each.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.TeamDungeon;

/// <summary>One team's dungeon in the list of the six: its day and its floor, and a way to sweep it.</summary>
sealed class TeamCard : Button
{
    const float Corners = 18, OpenGrows = 1.3f;

    static readonly Surface Rim = Surface.None with { Border = Style.PaperLine, BorderWidth = 2, Radius = Corners };

    /// <summary>The light over a land that nobody can enter today.</summary>
    static readonly SKColor Night = new(176, 158, 196);

    /// <summary>Behind the words, by team.</summary>
    static readonly uint[] Shades = [0x1E5A50, 0x7A3C74, 0x14647A, 0x5A4030, 0x2C4A88, 0x2A1C66];

    readonly DungeonOfTeam _dungeon;
    readonly PlaceView _land = new(Corners);
    readonly Label _name = new(Style.HeadingLight) { Name = "team" }, _day = new(Style.NoteLight) { Name = "day", Grow = 1 }, _floor = new(Style.NoteLight) { Name = "floor" };
    readonly IconView _lock = new(Icon.Lock, 20);
    readonly Badge _runs = new() { Pin = new(1, 0, 6, -8) };
    readonly Button _sweep;
    readonly ChosenFrame _frame = new() { Fills = true };
    readonly Panel _rim = new(Rim) { Fills = true };

    public TeamCard(DungeonOfTeam dungeon, Action clicked) : base(Surface.None, clicked)
    {
        _dungeon = dungeon;
        Name = $"{dungeon.Team}";
        _name.Term = dungeon.Team.Term();
        _land.Land = dungeon.Land;
        // Shades is indexed by the team's number, so it needs an entry for each team, in the order
        // of the enum.
        _land.Add(new Veil(Colors.Hex(Shades[(int)dungeon.Team]), .8f) { Fills = true });
        _sweep = new Button(Style.Button(Style.Violet, 12), () => PopupManager.instance.Popup(GameScenePopupIndex.Daily_AutoBattle_Popup, dungeon.Team))
        {
            Name = "sweep",
            Width = 46,
            Height = 42,
            Content = [new IconView(Icon.Skip, 30)],
        };
        Content =
        [
            _land,
            new Row
            {
                Fills = true,
                Pad = new(8, 6),
                Gap = 6,
                Content =
                [
                    new IconView($"{(int)dungeon.Team}t", 48),
                    new Column
                    {
                        Grow = 1,
                        Along = Align.Center,
                        Content = [new Row { Height = 42, Gap = 6, Content = [_name.Growing(), _sweep] }, new Row { Gap = 4, Content = [_lock, _day, _floor] }],
                    },
                ],
            },
            _rim, _frame, _runs,
        ];
    }

    public void Show(bool isChosen)
    {
        bool isOpen = _dungeon.IsOpen;
        // The chosen card weighs 1.3 against 1 for each other one when the rail shares out its
        // height.
        Grow = isChosen ? OpenGrows : 1;
        _land.Light = isOpen ? default : Night;
        _lock.Active = !isOpen;
        // For team 2 this gives tomorrow on day 1, today on days 2 and 6, and the name of day 6 on
        // days 3 and 4.
        _day.Text = TeamDays.Next(_dungeon);
        _name.Style = isChosen ? Style.TitleLight : Style.HeadingLight;
        (_day.Style, _floor.Style) = isOpen ? (Style.LevelLight, Style.BodyLight) : (Style.NoteLight, Style.NoteLight);
        _floor.Text = TextTable.Fill(TD.Text("TeamDungeon/Floor"), _dungeon.Floor + 1);
        // Hidden while the dungeon is closed or no floor is won, since a sweep repeats the last
        // floor won.
        _sweep.Active = isOpen && _dungeon.Floor > 0;
        // Can be off while the badge still shows a run: with 1 left and a fight under way in this
        // dungeon, that run is held back from sweeps.
        _sweep.Interactable = _dungeon.CanSweep();
        // RunsLeft is 0 on closed days, so the badge goes then too.
        _runs.Active = _dungeon.RunsLeft > 0;
        _runs.Text = $"{_dungeon.RunsLeft}";
        (_frame.Active, _rim.Active) = (isChosen, !isChosen);
    }
}
