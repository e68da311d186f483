namespace Tarnwick.Game.Core;

/// <summary>One talk of the friends' story. It comes when the one before it has been answered.</summary>
/// <param name="Words">A term.</param>
/// <param name="Quests">How many quests of the guide must be done.</param>
/// <param name="Gain">What an answer adds to her affinity.</param>
/// <param name="Answers">One or two. Without any the player talks to herself.</param>
public sealed record FriendTalk(int Speaker, string Words, int Quests, int Gain, FriendAnswer[] Answers)
{
    /// <summary>How many wishes of the friends must have been granted.</summary>
    public int Wishes { get; init; }

    /// <summary>What she hands over with a word instead of showing it.</summary>
    public GoodsAmount? Besides { get; init; }

    public bool IsDue => DB_PlayerGameData.Ins.questGuideNumber.Value >= Quests && DB_PlayerGameData.Ins.questLikeAbilityNumber.Value >= Wishes;
}

/// <param name="Caption">A term.</param>
public readonly record struct FriendAnswer(string Caption, GoodsAmount Pays);
