using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Friend;

/// <summary>How fond Soleil is of the player, what she gives next, and what waits when her heart is full.</summary>
public sealed class FriendPopup : PopupObjectParent
{
    const int FirstStep = 3;

    static readonly AffinityGift[] Gifts = [.. AffinityGift.All.Where(static gift => gift.Step >= FirstStep)];

    readonly FriendStage _stage = new();
    readonly HeartGauge _gauge;
    readonly GiftCard _card;
    readonly FullHeartCard _last;

    public FriendPopup() : base(WindowKind.LargeDialog)
    {
        _gauge = new([.. Gifts.Select(static gift => new HeartGift(gift.From - Affinity.SecondGauge, gift.Icon, gift.EmptyIcon))],
            number => Take(Gifts[number]), number => LookAt(number is { } seen ? Gifts[seen] : Next));
        _card = new(() => Take(Next));
        _last = new(Gifts[^1], () => Take(Next));
    }

    static int Taken => Math.Max(0, DB_PlayerGameData.Ins.npcDialogueRewardCnt.Value - FirstStep);

    static AffinityGift Next => Gifts[Math.Min(Taken, Gifts.Length - 1)];

    public override void PopupStart()
    {
        base.PopupStart();
        Refresh();
        if (Next.IsReady) _stage.Rejoice();
    }

    protected override Node Build() => new()
    {
        Content =
        [
            new WindowFrame($"New/ChrName{Affinity.Soleil}", new Row
            {
                Items = Align.Stretch,
                Gap = 18,
                Content = [_stage, new Column { Grow = 1, Gap = 14, Content = [_gauge, _card, _last] }],
            }, Leave),
            _stage.Friend,
        ],
    };

    void Take(AffinityGift gift)
    {
        if (!gift.Take()) return;
        _stage.Rejoice();
        Refresh();
        if (gift != Gifts[^1]) return;
        GameManager.instance.UpdateUI();
        Leave();
    }

    void Refresh()
    {
        _gauge.Show(Affinity.FillAt(Affinity.Now) * 100, Taken);
        _last.Show();
        _stage.Refresh();
        LookAt(Next);
    }

    /// <summary>The last gift has a card of its own.</summary>
    void LookAt(AffinityGift gift)
    {
        _card.Active = !Gifts[^1].IsReady;
        _card.Show(gift);
    }
}
