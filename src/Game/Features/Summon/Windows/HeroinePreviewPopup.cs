using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.Features.Friend;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>Whom the preview shows.</summary>
/// <param name="CanBeChosen">She may be the one that the friend gives.</param>
public sealed record HeroinePreview(int Heroine, bool CanBeChosen = false);

/// <summary>Somebody whom the player may not have yet: who she is and what she can do.</summary>
public sealed class HeroinePreviewPopup() : PopupObjectParent(WindowKind.LargeDialog)
{
    const float SheetWidth = 430, Edge = 14;

    readonly HeroineStage _stage = new(static () => { }, .95f, SheetWidth + Edge) { Fills = true };
    readonly Label _name = new(Style.TitleText) { Name = "name", Plain = true }, _epithet = new(Style.SoftText) { Plain = true }, _kind = new(Style.NoteText);
    readonly IconView _class = new("", 30), _team = new("", 30);
    readonly Label _rank = new(Style.HeadingLight, Align.Center) { Plain = true, Pin = new(.5f, .5f) };
    readonly Panel _plate = new(Surface.None) { Width = 74, Height = 44, Pin = new(0, 0, 16, 16) };
    readonly HeroineFacts _facts = new(static () => PopupManager.instance.Popup(GameScenePopupIndex.CharacterStatPopup));
    readonly SkillCard _skills = new() { Grow = 1 };
    readonly LargePictures _arrival = new();
    DeedButton _choose = null!;
    HeroinePreview _shown = new(0);
    bool _hasCome;

    public override string? TakesBy => _shown.CanBeChosen && FriendsChoice.IsReady ? "choose" : null;

    public override void PopupStart()
    {
        base.PopupStart();
        _shown = myArgs as HeroinePreview ?? new(myArgs as int? ?? 0);
        var she = CharacterInfoManager.instance.characters[_shown.Heroine];
        _stage.Show(she.index);
        _facts.Show(she);
        _skills.Show(she);
        _plate.Surface = Style.Button(RevealLight.Of(she.characterRank).Color);
        _rank.Text = $"{she.characterRank}";
        _class.Picture = $"{(int)she.characterClass}c";
        _team.Picture = $"{(int)she.characterTeam}t";
        (_name.Text, _epithet.Text) = (she.name, she.nickName);
        _kind.Text = Scene.Terms.Format("Kit/And", Scene.Terms[she.characterClass.Term()], Scene.Terms[she.characterTeam.Term()]);
        _choose.Active = _shown.CanBeChosen;
    }

    /// <summary>The friend has more to say once the player has seen who has come.</summary>
    public override void PopupDestoryed()
    {
        base.PopupDestoryed();
        _arrival.Clear();
        if (!_hasCome) return;
        _hasCome = false;
        PopupManager.instance.HidePopup(GameScenePopupIndex.SrSelectPopup);
        SoundManager.instance.Play("Sounds/SFX/Buff1");
        FriendTalks.instance.LookForNext();
    }

    public override bool LeavePage() => _arrival.MoveOn();

    public override bool TakeKey(KeyPress key) => _arrival.MoveOn();

    protected override Node Build()
    {
        _plate.Add(_rank);
        _choose = Buttons.Make("Party/Choose", Style.Honey, Ask, style: Style.HeadingLight).Named("choose");
        var sheet = new Panel(Style.Window)
        {
            Width = SheetWidth,
            Solid = true,
            Content =
            [
                new Column
                {
                    Fills = true,
                    Pad = new(18, 14),
                    Gap = 8,
                    Content = [_name, _epithet, new Row { Gap = Style.Tight, Height = 36, Content = [_class, _team, _kind] }, _facts, _skills, _choose],
                },
            ],
        };
        var right = new Row { Fills = true, Pad = new(Edge), Along = Align.End, Items = Align.Stretch, Content = [sheet] };
        return new Node { Content = [new WindowFrame("Party/Heroine", new Node { Content = [_stage, _plate, right] }, Leave) { Fills = true }, _arrival] };
    }

    void Ask()
    {
        if (!FriendsChoice.AskWhetherReady()) return;
        var terms = Scene.Terms;
        string question = terms.Format("New/Achievment_Question", _name.Text);
        UI_PopUp.MakePopUp_OK_CANCEL(terms["New/Popup_Guidance"], question, terms["New/Menu_Button_Yes"], Choose, terms["New/Menu_Button_No"]);
    }

    void Choose()
    {
        bool isNew = !CharacterInfo.IsOwned(_shown.Heroine);
        if (!FriendsChoice.Choose(_shown.Heroine)) return;
        _hasCome = true;
        FillScreen(_arrival);
        _arrival.Show(new HeroineArrival(_shown.Heroine, isNew), Leave);
    }

    void FillScreen(Node node)
    {
        var (here, screen) = (BoundsOnCanvas, Parent!.Size);
        (node.X, node.Y, node.Width, node.Height) = (-here.Left, -here.Top, screen.Width, screen.Height);
    }
}
