namespace Tarnwick.Game.Stats;

/// <summary>The four supporters: a part of their attack, and more for those of the leader's class or team.</summary>
public sealed class SupporterStat : PStatCalculator
{
    /// <summary>Armour break of a supporter from the leader's team.</summary>
    internal const float TeamGift = 100;

    const int Nobody = -1;

    public override void SumStat(PlayerStatData stats)
    {
        var leader = Leader;
        var (stat, amount) = ClassGift(leader.characterClass);
        foreach (var place in Player.subCharacterEquipArr)
        {
            if (place.Value == Nobody) continue;
            var supporter = CharacterInfoManager.instance.characters[place.Value];
            stats.Add(Stat.originalPlusDamage, supporter.Attack * .05f);
            if (supporter.characterClass == leader.characterClass) stats.Add(stat, amount);
            if (supporter.characterTeam == leader.characterTeam) stats.Add(Stat.plusArmorBreak, TeamGift);
        }
    }

    /// <summary>What a supporter of the leader's class adds.</summary>
    internal static (Stat, float) ClassGift(CharacterClass leader) => leader switch
    {
        CharacterClass.Warrior => (Stat.multiplyStaminaSize, .05f),
        CharacterClass.Commander => (Stat.plusEarnItem, .2f),
        _ => (Stat.lastMultiplyDamage, .02f),
    };
}
