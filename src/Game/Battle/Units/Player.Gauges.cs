namespace Tarnwick.Game.Battle;

// The gauges of her three skills and of her supporters, which her volleys fill.
public sealed partial class Player
{
    const int Skills = 3, Support = 3, NoSkill = -1;
    const float FullSupport = 100;

    /// <summary>Shots towards each of her three skills, and the supporters' gauge from 0 to 100.</summary>
    public float[] atkCurrentCount { get; } = new float[4];

    /// <summary>Seconds until each of her skills can fire again.</summary>
    public float[] skillCoolTimer { get; } = new float[Skills];

    /// <summary>How full the supporters' gauge looks, 0 to 1.</summary>
    public float supportFill => cooltimeSupport > 0 ? 0 : Math.Clamp(atkCurrentCount[Support] / FullSupport, 0, 1);

    /// <summary>How many of her three gauges show.</summary>
    public int skillGauges => Leader.characterRank switch
    {
        CharacterRank.C => 1,
        CharacterRank.R => 2,
        _ => 3,
    };

    static CharacterInfo Leader => CharacterInfoManager.instance.Leader;

    /// <summary>What a volley brings to the supporters' gauge by itself.</summary>
    public static float SupportGain(CharacterClass leader) => leader switch
    {
        CharacterClass.Commander => 3,
        CharacterClass.Wizard => 2.5f,
        _ => 1,
    };

    /// <summary>How full the gauge of one of her skills looks, 0 to 1.</summary>
    public float SkillFill(int slot)
    {
        int need = Leader.needAtkCountArr[slot];
        return need > 0 ? Math.Min(atkCurrentCount[slot] / need, 1) : 0;
    }

    /// <summary>Strikes the front enemies once each with a skill of the heroine.</summary>
    public void SubAttackIndex(int hitEnemyCount, float damagePercent, int multiShotCount) =>
        StrikeWithSkill(hitEnemyCount, damagePercent, multiShotCount);

    public void ResetSkillCool() => Array.Clear(skillCoolTimer);

    /// <summary>Empties the gauges and readies what her weapon and ring do, for every mode but the normal one.</summary>
    public void ResetGauges()
    {
        EmptyGauges();
        ReadyEquipment();
        ResetSkillCool();
    }

    /// <summary>A boss meets supporters who are already warm, the more so the commoner their leader.</summary>
    public void FillSupportForBoss()
    {
        if (!HasSupporters()) return;
        atkCurrentCount[Support] = Leader.characterRank switch
        {
            CharacterRank.C => 100,
            CharacterRank.R => 80,
            CharacterRank.SR => 50,
            _ => 0,
        };
    }

    /// <summary>Fires the skill of this slot if its gauge is full.</summary>
    partial void SubAttackSet(int slot);

    internal void EmptyGauges() => Array.Clear(atkCurrentCount);

    internal void EmptySupport() => atkCurrentCount[Support] = 0;

    void FillGauges(int shots)
    {
        var leader = Leader;
        if (!isSubAttack && HasSupporters())
            atkCurrentCount[Support] += (Stats.GetSpPlusGet() * 100 + 100) * SupportGain(leader.characterClass) * .01f + Stats.GetLastPlusSpPlusGet();
        for (int slot = 0; slot < Skills; slot++)
            if (leader.needAtkCountArr[slot] != NoSkill) atkCurrentCount[slot] += shots;
    }

    /// <summary>Offers each skill that has cooled down, then sends the supporters if their gauge is full.</summary>
    void SubAttack()
    {
        int[] needs = Leader.needAtkCountArr;
        for (int slot = 0; slot < Skills; slot++)
            if (needs[slot] != NoSkill && skillCoolTimer[slot] <= 0 && Enemies.currentWave.Count > 0) SubAttackSet(slot);
        if (atkCurrentCount[Support] >= FullSupport && !isSubAttack && HasSupporters()) BeginSupport();
    }

    void CoolDown()
    {
        for (int slot = 0; slot < Skills; slot++)
            if (skillCoolTimer[slot] > 0) skillCoolTimer[slot] = Math.Max(0, skillCoolTimer[slot] - StepSeconds);
        if (isSubAttack) GoOnWithSupport();
    }

    bool HasSupporters()
    {
        foreach (var slot in _data.subCharacterEquipArr)
            if (slot.Value != NoSupporter) return true;
        return false;
    }
}
