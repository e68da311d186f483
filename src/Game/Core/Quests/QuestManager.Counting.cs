using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

// What the side modes tell the quests.
public sealed partial class QuestManager
{
    /// <summary>After the last guide quest these come in turn.</summary>
    static readonly EQuestType[] Repeated =
    [
        EQuestType.StageReached, EQuestType.UpgradeDamageLevel, EQuestType.CreateEquip, EQuestType.StageReached, EQuestType.GachaCharacter,
        EQuestType.WeaponGacha, EQuestType.KillMonster, EQuestType.AccessoryGacha, EQuestType.SkillGacha,
    ];

    /// <summary>The quests that go on after the last guide quest, for the friend.</summary>
    public QuestDataContainer[] likeAbilityQuestList { get; } =
        GameTable.Open("likeability-quests.csv").Read(static row => new QuestDataContainer(row.Enum<EQuestType>("questType")));

    /// <summary>A quest of the friend runs.</summary>
    public bool isLikeAbilityQuest { get; set; }

    /// <summary>The present quest is done and waits to be claimed.</summary>
    public bool now_clear { get; set; }

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>Whether the present guide quest counts this.</summary>
    public bool IsGuideQuest(EQuestType type) => At(guideQuestList, Player.questGuideNumber) == type;

    /// <summary>Whether the present quest counts this, be it of the guide or one of those that repeat after it.</summary>
    public bool Counts(EQuestType type)
    {
        int repeated = Player.questGuideNumber.Value - guideQuestList.Length;
        return repeated < 0 ? IsGuideQuest(type) : Repeated[repeated % Repeated.Length] == type;
    }

    /// <summary>Something that quests count has happened so many times.</summary>
    public void Count(EQuestType type, int times = 1, bool forFriend = true)
    {
        if (Counts(type)) Player.questGuideCount.Value += times;
        if (forFriend && Player.questGuideNumber.Value >= guideQuestList.Length && isLikeAbilityQuest && !now_clear
            && At(likeAbilityQuestList, Player.questLikeAbilityNumber) == type) Player.questLikeAbilityCount.Value += times;
    }

    static EQuestType? At(QuestDataContainer[] quests, DB_PrefInt number) =>
        number.Value < quests.Length ? quests[number.Value].questType : null;
}
