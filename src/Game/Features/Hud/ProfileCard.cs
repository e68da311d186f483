using Tarnwick.Art.Icons;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Hud;

/// <summary>Who plays: face, name, level, experience and combat power.</summary>
public sealed class ProfileCard : Button
{
    readonly HeroFace _face = new(88, Style.Honey);
    readonly Label _name = new(Style.HeadingLight) { Name = "nickname", Plain = true, Grow = 1 };
    readonly Label _level = new(Style.LevelLight, Align.End) { Name = "level", Term = "Kit/Lv" };
    readonly Gauge _experience = Looks.Gauge(Style.Sky);
    readonly Label _share = new(Style.NoteLight, Align.End) { Plain = true, Width = 46 };
    readonly Label _power = new(Style.PowerText) { Name = "power", Plain = true, Grow = 1 };

    public ProfileCard(Action clicked) : base(Style.Hud, clicked)
    {
        Width = 410;
        Height = 108;
        Add(new Row { Fills = true, Pad = new(10), Gap = Style.Gap, Content = [_face, Facts()] });
        var player = DB_PlayerGameData.Ins;
        this.Follows([player.equippedCharacter, player.equippedCharacterProfile, player.nickname], ShowWho);
        this.Follows([player.playerLevel, player.playerExp], ShowLevel);
        this.Follows([PlayerStat.OnPowerChanged, DataChanged.OnLanguageChanged], ShowPower);
    }

    void ShowWho()
    {
        var player = DB_PlayerGameData.Ins;
        _face.Index = player.EquippedCharacterProfile_M().Value;
        _name.Text = player.ShownName;
    }

    void ShowLevel()
    {
        int percent = Math.Clamp((int)MathF.Round(PlayerLevel.Share * 100, MidpointRounding.AwayFromZero), 0, 100);
        _level.Values = [DB_PlayerGameData.Ins.playerLevel.Value];
        _experience.Fill = percent / 100f;
        _share.Text = $"{percent}%";
    }

    void ShowPower() => _power.Text = PlayerStatManager.instance.PowerText;

    Column Facts() => new()
    {
        Grow = 1,
        Gap = 4,
        Along = Align.Center,
        Content =
        [
            new Row
            {
                Height = 28,
                Content =
                [
                    new Button(Surface.None, ChangeName) { Name = "rename", Grow = 1, Height = 28, Content = [new Row { Fills = true, Content = [_name] }] },
                    _level,
                ],
            },
            new Row { Height = 20, Gap = Style.Tight, Content = [_experience.Growing(), _share] },
            new Row { Height = 30, Gap = Style.Tight, Content = [new IconView(Icon.Sword, 28), _power, Words.Term("Hud/Power", Style.NoteLight, Align.End)] },
        ],
    };

    void ChangeName()
    {
        var terms = Scene.Terms;
        if (QuestGate.ClosedBy("Nickname") is { } why) UI_PopUp.MakePopUp_OK(terms["New/Popup_Guidance"], why, false);
        else PopupManager.instance.Popup(GameScenePopupIndex.NickNameSetPopup);
    }
}
