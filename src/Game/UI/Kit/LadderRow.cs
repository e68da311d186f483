namespace Tarnwick.Game.UI;

/// <summary>One rung of a <see cref="RewardLadder"/>: the goal, and what it pays.</summary>
sealed class LadderRow : Panel
{
    const float Paled = .5f;

    readonly Label _goal, _count;
    readonly Sprite _picture;
    readonly ClaimPlace _place;

    public LadderRow(LadderStep step, Action claim) : base(Style.Card)
    {
        var reward = RewardLook.Of(step.Reward);
        _goal = Words.Plain(step.Written, Style.BodyText).Sized(74, 28);
        _picture = new IconView(reward.Icon, 48);
        _count = Words.Plain(reward.Count, Style.HeadingText);
        _place = new ClaimPlace(claim) { Width = 114, Height = 46 };
        Add(new Row
        {
            Fills = true,
            Pad = new(16, 4, 7, 4),
            Gap = 10,
            Content = [_goal, _picture, _count, Words.Term(reward.Name, Style.NoteText).Growing(), _place],
        });
    }

    public bool CanBeClaimed => _place.State == ClaimState.Ready;

    public void Show(ClaimState state)
    {
        bool isOver = state == ClaimState.Taken;
        Surface = ClaimPlace.CardOf(state);
        _place.Show(state);
        _place.Active = state != ClaimState.Counting;
        _goal.Style = isOver ? Style.SoftText : Style.BodyText;
        _picture.Alpha = _count.Alpha = isOver ? Paled : 1;
    }
}
