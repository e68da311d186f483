using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>
/// The friend who goes along, with a ring that closes as she grows fond and a gauge that tells when she has more to say;
/// and the gift box of a new account.
/// </summary>
public sealed class FriendCorner : Row
{
    const float FaceSize = 64;

    readonly HeroFace _face = new(FaceSize, Style.Coral) { Index = Affinity.Soleil, Pin = new(.5f, 0) };
    readonly Label _percent = Words.Plain("", Style.NoteLight with { Color = Style.PowerText.Color, OutlineWidth = 3 }, Align.Center).Pinned(.5f, 0, 0, 84);
    readonly Gauge _way = Looks.Gauge(Style.Honey, 10);
    readonly Button _friend;
    readonly GiftMark _gift;

    public FriendCorner()
    {
        Width = 170;
        Height = 118;
        Items = Align.Start;
        _way.Width = FaceSize;
        _way.Pin = new(.5f, 1);
        _friend = Add(new Button(Surface.None, static () => Rewards?.Invoke())
        {
            Name = "friend",
            Width = 78,
            Height = 118,
            Content =
            [
                _face,
                _percent,
                Words.Term($"New/ChrName{Affinity.Soleil}", Style.NoteLight with { OutlineWidth = 3 }, Align.Center).Pinned(.5f, 0, 0, 64),
                _way,
                new BoundBadge("Friend") { Pin = new(1, 0, 0, -6) },
            ],
        });
        _gift = Add(new GiftMark());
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
        var player = DB_PlayerGameData.Ins;
        this.Follows([hub.srSelectMainButton, hub.srSelectMainButton_Two, player.questGuideNumber, player.npcDialogueCnt, player.questLikeAbilityNumber], () => ShowFriend(hub));
    }

    protected override void OnFrame() => _gift.Active = GameManager.instance.GiftBoxes.Present != null;

    void ShowFriend(GameManager hub)
    {
        int affinity = Affinity.Now;
        _friend.Active = affinity > 0 && (hub.srSelectMainButton.Shown || hub.srSelectMainButton_Two.Shown);
        _face.Fill = Affinity.FillAt(affinity);
        _percent.Text = Affinity.PercentAt(affinity);
        float? way = TalkBook.WayToNext;
        _way.Active = way != null;
        _way.Fill = way ?? 0;
    }
}
