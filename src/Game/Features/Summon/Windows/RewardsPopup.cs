using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Summon;

/// <summary>The rewards of a summon as a ladder. Whoever they bring, or the next thing, waits beside it.</summary>
public sealed class RewardsPopup(SummonKind usual) : PopupObjectParent(WindowKind.Dialog)
{
    const float Beside = RewardLadder.Beside, Room = 848;

    readonly Node _frame = new() { Fills = true };
    Label _reached = null!, _next = null!;
    IconView _prize = null!;
    SummonKind _kind = SummonKind.Heroines;
    RewardLadder? _ladder;

    public override void PopupStart()
    {
        base.PopupStart();
        _kind = myArgs as SummonKind ?? usual;
        _frame.DestroyKids();
        _reached = new Label(Style.TitleLight) { Name = "reached" };
        _next = new Label(Style.BodyLight) { Name = "next" };
        _prize = new IconView("", 230).Pinned(.5f, .5f);
        var (behind, words) = (MakeBehind(), new Column { Pin = new(0, 1, 18, -14), Width = Beside - 30, Content = [_reached, _next] });
        var steps = Track.Rows.Select((row, i) => new LadderStep(GoalOf(i), Written(i), Gift.AllOf(row)));
        var night = new Node { Fills = true, Content = [behind, words] };
        _ladder = new RewardLadder([.. steps], $"{DB_PlayerGameData.Ins.equippedCharacter.Value}_idle", night, Claim) { Fills = true };
        _frame.Add(new WindowFrame(_kind is PickUp ? "Summon/PickupRewards" : "Summon/LevelRewards", _ladder, Leave, Left()));
        Write();
    }

    protected override Node Build()
    {
        this.Follows([DataChanged.OnSummonRewardChanged, DataChanged.OnGoodsChanged], Write);
        return _frame;
    }

    SummonRewards Track => _kind.Rewards!;

    int Claimed => Enumerable.Range(0, Track.Rows.Count).TakeWhile(row => Track.StateOf(row) == ClaimState.Taken).Count();

    TimeLeft? Left() => _kind is PickUp { SecondsLeft: not null } pickUp ? new(() => (long)(pickUp.SecondsLeft ?? 0), inTitle: true) : null;

    /// <summary>The last reward of gear asks for points of the top level, and stands one rung above it.</summary>
    double GoalOf(int row) => IsRepeated(row) ? Track.Rows[row - 1].Goal + 1 : Track.Rows[row].Goal;

    string Written(int row) => _kind is PickUp || IsRepeated(row) ? Words.Whole(Track.Rows[row].Goal) : Words.Level(Track.Rows[row].Goal);

    bool IsRepeated(int row) => _kind is not HeroineSummon && row == Track.Rows.Count - 1;

    void Write()
    {
        if (_ladder is null) return;
        int claimed = Claimed, last = Track.Rows.Count - 1;
        double reached = IsRepeated(last) && Track.StateOf(last) == ClaimState.Ready ? GoalOf(last) : Track.Reached;
        _ladder.Show(reached, claimed);
        _prize.Picture = Gift.LookOf(Track.Rows[Math.Min(claimed, last)]).Icon;
        if (_kind is PickUp pickUp)
        {
            _reached.Term = "Summon/Draws";
            _reached.Values = [Words.Whole(Track.Reached)];
            _next.Text = pickUp.Gauge is { Needed: > 0 } gauge ? Scene.Terms.Format("Summon/ToNextGift", Words.Whole(gauge.Needed - gauge.Reached)) : "";
            return;
        }
        _reached.Term = "Party/Level";
        _reached.Values = [Track.Reached];
        _next.Text = _kind.Progress is { Needed: > 0 } progress ? $"{Words.Whole(progress.Reached)} / {Words.Whole(progress.Needed)}" : Scene.Terms["Kit/Full"];
    }

    void Claim(int row) => Track.Claim(row);

    Node MakeBehind()
    {
        if (_kind is PickUp { Heroine: not PickUp.Nobody } pickUp)
        {
            var she = new HeroineStage(static () => { }, .98f, Room - Beside - 20) { Fills = true };
            she.Show(pickUp.Heroine);
            return she;
        }
        return new RoundedView(18) { Fills = true, Content = [new StallAir(_kind is HeroineSummon ? Style.Violet : Style.Coral) { Fills = true }, Prize()] };
    }

    /// <summary>What the next reward brings; of heroines nobody knows who.</summary>
    Node Prize()
    {
        var room = new Node { Width = Beside, Height = 400 };
        if (_kind is HeroineSummon) room.Add(new Sprite { Picture = "BX_ui_character_nonebg_full_999", Width = 420, Height = 616, Pin = new(.5f, 0, 0, 20) });
        else room.Add(_prize);
        return room;
    }
}
