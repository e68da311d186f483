/*
 * Goes through the chapters of the table and turns the essence level of each into attack, as a
 * share of damage or as flat damage by the chapter's own flag. A chapter may also carry a reward,
 * which is added at level 10.
 */
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

/// <summary>Monster essence: each chapter's level gives attack, and its last one a reward of its own.</summary>
public sealed class EssenceStat : PStatCalculator
{
    const int TopLevel = 10;

    static readonly Chapter[] Chapters = GameTable.Open("essence-chapters.csv").Read(static row => new Chapter(
        row.Int("essenceLevelPerDamage"),
        row.Bool("isPercent"),
        row.Has("rewardField") ? new Bonus(row.Enum<Stat>("rewardField"), row.Float("rewardAmount")) : null));

    public override void SumStat(PlayerStatData stats)
    {
        for (int i = 0; i < Chapters.Length; i++)
        {
            // Player's levels are shifted by one against the table: chapter 0 reads entry 1.
            int level = Player.essenceLevel[i + 1].Value;
            if (level < 1) continue;
            var chapter = Chapters[i];
            // Level 1 already counts double, and growth stops at 11 times: 5 per level gives 20 at
            // level 3.
            int attack = chapter.AttackPerLevel * (1 + Math.Min(level, TopLevel));
            if (chapter.InPercent) stats.Add(Stat.multiplyDamage, attack * .01f);
            else stats.Add(Stat.originalPlusDamage, attack);
            if (level == TopLevel && chapter.Reward is { } reward) stats.Add(reward);
        }
    }

    sealed record Chapter(int AttackPerLevel, bool InPercent, Bonus? Reward);
}
