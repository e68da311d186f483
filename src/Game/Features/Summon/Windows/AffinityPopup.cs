using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Summon;

/// <summary>The friend and what she gives as she grows fond of the player: tickets twice, and at last a heroine to choose.</summary>
public sealed class AffinityPopup() : PopupObjectParent(WindowKind.LargeDialog)
{
    const int Columns = 6;
    const float StageWidth = 480;

    readonly Label _percent = new(Style.DisplayLight) { Name = "affinity", Plain = true };
    readonly Gauge _gauge = Looks.Gauge(Style.Coral, 26, groove: Style.Groove);
    readonly HeroineStage _friend = new(static () => { }, .96f) { Fills = true };
    GiftRow[] _gifts = [];

    /// <summary>Any heroine will do, and so the hand goes to the first.</summary>
    public override string? TakesBy => AffinityGift.OfGauge.FirstOrDefault(static gift => gift.IsReady) is { } gift
        ? NameOf(gift)
        : FriendsChoice.IsReady ? "choice" : null;

    public override void PopupStart()
    {
        base.PopupStart();
        _friend.Show(Affinity.Soleil);
    }

    protected override Node Build()
    {
        _gifts = [.. AffinityGift.OfGauge.Select(static gift => new GiftRow(gift))];
        this.Follows([DB_PlayerGameData.Ins.npcDialogueRewardCnt, DataChanged.OnGoodsChanged, DataChanged.OnLanguageChanged], Write);
        var heart = new Row { Gap = 10, Pin = new(.5f, 1, 0, -20), Content = [new IconView(Icon.Heart, 60), _percent] };
        return new WindowFrame("Summon/AffinityRewards", new Row
        {
            Gap = Style.Margin,
            Items = Align.Stretch,
            Content = [new Node { Width = StageWidth, Content = [_friend, heart] }, new Column { Grow = 1, Gap = Style.Gap, Content = [_gauge, .. _gifts, Choice()] }],
        }, Leave);
    }

    static string NameOf(AffinityGift gift) => $"gift {gift.Step}";

    static Panel Choice() => new(Style.Card)
    {
        Grow = 1,
        Content =
        [
            new Column
            {
                Fills = true,
                Pad = new(14, 10),
                Gap = 8,
                Content =
                [
                    Words.Term("Summon/FriendsChoice", Style.HeadingText),
                    new Grid
                    {
                        Name = "choice",
                        Grow = 1,
                        Columns = Columns,
                        CellHeight = 190,
                        Gap = 8,
                        Content = FriendsChoice.Heroines.Select(static heroine => PoolTile.Make(heroine, () => Preview(heroine))),
                    },
                ],
            },
        ],
    };

    static void Preview(int heroine) => PopupManager.instance.Popup(GameScenePopupIndex.SrSelectCheckPopup, new HeroinePreview(heroine, CanBeChosen: true));

    void Write()
    {
        int affinity = Math.Min(Affinity.Now, Affinity.Fondest);
        _percent.Text = $"{affinity}%";
        _gauge.Fill = (float)affinity / Affinity.Fondest;
        foreach (var gift in _gifts) gift.Write();
    }

    sealed class GiftRow : Panel
    {
        readonly AffinityGift _gift;
        readonly ClaimPlace _place;

        public GiftRow(AffinityGift gift) : base(Style.Card)
        {
            _gift = gift;
            Name = NameOf(gift);
            Height = 92;
            _place = new ClaimPlace(() => gift.Take()) { Width = 150, Height = 54 };
            var tickets = gift.Goods[0];
            Add(new Row
            {
                Fills = true,
                Pad = new(10, 6, 12, 6),
                Gap = Style.Gap,
                Content =
                [
                    new PatchedIcon(gift.Icon, Style.Coral, 62),
                    Words.Plain(Words.Amount(tickets.Count), Style.TitleText),
                    Words.Term(GoodsKind.Of(tickets.Kind).Name, Style.SoftText).Growing(),
                    _place,
                ],
            });
        }

        public void Write()
        {
            var state = _gift.IsTaken ? ClaimState.Taken : _gift.IsReady ? ClaimState.Ready : ClaimState.Counting;
            Surface = ClaimPlace.CardOf(state);
            _place.Show(state, $"{_gift.From}%");
        }
    }
}
