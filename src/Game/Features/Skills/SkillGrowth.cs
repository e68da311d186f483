using Tarnwick.Game.Net;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Skills;

/// <summary>How equipable skills grow: copies of a skill are spent to raise its level.</summary>
public static class SkillGrowth
{
    public const int MaxLevel = 20;

    const int GroupSize = 4, TopGroup = 5;

    static readonly int[] Steps = [0, 0, 1, 3, 6, 10, 20, 30, 40, 50, 60, 70, 80, 90, 100, 130, 170, 220, 270];
    static readonly float[] Steepness = [80, 40, 7.5f, 4.5f, .6f];
    static readonly int[] First = [25, 20, 10, 8, 4, 1];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public static int RankOf(int skill) => skill / GroupSize;
    public static int LevelOf(int skill) => Player.skillLevel[skill].Value;
    public static int CopiesOf(int skill) => Player.skillCount[skill].Value;

    /// <summary>Copies that the next level takes.</summary>
    public static int Need(int skill)
    {
        int group = RankOf(skill), level = Math.Max(1, LevelOf(skill));
        return group >= TopGroup ? level : (int)MathF.Ceiling(Steepness[group] * Steps[Math.Min(level, Steps.Length) - 1] + First[group]);
    }

    /// <summary>Gives copies and tells everybody if the player had none.</summary>
    public static void Give(int skill, int copies = 1)
    {
        bool isNew = LevelOf(skill) == 0;
        DB_Pref.SaveTogether(() =>
        {
            if (isNew) Player.skillLevel[skill].Value = 1;
            Player.skillCount[skill].Amount += copies;
        });
        GlobalEventModule.EmitEvent(DataChanged.OnSkillDataChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnSkillCountChanged);
        if (isNew) GlobalEventModule.EmitEvent(DataChanged.OnCollectionChanged);
    }

    public static bool CanUpgrade(int skill) => LevelOf(skill) is > 0 and < MaxLevel && CopiesOf(skill) >= Need(skill);

    public static bool Upgrade(int skill)
    {
        if (!CanUpgrade(skill)) return false;
        GrowthShop.Ins.Buy(Player.skillCount[skill], Need(skill), () => Player.skillLevel[skill].Value++);
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.SkillGrown, false);
        GlobalEventModule.EmitEvent(DataChanged.OnSkillDataChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnSkillCountChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnCollectionChanged);
        return true;
    }
}
