namespace Tarnwick.Game.UI;

/// <summary>One rung of a <see cref="RewardLadder"/>: the goal, and what it pays.</summary>
sealed class LadderRow : Panel
{
    /// <summary>So many rewards stand side by side.</summary>
    public const int OneLine = 2;

    const float Paled = .5f, Several = 34;

    readonly Label _goal;
    readonly Node _rewards;
    readonly ClaimPlace _place;

    public LadderRow(LadderStep step, Action claim) : base(Style.Card)
    {
        _goal = Words.Plain(step.Written, Style.BodyText).Sized(74, 28);
        _rewards = step.Rewards.Count == 1 ? One(step.Rewards[0]) : All(step.Rewards);
        _place = new ClaimPlace(claim) { Width = 114, Height = 46 };
        Add(new Row { Fills = true, Pad = new(16, 4, 7, 4), Gap = 10, Content = [step.Mark ?? _goal, _rewards.Growing(), _place] });
    }

    public bool CanBeClaimed => _place.State == ClaimState.Ready;

    public void Show(ClaimState state)
    {
        bool isOver = state == ClaimState.Taken;
        Surface = ClaimPlace.CardOf(state);
        _place.Show(state);
        _place.Active = state != ClaimState.Counting;
        _goal.Style = isOver ? Style.SoftText : Style.BodyText;
        _rewards.Alpha = isOver ? Paled : 1;
    }

    static Row One(ItemEarnDataContainer reward)
    {
        var look = RewardLook.Of(reward);
        return new()
        {
            Gap = 10,
            Content = [new IconView(look.Icon, 48), Words.Plain(look.Count, Style.HeadingText), new Label(Style.NoteText) { Term = look.Name, Wraps = true, Grow = 1 }],
        };
    }

    /// <summary>Many stand in two lines, the longer one below.</summary>
    static Node All(IReadOnlyList<ItemEarnDataContainer> rewards)
    {
        if (rewards.Count <= OneLine) return Line(rewards);
        int above = rewards.Count / 2;
        return new Column { Along = Align.Center, Gap = 2, Content = [Line(rewards.Take(above)), Line(rewards.Skip(above))] };

        static Row Line(IEnumerable<ItemEarnDataContainer> rewards) =>
            new() { Gap = 8, Content = rewards.Select(static reward => new RewardLabel(reward, Several)) };
    }
}
