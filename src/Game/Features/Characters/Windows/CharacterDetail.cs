using Tarnwick.Art.Heroines;
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Characters;

/// <summary>One heroine: herself at the left, what is to be said about her at the right.</summary>
sealed class CharacterDetail : Node
{
    const float SheetWidth = 340, Edge = 14;

    readonly HeroineStage _stage;
    readonly Label _name = new(Style.TitleText) { Name = "name" }, _epithet = new(Style.NoteText), _kind = new(Style.NoteText);
    readonly IconView _class = new(Icon.Sword, 28), _team = new(Icon.Crown, 28);
    readonly Label _rank = new(Style.HeadingLight, Align.Center) { Plain = true, Pin = new(.5f, .5f) };
    readonly Panel _rankPlate;
    readonly HeroineSheet _sheet;
    readonly AwakeningPanel _awakening;
    readonly Button _gift;
    readonly GoodsLabel _diamonds = new(null, 24, Style.BodyLight);

    CharacterInfo _she = CharacterInfoManager.instance.characters[0];

    /// <param name="place">Puts the heroine who shows into the party or takes her out.</param>
    public CharacterDetail(Action<int> place)
    {
        Fills = true;
        _stage = Add(new HeroineStage(ButtonOnIllustView, .93f, SheetWidth + Edge) { Fills = true, Name = "picture" });
        _rankPlate = Add(new Panel(Surface.None) { Width = 74, Height = 44, Pin = new(0, 0, 16, 16), Content = [_rank] });
        _gift = Add(new Button(Style.Strike, () => FirstOwnerReward.GetFirstReward(_she.index))
        {
            Name = "gift",
            Pin = new(0, 1, 16, -18),
            Height = 76,
            Pad = new(14, 6),
            Content =
            [
                new Row
                {
                    Gap = Style.Tight,
                    Content = [new IconView(Icon.Gift, 50), new Column { Content = [Words.Term("Party/Gift", Style.NoteLight), _diamonds] }],
                },
            ],
        });
        _sheet = new HeroineSheet(ChangePanel, () => place(_she.index)) { Grow = 1 };
        _awakening = new AwakeningPanel(ChangePanel) { Grow = 1, Active = false };
        _sheet.Risen += () => _stage.Rejoice("Prefabs/Job_lv_up0", 2.4f);
        _awakening.Awakened += () => _stage.Rejoice("Prefabs/Job_lv_up1", 2.6f);
        Add(new Row { Fills = true, Pad = new(Edge), Along = Align.End, Items = Align.Stretch, Content = [Sheet()] });
        this.Follows([DataChanged.OnGoodsChanged, DataChanged.OnCharacterChanged, DataChanged.OnDiamondChanged, DataChanged.OnLanguageChanged], UpdateUI);
    }

    public CharacterInfo Heroine => _she;

    public bool FormsParty { set => _sheet.FormsParty = value; }

    public void Show(int index)
    {
        _she = CharacterInfoManager.instance.characters[index];
        var rank = (Rank)_she.characterRank;
        _stage.Show(index);
        _rank.Text = $"{rank}";
        _rankPlate.Surface = Style.Button(Style.Of(rank));
        _class.Picture = $"{(int)_she.characterClass}c";
        _team.Picture = $"{(int)_she.characterTeam}t";
        _sheet.Show(_she);
        _awakening.Show(_she);
        ShowPanel(awakening: false);
        UpdateUI();
    }

    public void ChangePanel() => ShowPanel(!_awakening.Active);

    /// <summary>Leads from her awakenings back to herself.</summary>
    public bool LeavePage()
    {
        if (!_awakening.Active) return false;
        ChangePanel();
        return true;
    }

    /// <summary>Her picture alone, for those who have met her.</summary>
    public void ButtonOnIllustView()
    {
        if (CharacterInfo.IsOwned(_she.index)) PopupManager.instance.Popup(GameScenePopupIndex.CharacterDetailIllust, _she.index);
        else UI_Controller.Ins.ShowToast(Scene.Terms["New/Party_Char_ZoomMsg"]);
    }

    public void UpdateUI()
    {
        _name.Text = _she.name;
        _epithet.Text = _she.nickName;
        _kind.Text = Scene.Terms.Format("Kit/And", Scene.Terms[_she.characterClass.Term()], Scene.Terms[_she.characterTeam.Term()]);
        _gift.Active = FirstOwnerReward.CanClaim(_she.index);
        _diamonds.Amount = FirstOwnerReward.Of(_she.characterRank);
        _sheet.UpdateUI();
        _awakening.UpdateUI();
    }

    void ShowPanel(bool awakening)
    {
        _awakening.Active = awakening;
        _sheet.Active = !awakening;
    }

    Panel Sheet() => new(Style.Window)
    {
        Width = SheetWidth,
        Solid = true,
        Content =
        [
            new Column
            {
                Fills = true,
                Pad = new(16, 12),
                Gap = 2,
                Content = [_name, _epithet, new Row { Gap = Style.Tight, Height = 36, Content = [_class, _team, _kind] }, _sheet, _awakening],
            },
        ],
    };
}
