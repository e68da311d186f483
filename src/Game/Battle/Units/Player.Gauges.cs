namespace Tarnwick.Game.Battle.Units;

// The gauges of her three skills and of her supporters, which her volleys fill.
public sealed partial class Player
{
    public const int Support = 3;

    /// <summary>Shots towards each of her three skills, and the supporters' gauge from 0 to 100.</summary>
    public float[] atkCurrentCount { get; } = new float[4];

    /// <summary>What the supporters' gauge says, in percent.</summary>
    public float supportPercent { get; set; }

    /// <summary>Seconds until each of her skills can fire again; 0 when it can.</summary>
    public float[] skillCoolTimer { get; } = new float[3];

    /// <summary>Supporters attack, or rest afterwards.</summary>
    public bool isSubAttack { get; private set; }

    /// <summary>Seconds that the supporters still rest.</summary>
    public float cooltimeSupport { get; private set; }

    /// <summary>Strikes the front enemies once each with a skill of the heroine.</summary>
    public void SubAttackIndex(int hitEnemyCount, float damagePercent, int multiShotCount) { }

    public void ResetSkillCool() { }

    /// <summary>For each new stage; when the same normal stage goes on, the gauges stay.</summary>
    public void StopSubAttack() { }

    /// <summary>Empties the gauges and readies her weapon's and ring's effects.</summary>
    public void ResetGauges() { }

    /// <summary>A boss meets supporters who are already warm, the commoner their leader the more.</summary>
    public void FillSupportForBoss() { }

    /// <summary>Fires the skill of this slot if its gauge is full.</summary>
    partial void SubAttackSet(int slot);

    /// <summary>Sends the supporter of this slot to one of six aim points.</summary>
    partial void SendSupporter(int slot, int character, int aim);
}
