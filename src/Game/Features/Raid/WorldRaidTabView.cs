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
    const float RailWidth = 288, SheetWidth = 424, Inset = 14, Road = 412, Share = .72f, BelowHeight = 344, BossAt = 900, BossSize = .5f;

    readonly PartyForming _forming = new(RaidEntry.Party, CharacterDetailPopup.LookAt);
    readonly Label _name = new(Style.DisplayLight) { Name = "boss" }, _favours = new(Style.BodyLight) { Name = "favours" };
    readonly IconView _class = new("", 36), _has = new(Art.Icons.Icon.Check, 28);
    readonly GradeRow _grades = new() { Grow = 1 };
    BossCard[] _cards = [];
    PartyStage _stage = null!;
    RaidSheet _sheet = null!;
    BossAbout _about = null!;
    Node _facts = null!, _list = null!;
    Button _back = null!;
    RaidBoss? _boss;

    /// <summary>The list of heroines lies over what the boss is like.</summary>
    public override bool LeavePage()
    {
        if (_forming.IsChoosing) _forming.Stop();
        else if (_list.Active) ShowList(false);
        else return false;
        return true;
    }

    public override void PopupStart()
    {
        base.PopupStart();
        ShowList(false);
        Write();
        if (_boss != null) RankingBoards.Ins[_boss.Board].Open();
    }

    protected override Node Build()
    {
        _cards = [.. RaidBoss.Round.Select(boss => new BossCard(boss, .42f, static () => { }))];
        _stage = new PartyStage(_forming, Road, Share) { Fills = true };
        _sheet = new RaidSheet(() => { if (_boss != null) RaidEntry.Fight(_boss); }) { Width = SheetWidth };
        _about = new BossAbout(Buttons.Make("Raid/ChangeParty", Style.Violet, () => ShowList(true)).Named("form").Sized(220, 50)) { Height = 154 };
        _back = Buttons.Make("Raid/Back", Style.Sky, () => ShowList(false)).Named("back").Sized(150, 46).Pinned(1, 0, -14, 10);
        _facts = new Column { Fills = true, Gap = Inset, Content = [_about, _grades] };
        _list = new Node { Fills = true, Active = false, Content = [new PartyRoster(_forming) { Fills = true }, _back] };
        var player = DB_PlayerGameData.Ins;
        this.Follows([.. player.worldRaidRecords, .. RaidBoss.Round.Select(static boss => RankingBoards.Ins[boss.Board]), DataChanged.OnAttendance, DataChanged.OnLanguageChanged], Write);
        _forming.Changed += WriteParty;
        return new WindowFrame("Hud/WorldRaid", new Row { Gap = Style.Gap, Items = Align.Stretch, Content = [new Column { Width = RailWidth, Gap = 12, Content = _cards }, Stage().Growing()] }, Leave, Beside(), Help);
    }

    static Row Beside() => new()
    {
        Gap = 10,
        Content = [new TimeLeft(static () => RaidSeason.SecondsLeft, "Raid/EndsIn", inTitle: true), new GoodsPill(GoodsType.TokenOfCourage) { Width = 170 }],
    };

    Node Stage() => new()
    {
        Content =
        [
            _stage,
            new Column
            {
                X = 28,
                Y = 14,
                Items = Align.Start,
                Content = [_name, new Panel(Style.Pill) { Height = 48, Pad = new(8, 4, 18, 4), Content = [new Row { Gap = 8, Content = [_class, _favours, _has] }] }],
            },
            new Row
            {
                Fills = true,
                Pad = new(Inset),
                Gap = Inset,
                Items = Align.Stretch,
                Content = [new Column { Grow = 1, Content = [new Node { Grow = 1 }, new Node { Height = BelowHeight, Content = [_facts, _list] }] }, _sheet],
            },
        ],
    };

    void ShowList(bool on)
    {
        (_list.Active, _facts.Active) = (on, !on);
        if (!on && _forming.IsChoosing) _forming.Stop();
    }

    void Write()
    {
        foreach (var card in _cards) card.Write();
        if (RaidBoss.OfSeason is not { } boss) return;
        if (boss != _boss) Face(boss);
        _name.Term = boss.Name;
        _class.Picture = $"{(int)boss.Favours}c";
        (_favours.Term, _favours.Values) = ("Raid/Favours", [TD.Text(boss.Favours.Term())]);
        _about.Show(boss);
        _grades.Show(boss.Grade);
        WriteParty();
    }

    void Face(RaidBoss boss)
    {
        _boss = boss;
        _stage.Land = boss.Stage;
        _stage.Face(boss.Figure!, BossAt, BossSize);
    }

    void WriteParty()
    {
        if (_boss is null) return;
        if (_forming.IsChoosing && !_list.Active) ShowList(true);
        _back.Active = !_forming.IsChoosing;
        int leader = _forming.Party.Leader;
        _has.Active = leader != ModeParty.Nobody && CharacterInfoManager.instance.characters[leader].characterClass == _boss.Favours;
        _sheet.Show(_boss);
    }

    static void Help() => UI_PopUp.MakePopUp_OK(TD.Text("Hud/WorldRaid"), TD.Text("Raid/Help"), false);
}
