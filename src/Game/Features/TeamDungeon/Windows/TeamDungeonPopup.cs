/*
 * Lets the player pick one of the dungeons open today, form its party, and fight or sweep from the
 * sheet at the side. Build makes the cards, stage, roster and sheet once; after that Write brings
 * cards, texts and sheet up to date whenever a dungeon's values or the language change. Choose
 * switches land, coins and party to another dungeon and ends in Write. Stage, roster and sheet
 * work on the chosen dungeon's party, which the first two reach through the shared _forming.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.TeamDungeon;

/// <summary>The six team dungeons, and the party that goes to the chosen one. Only one that is open today can be chosen.</summary>
sealed class TeamDungeonPopup() : PopupObjectParent(WindowKind.Full), IGuided
{
    const float RailWidth = 288, SheetWidth = 412, Inset = 14, Road = 396, RoadToRoster = 54;

    /// <summary>
    /// Holds the first dungeon's party only until Choose puts in that of the chosen one.
    /// </summary>
    readonly PartyForming _forming = new(DungeonOfTeam.All[0].Party, CharacterDetailPopup.LookAt);
    readonly TeamSheet _sheet = new() { Width = SheetWidth };
    readonly Label _day = new(Style.HeadingLight) { Name = "day" }, _floor = new(Style.DisplayLight) { Name = "floor" };
    readonly Node _coins = new() { Width = 150, Height = 44 };
    TeamCard[] _cards = [];
    PartyStage _stage = null!;
    /// <summary>
    /// Null until the first Write picks a dungeon.
    /// </summary>
    DungeonOfTeam? _chosen;

    /// <summary>Who has no party yet lets it be formed first.</summary>
    public Node? GuideTarget => QuestManager.instance.Asks(EQuestType.EnterDailyDungeon) && _forming.Party.Leader == ModeParty.Nobody ? this.Find<Button>("form") : null;

    public override bool LeavePage()
    {
        // While a member is being chosen, going back only ends that and returns true; otherwise
        // false lets the page be left.
        if (!_forming.IsChoosing) return false;
        _forming.Stop();
        return true;
    }

    protected override Node Build()
    {
        _cards = [.. DungeonOfTeam.All.Select(dungeon => new TeamCard(dungeon, () => Click(dungeon)))];
        _stage = new PartyStage(_forming, Road) { Fills = true };
        this.Follows([.. DungeonOfTeam.All.SelectMany(static dungeon => dungeon.Changes), DataChanged.OnLanguageChanged], Write);
        // A change of party touches only what the sheet says about fighting, so the cards are left
        // alone.
        _forming.Changed += WriteSheet;
        return new WindowFrame("Unlock/TeamDungeon", new Row { Gap = Style.Gap, Items = Align.Stretch, Content = [Rail(), Stage().Growing()] }, Leave, _coins, Help);
    }

    Column Rail() => new()
    {
        Width = RailWidth,
        Gap = 10,
        Content =
        [
            .. _cards,
            new Row
            {
                Height = 32,
                Gap = 8,
                Along = Align.Center,
                Content = [new IconView(Icon.Calendar, 28), Words.Term("TeamDungeon/AllOpen", Style.NoteText with { Color = Style.Text })],
            },
        ],
    };

    /// <summary>
    /// The facts are 396 + 54 - 14 = 436 high and start below a padding of 14, so they end 450
    /// down, which is 54 below Road.
    /// </summary>
    Node Stage() => new()
    {
        Content =
        [
            _stage,
            new Column { X = 24, Y = 14, Content = [_day, _floor] },
            new Row
            {
                Fills = true,
                Pad = new(Inset),
                Gap = Inset,
                Items = Align.Stretch,
                Content =
                [
                    new Column { Grow = 1, Content = [Facts().Sized(float.NaN, Road + RoadToRoster - Inset), new PartyRoster(_forming) { Grow = 1 }] },
                    _sheet,
                ],
            },
        ],
    };

    static Row Facts()
    {
        var mode = BattleMode.Of(DungeonType.DAILY_DUNGEON);
        return new() { Gap = 10, Along = Align.End, Items = Align.Start, Content = [Fact(Icon.Boss, "TeamDungeon/Waves", mode.Waves), Fact(Icon.Hourglass, "Dungeons/Seconds", mode.Seconds)] };
    }

    static Panel Fact(Icon icon, string term, object value) => new(Style.Pill)
    {
        Height = 46,
        Pad = new(10, 4, 20, 4),
        Content = [new Row { Gap = 8, Content = [new IconView(icon, 32), Words.Term(term, Style.BodyLight, Align.Start, value)] }],
    };

    void Click(DungeonOfTeam dungeon)
    {
        // Names the team's own day, not the last of the week, on which all are open.
        if (!dungeon.IsOpen) UI_Controller.Ins.ShowToast(TextTable.Fill(TD.Text("TeamDungeon/Closed"), TeamDays.Own(dungeon)));
        else if (dungeon != _chosen) Choose(dungeon);
    }

    void Choose(DungeonOfTeam dungeon)
    {
        // Set before the party is swapped and before Write, because Write and WriteSheet both read
        // it.
        _chosen = dungeon;
        _stage.Land = dungeon.Land;
        _coins.Refill(new GoodsPill(dungeon.Coins.Kind) { Fills = true });
        _forming.Party = dungeon.Party;
        Write();
    }

    /// <summary>At midnight another dungeon opens, and the chosen one may have closed.</summary>
    void Write()
    {
        // Choose calls Write again, and this ends there because OfToday gives an open dungeon for
        // each day from 0 to 6. Only being open counts: a chosen dungeon without runs left stays
        // chosen.
        if (_chosen is not { IsOpen: true })
        {
            Choose(DungeonOfTeam.OfToday);
            return;
        }
        // The cards were made from All in its order, so one index serves both.
        for (int i = 0; i < _cards.Length; i++) _cards[i].Show(DungeonOfTeam.All[i] == _chosen);
        _day.Text = FightNames.Of(DungeonType.DAILY_DUNGEON);
        _floor.Text = TextTable.Fill(TD.Text("TeamDungeon/Floor"), _chosen.Floor + 1);
        WriteSheet();
    }

    void WriteSheet()
    {
        // The party may change before any dungeon is chosen.
        if (_chosen != null) _sheet.Show(_chosen);
    }

    static void Help() => UI_PopUp.MakePopUp_OK(TD.Text("Unlock/TeamDungeon"), TD.Text("TeamDungeon/Help"), false);
}
