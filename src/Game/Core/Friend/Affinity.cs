namespace Tarnwick.Game.Core;

/// <summary>How fond the friend is of the player. It follows from the talks that were answered, so that nothing can lose it.</summary>
public static class Affinity
{
    /// <summary>The friend, among the heroines.</summary>
    public const int Soleil = 31;

    /// <summary>She can't be fonder: her last gift is the choice of a heroine.</summary>
    public const int Fondest = 100;

    /// <summary>With the choice her second gauge begins, and is full a hundred points later.</summary>
    public const int SecondGauge = 101;

    const int Complete = 202, ChoiceMade = 3, AllTaken = 11, QuestOfGifts = 250;

    /// <summary>What so many talks have added up to.</summary>
    static readonly int[] Sums = AddUp();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static bool IsSecondGauge => Player.npcDialogueRewardCnt.Value >= ChoiceMade;

    public static int Now
    {
        get
        {
            int talks = Math.Clamp(Player.npcDialogueCnt.Value, 0, TalkBook.Count);
            if (!IsSecondGauge) return Sums[talks];
            if (Player.npcDialogueRewardCnt.Value >= AllTaken) return Complete;
            int sawGifts = Player.questGuideNumber.Value > QuestOfGifts ? 1 : 0;
            return SecondGauge + sawGifts + Sums[Math.Max(talks, TalkBook.SecondBegins)] - Sums[TalkBook.SecondBegins];
        }
    }

    /// <summary>How full the present gauge is with this, from 0 to 1.</summary>
    public static float FillAt(float affinity) => Math.Clamp((IsSecondGauge ? affinity - SecondGauge : affinity) / Fondest, 0, 1);

    public static string PercentAt(float affinity) => $"{MathF.Round(FillAt(affinity) * 100)}%";

    static int[] AddUp()
    {
        int[] sums = new int[TalkBook.Count + 1];
        for (int talks = 0; talks < TalkBook.Count; talks++) sums[talks + 1] = sums[talks] + (TalkBook.After(talks)?.Gain ?? 1);
        return sums;
    }
}
