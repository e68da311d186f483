using Tarnwick.Art.Icons;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Characters;

/// <summary>The player's card: who she is, how far she has come, and the heroine who stands for her.</summary>
public sealed class ProfilePopup() : PopupObjectParent(WindowKind.Full)
{
    readonly Label _name = new(Style.TitleText) { Name = "nickname", Plain = true }, _title = new(Style.BodyLight, Align.Center) { Name = "title" };
    readonly Label _level = Fact("level"), _stage = Fact("stage"), _time = Fact("time"), _rank = Fact("rank"), _power = Fact("power");
    readonly Button _rename = new(Style.Button(Style.Sky, 14), static () => PopupManager.instance.Popup(GameScenePopupIndex.NickNameSetPopup))
    {
        Name = "rename", Width = 48, Height = 48, Content = [new IconView(Icon.Edit, 34).Pinned(.5f, .5f)],
    };

    HeroineStage? _stageOfHer;

    /// <summary>To be called when something on the card has changed.</summary>
    public static void ShowAnew()
    {
        var windows = PopupManager.instance;
        if (windows.IsOpen(GameScenePopupIndex.ProfilePopup)) windows.Find<ProfilePopup>(GameScenePopupIndex.ProfilePopup).profilePopupSet();
    }

    public override void PopupStart()
    {
        base.PopupStart();
        profilePopupSet();
    }

    /// <summary>Everything on the card, anew.</summary>
    public void profilePopupSet()
    {
        var player = DB_PlayerGameData.Ins;
        var terms = Scene.Terms;
        _stageOfHer!.Show(player.EquippedCharacterProfile_M().Value);
        _name.Text = player.nickname.Value ?? "";
        _title.Text = PlayerTitles.Name(PlayerTitles.Ins.Worn);
        _rename.Active = QuestGate.IsOpen("Nickname");
        _level.Text = terms.Format("New/Profile_Level", player.playerLevel.Value);
        _stage.Text = terms.Format("New/Profile_Stage", player.stageClearIndex.Value);
        _time.Text = terms.Format("New/Profile_PlayTime", PlayTime(player.tPlaySec.Value));
        _rank.Text = terms.Format("New/Profile_Ranking", Rank());
        _power.Text = terms.Format("New/Profile_CombatPower", PlayerStatManager.instance.PowerText);
    }

    /// <summary>Whole days, hours and minutes.</summary>
    internal static string PlayTime(int seconds)
    {
        var time = TimeSpan.FromSeconds(seconds);
        return TextTable.Fill(TD.Text("Kit/DaysToMinutes"), time.Days, time.Hours, time.Minutes);
    }

    protected override Node Build()
    {
        _stageOfHer = new HeroineStage(ChooseHeroine, .95f) { Grow = 1 };
        return new WindowFrame("Profile/Title", new Row { Gap = Style.Edge, Items = Align.Stretch, Content = [_stageOfHer, Card()] }, Leave);
    }

    string Rank()
    {
        var she = SignedIn.Ins;
        if (she.iServerNo < 0) return "-";
        int place = she.iRankingOrderMy_Stage;
        return $"{she.ServerName} - {Scene.Terms.Format(Words.PlaceTerm(place), place)}";
    }

    static void ChooseHeroine() => PopupManager.instance.Popup(GameScenePopupIndex.ProfileSelectPopup);

    static void OpenTitles() => PopupManager.instance.Popup(GameScenePopupIndex.ProfileSidePopup);

    static Label Fact(string name) => new(Style.TitleText) { Name = name, Grow = 1 };

    static Panel Line(Icon icon, SKColor color, Label text) => new(Style.Card)
    {
        Grow = 1,
        Content =
        [
            new Row
            {
                Fills = true,
                Pad = new(16, 6),
                Gap = Style.Margin,
                Content = [new PatchedIcon(icon, color, 64), text],
            },
        ],
    };

    Column Card() => new()
    {
        Width = 760,
        Gap = Style.Gap,
        Content =
        [
            new Row
            {
                Height = 64,
                Gap = Style.Gap,
                Content = [_name, _rename, new Node { Grow = 1 }, new Panel(Style.Ribbon) { Height = 46, Pad = new(20, 2), Content = [_title] }],
            },
            Line(Icon.ExpGain, Style.Sky, _level),
            Line(Icon.Map, Style.Mint, _stage),
            Line(Icon.Clock, Style.Honey, _time),
            Line(Icon.Trophy, Style.Violet, _rank),
            Line(Icon.Power, Style.Coral, _power),
            new Row
            {
                Gap = Style.Gap,
                Content =
                [
                    Buttons.Make("Profile/Titles", Style.Violet, OpenTitles, grow: 1).Named("titles"),
                    Buttons.Make("Profile/ChangeHeroine", Style.Honey, ChooseHeroine, grow: 1).Named("heroine"),
                ],
            },
        ],
    };
}
