/*
 * Shows the ladder of daily stage rewards with the player's heroine beside it and lets her claim
 * today's. Build turns the steps of StageReward into ladder steps and follows its changes; Write
 * then marks today's step and its claim state.
 */
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Rankings;

/// <summary>What each hundred stages pay a day, and today's reward among them.</summary>
public sealed class DailyRewardPopup() : PopupObjectParent(WindowKind.Dialog)
{
    const float Room = 848;

    readonly Label _best = new(Style.TitleLight) { Term = "Ranking/StageScore", Name = "best" };
    HeroineStage _she = null!;
    RewardLadder _ladder = null!;

    protected override Node Build()
    {
        int leader = DB_PlayerGameData.Ins.EquippedCharacterProfile_M().Value;
        var steps = StageReward.Steps.Select(static step => new LadderStep(step.Stage, Words.Whole(step.Stage), [.. step.Goods.Select(static goods => goods.AsReward)]));
        var about = Words.Term("Ranking/BestBeforeToday", Style.BodyLight);
        var words = new Column { Pin = new(0, 1, 18, -14), Width = RewardLadder.Beside - 30, Content = [_best, about] };
        // The heroine gets what the ladder's side leaves of the room, less 20 for a gap.
        _she = new HeroineStage(static () => { }, .98f, Room - RewardLadder.Beside - 20) { Fills = true };
        // The step clicked is ignored, because Claim works out today's step by itself.
        _ladder = new RewardLadder([.. steps], $"{leader}_idle", new Node { Fills = true, Content = [_she, words] }, static _ => StageReward.Claim()) { Fills = true };
        this.Follows([.. StageReward.Changes, DataChanged.OnLanguageChanged], Write);
        return new WindowFrame("Ranking/DailyReward", _ladder, Leave, new TimeLeft(static () => StageReward.SecondsToNext, inTitle: true));
    }

    /// <summary>
    /// Her profile is read again at each showing, so a heroine changed since Build appears on the
    /// stage.
    /// </summary>
    protected override void OnShown() => _she.Show(DB_PlayerGameData.Ins.EquippedCharacterProfile_M().Value);

    void Write()
    {
        int best = DB_PlayerGameData.Ins.bfBestStgClear.Value;
        // Today's step is passed as an index into Steps, so the ladder has to keep their order.
        _ladder.ShowOnly(best, StageReward.Now, StageReward.IsWaiting ? ClaimState.Ready : ClaimState.Taken);
        _best.Values = [Words.Whole(best)];
    }
}
