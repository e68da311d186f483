using Tarnwick.Art.Monsters;
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Away;
using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.Features.Chat;
using Tarnwick.Game.Features.Fight;
using Tarnwick.Game.Features.Forge;
using Tarnwick.Game.Features.Frame;
using Tarnwick.Game.Features.Friend;
using Tarnwick.Game.Features.Hud;
using Tarnwick.Game.Features.Notices;
using Tarnwick.Game.Features.Offers;
using Tarnwick.Game.Features.Settings;
using Tarnwick.Game.Features.Shop;
using Tarnwick.Game.Features.Summon;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.App;

/// <summary>The scene that players spend their months in: the fight, what floats on it, and the windows.</summary>
public sealed class MainScene : Node
{
    readonly FirstChoiceView _story;

    public MainScene()
    {
        Name = "main scene";
        Fills = true;
        Add(new BGMPlayer { titleClipPath = "" });
        Fight = Add(new GameScene());
        UI = new GameUI();
        var battle = Add(new BattleView(UI.Windows));
        battle.Earned += static (icon, amount) => EarningItemsLayoutGroup.instance.AddItem(icon, (double)amount);
        Hud = UI.Screen.Add(new MainHud(UI.Windows, PopupManager.instance.Turn));
        _story = UI.Screen.Add(new FirstChoiceView());
        UI.Above.Add(new GoodsMoveEffect { Fills = true });
        Add(UI);
        Add(new AwayHerald());
        Add(new ChatPulse());
        Add(new OfferHerald());
        foreach (var herald in BadgeBook.Heralds) Add(herald);
#if DEBUG
        UI.Above.Add(new Features.GameMaster.GameMasterPanel());
#endif
    }

    public GameScene Fight { get; }
    public GameUI UI { get; }
    public MainHud Hud { get; }

    protected override void OnWake()
    {
        AlramOptionPopup.FirstSetting();
        RandomEquipManager.instance.Begin();
        Summons.Ins.Begin();
        QuestManager.instance.Begin();
        SelectCharacter.instance.Changed += FollowStory;
        FollowStory();
    }

    /// <summary>A newcomer has her guide to listen to.</summary>
    protected override void OnStart()
    {
        if (Hud.Active) NoticePopup_Front.Greet();
        FriendTalks.instance.Begin(this);
        MyIAPManager.Ins.TellWhatCame();
        Scene.WorkElsewhere(MonsterPictures.MeasureBosses);
    }

    protected override void OnDestroyed() => SelectCharacter.instance.Changed -= FollowStory;

    /// <summary>Nothing of the fight is to be seen or pressed before there is a heroine.</summary>
    void FollowStory()
    {
        _story.Follow();
        Hud.Active = !_story.Active;
    }
}
