namespace Tarnwick.Game.Features.Characters;

/// <summary>Knows which control of the heroines' window the current guide quest wants to be pressed next.</summary>
sealed class HeroineGuide(HeroinesPanel window)
{
    /// <summary>Some quests mean a certain heroine: the quest's number, and hers.</summary>
    static readonly Dictionary<int, int> Meant = new() { [19] = 11, [23] = 0, [29] = 9, [36] = 1, [45] = 3, [52] = 2 };

    static CharacterEquipManager Party => CharacterEquipManager.instance;

    static int Number => DB_PlayerGameData.Ins.questGuideNumber.Value;

    /// <summary>Whom the quest wants to see; nobody when none leads here, or when its goal is reached.</summary>
    public int? Heroine => Quest switch
    {
        EQuestType.SetSupporter or EQuestType.SetSupporterTwo or EQuestType.AwakenCharacter => Meant.GetValueOrDefault(Number),
        EQuestType.ChangeForming when Meant.ContainsKey(Number) => Meant[Number],
        _ => null,
    };

    public Node? Target => Quest switch
    {
        EQuestType.LevelupCharacter => Button("level up"),
        EQuestType.CheckAwakenStar => Button("stars"),
        EQuestType.CheckPartySynergy => Button("synergy"),
        EQuestType.AwakenCharacter => At(Heroine!.Value, "awaken now", "awaken"),
        _ => Heroine is { } she ? TowardsParty(she) : null,
    };

    static EQuestType? Quest
    {
        get
        {
            var quests = QuestManager.instance;
            return quests.now_clear || Number >= quests.guideQuestList.Length ? null : quests.guideQuestList[Number].questType;
        }
    }

    Node? TowardsParty(int character)
    {
        if (!Party.isForming) return At(character, "equip");
        int free = Enumerable.Range(1, SupportPlaces.Count).FirstOrDefault(static place => CharacterEquipManager.At(place) == CharacterEquipManager.Nobody);
        return Button($"place{free}");
    }

    /// <summary>One of her buttons, or first her tile in the list.</summary>
    Node? At(int character, params ReadOnlySpan<string> buttons)
    {
        if (window.Chosen != character) return window.Roster.TileOf(character);
        foreach (string name in buttons)
            if (Button(name) is { } button) return button;
        return null;
    }

    Button? Button(string name) => window.Everything().OfType<Button>().FirstOrDefault(button => button.IsLive && button.Name == name);
}
