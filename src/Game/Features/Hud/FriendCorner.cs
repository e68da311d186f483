using Tarnwick.Art.Icons;
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>The friend who goes along, with a ring that closes as she grows fond, and the gift box of a new account.</summary>
public sealed class FriendCorner : Row
{
    const int Friend = 31;
    const float FaceSize = 64;

    readonly HeroFace _face = new(FaceSize, Style.Coral) { Index = Friend, Pin = new(.5f, 0) };
    readonly Button _friend;
    readonly RoundMark _gift;

    public FriendCorner()
    {
        Width = 170;
        Height = 88;
        _friend = Add(new Button(Surface.None, static () => Rewards?.Invoke())
        {
            Name = "friend",
            Width = 78,
            Height = 88,
            Content =
            [
                _face,
                Words.Term($"New/ChrName{Friend}", Style.NoteLight with { OutlineWidth = 3 }, Align.Center).Pinned(.5f, 1),
                new BoundBadge("Friend") { Pin = new(1, 0, 0, -6) },
            ],
        });
        _gift = Add(new RoundMark(Icon.Gift, "Hud/Gift", badge: null, static () => UI_Controller.Ins.ShowToast(TD.FUNCTION_DEVELOPING)));
    }

    /// <summary>Each of her two gauges has a window of its own.</summary>
    static Action? Rewards => GameManager.instance switch
    {
        { srSelectMainButton_Two.Shown: true } hub => hub.OpenSrSelect_Two,
        { } hub => hub.OpenSrSelect,
        _ => null,
    };

    protected override void OnWake()
    {
        var hub = GameManager.instance;
        var boxes = hub.BossBoxes;
        this.Follows([boxes.bossBoxReward, boxes.bossBox2Reward, boxes.bossBox3Reward], () => ShowGift(boxes));
        this.Follows([hub.srSelectMainButton, hub.srSelectMainButton_Two, DB_PlayerGameData.Ins.questGuideNumber], () => ShowFriend(hub));
    }

    void ShowGift(BossBoxes boxes) =>
        _gift.Active = boxes.bossBoxReward.Shown || boxes.bossBox2Reward.Shown || boxes.bossBox3Reward.Shown;

    void ShowFriend(GameManager hub)
    {
        int affinity = Affinity.Now;
        _friend.Active = affinity > 0 && (hub.srSelectMainButton.Shown || hub.srSelectMainButton_Two.Shown);
        _face.Fill = Affinity.FillAt(affinity);
    }
}
