namespace Tarnwick.Game.Core;

/// <summary>
/// Whether a hand leads to what the present quest wants. Who has pressed Boss knows the way, until she leaves the boss or asks
/// again.
/// </summary>
public sealed class GuideHand
{
    Quest? _known;

    public static GuideHand Ins => RunningGame.Current.Get<GuideHand>();

    /// <summary>The way to what is asked for; when that is done, only the quest itself is left to press.</summary>
    public bool Leads => !Quests.IsDone && Quests.Present.HasHand && !Quests.IsReplaced && Quests.Present != _known;

    static QuestManager Quests => QuestManager.instance;

    public void GoFromBoss()
    {
        if (Quests.Asks(EQuestType.StageReached)) _known = Quests.Present;
    }

    public void Come() => _known = null;
}
