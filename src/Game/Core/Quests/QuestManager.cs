using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

public sealed record QuestDataContainer(EQuestType questType);

/// <summary>The guide quests in their order. So far it only knows what each of them counts.</summary>
public sealed partial class QuestManager
{
    public static QuestManager instance => RunningGame.Current.Get<QuestManager>();

    public QuestDataContainer[] guideQuestList { get; } =
        GameTable.Open("guide-quests.csv").Read(static row => new QuestDataContainer(row.Enum<EQuestType>("questType")));
}
