/*
 * Runs the raid window: boss cards at the left, and beside them the stage with the party, the
 * grades or the roster, and the fight sheet. Build makes the parts and subscribes; Write then
 * refreshes everything for the present boss, and WriteParty just what depends on the party. One
 * PartyForming is shared by the stage and the roster, and its Changed event leads to WriteParty.
 * ShowList swaps grades and roster, which share one place.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Raid;

/// <summary>
/// The world raid: four bosses who take turns, the one of this season with the party that faces it, and what her damage is
/// worth. A click on somebody of the party opens the list of those who could come.
/// </summary>
public sealed class WorldRaidTabView() : PopupObjectParent(WindowKind.Full)
{
    const float RailWidth = 288, SheetWidth = 424, Inset = 14, GradesHeight = 176, ListHeight = 344, RiseSeconds = .25f;

    readonly PartyForming _forming = new(RaidEntry.Party, CharacterDetailPopup.LookAt);
    readonly Label _name = new(Style.DisplayLight) { Name = "boss" }, _favours = new(Style.BodyLight) { Name = "favours" };
    readonly IconView _class = new("", 36), _has = new(Icon.Check, 28);
    readonly SeasonPause _pause = new() { Pin = new(.5f, 0, 0, 48) };
    readonly TimeLeft _ends = new(static () => RaidSeason.SecondsLeft, "Raid/EndsIn", inTitle: true);
    BossCard[] _cards = [];
    RaidStage _stage = null!;
    RaidSheet _sheet = null!;
    GradeRow _grades = null!;
    Node _season = null!, _facts = null!, _list = null!;
    Button _back = null!, _change = null!;

    /// <summary>
    /// Null means that nobody can be fought now, and the window then shows the pause instead. It is
    /// worked out on each read, so handlers see the boss of the moment and have to check for null.
    /// </summary>
    static RaidBoss? Boss => RaidSeason.IsOpen ? RaidBoss.OfSeason : null;

    /// <summary>The list of heroines lies over the grades.</summary>
    public override bool LeavePage()
    {
        // One layer closes per call: a choice under way first, then the list. False says that
        // nothing here was left to close.
        if (_forming.IsChoosing) _forming.Stop();
        else if (_list.Active) ShowList(false);
        else return false;
        return true;
    }

    public override void PopupStart()
    {
        base.PopupStart();
        // The pattern also covers a start before Build, when _list is still null. A roster left
        // open gives way to the grades.
        if (_list is { Active: true }) ShowList(false);
    }

    protected override void OnShown()
    {
        if (Boss is { } boss) BoardHead.Ask(boss);
    }

    protected override Node Build()
    {
        _cards = [.. RaidBoss.Round.Select(static boss => new BossCard(boss, 204, Answer))];
        _stage = new RaidStage(_forming) { Fills = true };
        // The boss is looked up at the click, not when the sheet is built, so a sheet that
        // outlives a change of boss starts the fight with the present one.
        _sheet = new RaidSheet(static () => { if (Boss is { } boss) RaidEntry.Fight(boss); }) { Width = SheetWidth };
        _grades = new GradeRow { Height = GradesHeight };
        _back = Buttons.Make("Raid/Back", Style.Sky, () => ShowList(false)).Named("back").Sized(150, 46).Pinned(1, 0, -14, 10);
        _change = Buttons.Make("Raid/ChangeParty", Style.Violet, () => ShowList(true)).Named("form").Sized(200, 50);
        _facts = new Column { Fills = true, Gap = Inset, Along = Align.End, Content = [new Row { Pad = new(Inset, 0), Content = [_change] }, _grades] };
        _list = new Node { Fills = true, Active = false, Content = [new PartyRoster(_forming) { Fills = true }, _back] };
        _season = Season();
        // Time running out changes none of the data followed below, so the countdown has to call
        // Write itself to swap the boss for the pause.
        _ends.Countdown.RanOut += Write;
        var player = DB_PlayerGameData.Ins;
        this.Follows(
            [
                .. player.worldRaidRecords, player.worldraidRewardAvail, player.worldraidWeekRwdAvail,
                RankingBoards.Ins[RankingBoards.FirstOfRaid], .. RaidBoss.Round.Select(static boss => RankingBoards.Ins[boss.Board]),
                DataChanged.OnAttendance, DataChanged.OnLanguageChanged,
            ], Write);
        // A change of the party skips Write, so cards, stage and grades aren't written again for
        // it.
        _forming.Changed += WriteParty;
        return new WindowFrame("Hud/WorldRaid", new Row
        {
            Gap = Style.Gap,
            Items = Align.Stretch,
            Content = [new Column { Width = RailWidth, Gap = 12, Content = _cards }, new Node { Grow = 1, Content = [_stage, _season, _pause] }],
        }, Leave, new Row { Gap = 10, Content = [_ends, new GoodsPill(GoodsType.TokenOfCourage) { Width = 170 }] }, Help);
    }

    Node Season() => new()
    {
        Fills = true,
        Content =
        [
            new Column
            {
                X = 28,
                Y = 14,
                Gap = 4,
                Items = Align.Start,
                Content = [_name, About()],
            },
            new Row
            {
                Fills = true,
                Pad = new(Inset),
                Gap = Inset,
                Items = Align.Stretch,
                Content = [new Column { Grow = 1, Along = Align.End, Content = [new Node { Height = ListHeight, Content = [_facts, _list] }] }, _sheet],
            },
        ],
    };

    /// <summary>
    /// The button stands inside _season, which Write hides while there is no boss. The tip relies
    /// on that, as it uses Boss without a check; Tell checks for itself.
    /// </summary>
    Button About() => new(Style.Pill, Tell)
    {
        Name = "about",
        Tip = static () => new BossTip(Boss!),
        Height = 48,
        Pad = new(8, 4, 18, 4),
        Content = [new Row { Gap = 8, Content = [_class, _favours, _has] }],
    };

    /// <summary>It rises in place of the grades.</summary>
    void ShowList(bool on)
    {
        (_list.Active, _facts.Active) = (on, !on);
        // The stage is told first, then whichever part comes in starts 344 off its place and
        // slides to 0 in a quarter of a second.
        _stage.MakeRoom(on);
        var comes = on ? _list : _facts;
        // A quick second click may find the last slide still running; it is ended before the
        // offset is set, or both would move the same node.
        comes.KillTweens();
        comes.ShiftY = ListHeight;
        comes.ShiftTo(0, 0, RiseSeconds);
        // Closing the list has to end the choice as well, otherwise the next WriteParty would find
        // IsChoosing set and open the list again.
        if (!on && _forming.IsChoosing) _forming.Stop();
    }

    void Write()
    {
        foreach (var card in _cards) card.Write();
        var boss = Boss;
        // Season and timer show just when the pause doesn't. The stage and the pause are written
        // in both cases; the lines after the return need a boss.
        _season.Active = _ends.Active = boss != null;
        _pause.Active = boss is null;
        _stage.Show(boss);
        _pause.Write();
        if (boss is null) return;
        _name.Term = boss.Name;
        // The picture's name is the number of the class with a c behind it: a class of value 2
        // gives "2c".
        _class.Picture = $"{(int)boss.Favours}c";
        (_favours.Term, _favours.Values) = ("Raid/Favours", [TD.Text(boss.Favours.Term())]);
        _grades.Show(boss);
        WriteParty();
    }

    void WriteParty()
    {
        if (Boss is not { } boss) return;
        // A choice can begin on the stage while the grades are showing, so the list is opened for
        // it here. The check on _list keeps the slide from starting again at every change during
        // the choice.
        if (_forming.IsChoosing && !_list.Active) ShowList(true);
        // While somebody is being chosen the back button is gone; LeavePage still ends the choice.
        _back.Active = !_forming.IsChoosing;
        int leader = _forming.Party.Leader;
        // an empty place asks for a leader by itself
        _change.Active = leader != ModeParty.Nobody;
        // The tick tells that the leader has the class this boss favours. Nobody is ruled out
        // first, because leader is used as an index into the characters.
        _has.Active = leader != ModeParty.Nobody && CharacterInfoManager.instance.characters[leader].characterClass == boss.Favours;
        _sheet.Show(boss);
    }

    /// <summary>Whoever doesn't wait now can't be fought.</summary>
    static void Answer(RaidBoss boss)
    {
        // No reason means that this boss can be fought, and then the click does nothing.
        if (RaidEntry.ClosedBy(boss) is { } reason) UI_Controller.Ins.ShowToast(reason);
    }

    static void Help() => UI_PopUp.MakePopUp_OK(TD.Text("Hud/WorldRaid"), TD.Text("Raid/Help"), false);

    static void Tell()
    {
        if (Boss is { } boss) UI_PopUp.MakePopUp_OK(TD.Text(boss.Name), BossTip.Write(boss), false);
    }
}
