using Tarnwick.Art.Hand;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Forge;

/// <summary>The rewards for all that was ever forged, as a ladder beside the anvil.</summary>
public sealed class ForgeAccPopup() : PopupObjectParent(WindowKind.Dialog)
{
    const float Tools = 250, RoomSize = 1.7f, RoomTop = -14;

    readonly AnvilView _tools = new(Tools) { X = (RewardLadder.Beside - Tools) / 2 + 6, Y = 70 };
    readonly Label _made = new(Style.TitleLight) { Term = "Forge/Made", Name = "made" }, _next = new(Style.BodyLight) { Name = "next", Wraps = true };
    RewardLadder _ladder = null!;

    protected override Node Build()
    {
        var steps = Milestones.Rewards.Rows.Select(static row => new LadderStep(row.Goal, Words.Whole(row.Goal), [.. ItemEarnDataContainer.Sum(row.Rewards)]));
        var words = new Column { Pin = new(0, 1, 18, -14), Width = RewardLadder.Beside - 30, Content = [_made, _next] };
        var room = new RoundedView(18) { Fills = true, Content = [new Painting(PaintRoom) { Fills = true }, _tools, words] };
        _ladder = new RewardLadder([.. steps], $"{DB_PlayerGameData.Ins.equippedCharacter.Value}_idle", room, Milestones.Claim) { Fills = true };
        this.Follows([.. Milestones.Changes, DataChanged.OnLanguageChanged], Write);
        return new WindowFrame("Forge/Milestones", _ladder, Leave);
    }

    protected override void OnShown() => _tools.Show(Anvil.Picture, Hammer.Picture);

    void Write()
    {
        _ladder.Show(Milestones.Made, Milestones.Rewards.Claimed);
        _made.Values = [Words.Whole(Milestones.Made)];
        _next.Text = Milestones.Next is { } next ? Scene.Terms.Format("Forge/ToNextGift", Words.Whole(next.Goal - Milestones.Made)) : "";
    }

    /// <summary>The furnace stands behind the anvil.</summary>
    static void PaintRoom(Ink ink, SKSize size) =>
        ink.At(RewardLadder.Beside / 2 - ForgeRoom.Middle * RoomSize, RoomTop, 0, RoomSize, () => ForgeRoom.Paint(ink, size));
}
