using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Skills;

/// <summary>The places for skills: which are open, what lies in them, and what changing one does to a fight.</summary>
public static class SkillPlaces
{
    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;
    static DB_PrefInt[] Preset => Player.skillInventory[Player.skillPresetIndex.Value];

    /// <summary>The first place opens with the guide, the others with the player's level.</summary>
    public static int OpenCount
    {
        get
        {
            int byLevel = 0, level = Player.playerLevel.Value;
            for (int place = 1; place < SkillManager.skillInventoryCount; place++)
                if (level >= LevelFor(place)) byLevel = place;
            return byLevel + (HasBegun ? 1 : 0);
        }
    }

    public static bool HasBegun => QuestGate.IsOpen("Heroines/Skills");

    public static bool IsOpen(int place) => HasBegun && place < OpenCount;

    public static int LevelFor(int place) => place is > 0 and < SkillManager.skillInventoryCount ? ZtGameSetting.Ins.i_skill_unlock[place] : 0;

    public static int SkillAt(int place) => Preset[place].Value;

    public static bool IsEquipped(int skill) => Preset.Any(place => place.Value == skill);

    /// <summary>Puts a skill into a place, taking it out of its old one; -1 empties the place. A challenge under way ends.</summary>
    public static void Put(int place, int skill)
    {
        if (SkillManager.instance is not { } manager) return;
        int before = skill < 0 ? -1 : Array.FindIndex(Preset, other => other.Value == skill);
        if (before >= 0) manager.SetSkill(before, -1);
        manager.SetSkill(place, skill);
        NormalStage.Return();
    }
}
