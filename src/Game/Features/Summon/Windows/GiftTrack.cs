using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Summon;

/// <summary>The rewards of a summon in short: taken, waiting, still to come. A click on one opens their list.</summary>
sealed class GiftTrack : Node
{
    const float Cell = 84, Gap = 8;

    HeroineSummon? _kind;

    public void Show(HeroineSummon kind)
    {
        _kind = kind;
        DestroyKids();
        var grid = Add(new Grid { Columns = 4, CellHeight = Cell, Gap = Gap });
        var track = kind.Rewards!;
        for (int row = 0; row < track.Rows.Count; row++) grid.Add(MakeGift(track, row));
    }

    void Open() => PopupManager.instance.Popup(_kind is not PickUp ? GameScenePopupIndex.CharacterSummonRewardPopup
        : _kind == SummonKind.EventPickUp ? GameScenePopupIndex.PickupNormalSummonRewardPopup : GameScenePopupIndex.PickupSummonRewardPopup, _kind);

    Button MakeGift(SummonRewards track, int row)
    {
        var state = track.StateOf(row);
        var look = Gift.LookOf(track.Rows[row]);
        bool isTaken = state == ClaimState.Taken;
        string goal = _kind is PickUp ? Words.Whole(track.Rows[row].Goal) : Words.Level(track.Rows[row].Goal);
        return new Button(ClaimPlace.CardOf(state) with { Radius = 14 }, Open)
        {
            Name = $"gift {row}",
            Content =
            [
                new Column
                {
                    Fills = true,
                    Pad = new(2, 4),
                    Along = Align.Center,
                    Items = Align.Center,
                    Content =
                    [
                        new Row { Gap = 3, Alpha = isTaken ? .4f : 1, Content = [new IconView(look.Icon, 46), Words.Plain(look.Count, Style.BodyText)] },
                        Words.Plain(goal, Style.NoteText, Align.Center),
                    ],
                },
                isTaken ? new IconView(Icon.Taken, 40).Pinned(.5f, .2f) : null,
                state == ClaimState.Ready ? new Badge { Pin = new(1, 0, 8, -10) } : null,
            ],
        };
    }
}
