/*
 * Adds what awakenings give, all of it in MultiplierStat: first the lines that fit the equipped
 * heroine and those in the sub places, through AddMember, then damage for AwakeningPoints.Total.
 */
namespace Tarnwick.Game.Stats;

/// <summary>Awakenings: those of the party by class and rank, and a little for every one of all heroines.</summary>
public sealed class AwakeningStats : PStatCalculator
{
    const int Nobody = -1;

    internal static readonly AwakeningLine[] Lines = AwakeningLine.All();

    public override void MultiplierStat(PlayerStatData stats)
    {
        AddMember(stats, Player.equippedCharacter.Value);
        foreach (var place in Player.subCharacterEquipArr) AddMember(stats, place.Value);
        // Each point is worth .03, so 10 points add .3 before the corps effect.
        stats.Add(Stat.multiplyDamage, AwakeningPoints.Total * .03 * stats.GetCorpsAwaken());
    }

    void AddMember(PlayerStatData stats, int character)
    {
        // An empty place holds -1, which would be out of range as an index below.
        if (character == Nobody) return;
        var info = CharacterInfoManager.instance.characters[character];
        int awakening = Player.characterAwakeningArr[character].Value;
        float effect = stats.GetCharacterAwaken();
        foreach (var line in Lines)
            if (line.IsFor(info.characterClass)) stats.Add(line.Stat, line.At(awakening, info.characterRank) * effect);
    }
}
