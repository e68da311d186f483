/*
 * Reads the gifts from their table once, then adds those whose heroine has an unlock value of
 * exactly 1; one with several rows gives several bonuses.
 */
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

/// <summary>What each heroine gives by being owned.</summary>
public sealed class CharacterOwnStats : PStatCalculator
{
    static readonly Gift[] Gifts = GameTable.Open("stats-character-own.csv").Read(static row => new Gift(row.Int("character"), new Bonus(row)));

    public override void SumStat(PlayerStatData stats)
    {
        float effect = stats.GetCharacterOwn();
        foreach (var (character, bonus) in Gifts)
            if (Player.characterUnlockArr[character].Value == 1) stats.Add(bonus.Stat, bonus.Amount * effect);
    }

    readonly record struct Gift(int Character, Bonus Bonus);
}
