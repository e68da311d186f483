/*
 * Puts the way to the next reward step beside a button that shows either the waiting reward or the
 * time until the next one. Write redraws both halves whenever StageReward or the player's stage
 * index changes, and hands the left half to WriteAhead. The button only opens the daily reward
 * popup; nothing is paid here.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Rankings;

/// <summary>What the best stage pays today, and from which stage on it pays more. It opens the whole ladder.</summary>
sealed class StageRewardCorner : Row
{
    readonly Label _from = new(Style.BodyLight) { Name = "from stage", Grow = 1 };
    readonly GoodsLabel _more = new(null, 26, Style.BodyLight);
    readonly Gauge _way = Looks.Gauge(Style.Sky);
    readonly Column _ahead;
    readonly Button _today;
    readonly Label _words = new(Style.HeadingLight) { Name = "reward" };
    readonly Row _goods = new() { Gap = 14 };
    readonly CountdownLabel _next = new(static () => StageReward.SecondsToNext, Style.BodyText, Align.Center, "Ranking/NextReward") { Fills = true };
    readonly Row _waiting;

    public StageRewardCorner()
    {
        Gap = 26;
        _ahead = new Column { Width = 350, Along = Align.Center, Gap = 6, Content = [new Row { Gap = 6, Content = [_from, _more] }, _way] };
        _waiting = new Row { Pin = new(.5f, .5f), Gap = Style.Margin, Content = [new IconView(Icon.Gift, 62), new Column { Along = Align.Center, Content = [_words, _goods] }] };
        _today = new Button(Surface.None, static () => PopupManager.instance.Popup(GameScenePopupIndex.DailyRewardPopup))
        {
            Name = "main",
            Width = 470,
            Height = 92,
            Content = [_waiting, _next, new BoundBadge("Menu/Ranking") { Pin = new(1, 0, 8, -10) }],
        };
        Add(_ahead);
        Add(_today);
        this.Follows([.. StageReward.Changes, DB_PlayerGameData.Ins.stageClearIndex], Write);
    }

    void Write()
    {
        bool waits = StageReward.IsWaiting;
        // The look and the content turn on the same flag, so exactly one of _waiting and _next is
        // active in the button.
        _today.Surface = waits ? Style.GreatButton(Style.Honey) : Style.Well;
        (_waiting.Active, _next.Active) = (waits, !waits);
        _words.Term = "Ranking/Reward";
        _goods.Refill(StageReward.Steps[StageReward.Now].Goods.Select(goods => new GoodsLabel(goods, 30, Style.BodyLight)));
        WriteAhead(DB_PlayerGameData.Ins.stageClearIndex.Value);
    }

    void WriteAhead(int stage)
    {
        int reached = StageReward.StepOf(stage);
        // On the last step nothing lies ahead: with 5 steps and reached at 4, the column hides and
        // the return keeps Steps[5] from being read.
        _ahead.Active = reached + 1 < StageReward.Steps.Count;
        if (!_ahead.Active) return;
        var (from, to) = (StageReward.Steps[reached], StageReward.Steps[reached + 1]);
        _from.Term = "Ranking/FromStage";
        _from.Values = [Words.Whole(to.Stage)];
        // Only the first of the next step's goods is shown, so that step needs at least one.
        _more.Amount = to.Goods[0];
        // Measured between two steps, not from zero: from stage 100 to 200, stage 150 fills .5.
        // The cast comes before the division to keep the fraction.
        _way.Fill = (float)(stage - from.Stage) / (to.Stage - from.Stage);
    }
}
