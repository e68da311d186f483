using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

// The friend who accompanies the guide quests. Until her talks are built, none is ever behind.
public sealed partial class QuestManager
{
    static readonly (int Affinity, int Quest)[] Talks = GameTable.Open("npc-talks-first.csv")
        .Read(static row => (row.Int("npcDialogueNumber"), row.Int("questGuideNumberMin")));

    /// <summary>She is as fond of the player as one can be, and when a heroine was chosen as her gift her second story begins.</summary>
    const int Fondest = 100, SecondStory = 101, ChoiceMade = 3;

    /// <summary>How fond she is of the player.</summary>
    public int npcDialogueNumber
    {
        get
        {
            if (Player.npcDialogueRewardCnt.Value >= ChoiceMade) return SecondStory;
            int quest = Player.questGuideNumber.Value, affinity = 0;
            foreach (var talk in Talks)
                if (talk.Quest <= quest) affinity = Math.Max(affinity, talk.Affinity);
            return affinity == Talks[^1].Affinity ? Fondest : affinity;
        }
    }

    /// <summary>A quest is done, and her story may go on.</summary>
    public void SetNpcDialogue() { }

    /// <summary>Lets her explain what has just opened.</summary>
    public void SetNpcDialogue_unlock() { }
}
