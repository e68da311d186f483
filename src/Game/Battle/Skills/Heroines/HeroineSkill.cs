using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

/// <summary>
/// What one skill of a heroine does: it weakens the front enemies, strengthens the player for a while, then strikes. Its
/// own strike thus profits from what it gives.
/// </summary>
/// <param name="Name">The term of what it is called.</param>
/// <param name="Effect">The film that plays.</param>
/// <param name="ShowsOnHeroine">It plays on the leader instead of the front enemy.</param>
public sealed record HeroineSkill(string Name, string Effect, SkillCut[] Cuts, SkillBuff[] Buffs, SkillStrike? Strike, bool ShowsOnHeroine)
{
    /// <param name="supporter">Her place in the party, which has buff slots of its own; 0 for the leader.</param>
    public void Fire(Player player, int supporter = 0)
    {
        foreach (var cut in Cuts) cut.Apply();
        foreach (var buff in Buffs)
            SubSkillManager.instance?.SubSkillDataSet(buff.Slot + supporter, buff.Seconds, buff.Kind, buff.Value, buff.Multiplies);
        Strike?.Land(player);
    }
}

/// <summary>Multiplies armor or evasion of the front enemies.</summary>
/// <param name="Seconds">0 if it lasts as long as the enemy.</param>
public sealed record SkillCut(bool IsArmor, float Factor, int Enemies, float Seconds)
{
    public bool Lasts => Seconds == 0;

    public void Apply()
    {
        var wave = EnemySpawnManager.instance!.currentWave;
        int count = Math.Min(Enemies, wave.Count);
        for (int i = 0; i < count; i++)
        {
            if (Lasts) wave[i].armor *= Factor;
            else EnemyDebuff.SetDebuff(wave[i], IsArmor ? EnemyDebuff.Armor : EnemyDebuff.Evasion, Factor);
        }
    }
}

public sealed record SkillBuff(int Slot, BuffTypes Kind, bool Multiplies, float Value, float Seconds);

/// <summary>Strikes as many enemies, each with the player's damage times the factor.</summary>
/// <param name="AtFront">Every strike hits whoever is in front, instead of one enemy each.</param>
public sealed record SkillStrike(int Enemies, float Factor, int Shots, bool AtFront)
{
    public void Land(Player player)
    {
        if (!AtFront)
        {
            player.SubAttackIndex(Enemies, Factor, Shots);
            return;
        }
        int times = Math.Min(Enemies, EnemySpawnManager.instance!.currentWave.Count);
        for (int i = 0; i < times; i++) player.SubAttackIndex(1, Factor, Shots);
    }
}
