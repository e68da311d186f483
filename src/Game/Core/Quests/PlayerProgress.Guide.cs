namespace Tarnwick.Game.Core;

// What only quests ask for.
static partial class PlayerProgress
{
    const int DungeonsOfWeek = 6, RewardsOfSevenDays = 6, Nobody = -1;

    /// <summary>Who hasn't chosen a nickname yet has one that the server made.</summary>
    const char MadeByServer = '@';

    static Func<long>? OfGuide(string name) => name switch
    {
        "always" => static () => 1,
        "teamLevels" => static () => Saved.forestTeamLevel.Value + Saved.eastTeamLevel.Value + Saved.southTeamLevel.Value
            + Saved.mercenaryTeamLevel.Value + Saved.empireTeamLevel.Value + Saved.otherWorldTeamLevel.Value,
        "dungeonsOfToday" => static () => DungeonsOfToday(),
        "secondSupporter" => static () => One(Saved.subCharacterEquipArr[1].Value != Nobody),
        "weaponWorn" => static () => One(Saved.equippedWeapon.Value != Nobody),
        "ringWorn" => static () => One(Saved.equippedRing.Value != Nobody),
        "weaponEnchants" => static () => Enchants(Saved.weaponLevel),
        "ringEnchants" => static () => Enchants(Saved.ringLevel),
        "skillsEquipped" => static () => SkillsEquipped(),
        "skillLevel0" => static () => Saved.skillLevel[0].Value,
        "skillLevel2" => static () => Saved.skillLevel[2].Value,
        "hasNickname" => static () => One(Saved.nickname.Value is { Length: > 0 } nickname && nickname[0] != MadeByServer),
        // what the server has closed counts as done, or the guide would end here
        "friendIsSilent" => static () => One(ZtGameSetting.Ins.i_lock_npc_guide != 0 || ZtGameSetting.Ins.i_lock_npc_guide_2 != 0),
        "sevenDaysOver" => static () => One(ZtGameSetting.Ins.i_lock_attendance_seven != 0 || Saved.sevenGoalRewardCnt.Value >= RewardsOfSevenDays),
        _ => null,
    };

    static int One(bool isSo) => isSo ? 1 : 0;

    /// <summary>The last day of the week opens all of them.</summary>
    static int DungeonsOfToday()
    {
        int day = Today.Ins.whatDay, sum = 0;
        for (int dungeon = 0; dungeon < DungeonsOfWeek; dungeon++)
            if (dungeon == day || day == DungeonsOfWeek) sum += Saved.dailyDungeonClearCount[dungeon].Value;
        return sum;
    }

    static long Enchants(DB_PrefInt[] levels)
    {
        long sum = 0;
        foreach (var level in levels) sum += Math.Max(0, level.Value - 1);
        return sum;
    }

    static int SkillsEquipped()
    {
        int count = 0;
        foreach (var place in Saved.skillInventory[Saved.skillPresetIndex.Value])
            if (place.Value != Nobody) count++;
        return count;
    }
}
