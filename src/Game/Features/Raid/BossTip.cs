/*
 * Tells about a boss in two forms with the same content: the constructor lays it out as a bubble,
 * and the static Write returns it as plain lines. Both draw on WorldRaidStats for the bonuses and
 * share Guard, NameOf and Written, so a change to those reaches both, while a new line has to be
 * added to each.
 */
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>What fighting this boss is like: what a leader whom it favours gains, and how it guards itself.</summary>
sealed class BossTip : Panel
{
    public BossTip(RaidBoss boss) : base(Style.Bubble)
    {
        Pad = new(20, 14);
        // The bonuses are read once, here, so a bubble belongs to one boss and another boss needs
        // a new one.
        Add(new Column
        {
            Gap = 8,
            Content =
            [
                Words.Term("Raid/Gains", Style.HeadingText, Align.Start, TD.Text(boss.Favours.Term())),
                .. WorldRaidStats.For(boss).Select(static bonus => new Row
                {
                    Gap = 30,
                    Content = [Words.Term(NameOf(bonus.Stat), Style.BodyText).Growing(), Words.Plain(Written(bonus), Style.GainText)],
                }),
                Words.Term(Guard(boss), Style.SoftText),
                Words.Term("Raid/NoGoldUpgrades", Style.SoftText),
            ],
        });
    }

    /// <summary>The same in words, for who clicks.</summary>
    public static string Write(RaidBoss boss) => string.Join('\n',
    [
        TextTable.Fill(TD.Text("Raid/Gains"), TD.Text(boss.Favours.Term())),
        .. WorldRaidStats.For(boss).Select(static bonus => $"{TD.Text(NameOf(bonus.Stat))} {Written(bonus)}"),
        TD.Text(Guard(boss)),
        TD.Text("Raid/NoGoldUpgrades"),
    ]);

    /// <summary>
    /// Returns a key and not the text: the bubble passes it to a label, and Write looks it up
    /// itself.
    /// </summary>
    static string Guard(RaidBoss boss) => boss.IsArmored ? "Raid/GuardsByArmor" : "Raid/GuardsByEvasion";

    /// <summary>Only attack speed comes as it is, in shots a second.</summary>
    static string Written(Bonus bonus) => bonus.Stat == Stat.plusAttackSpeed ? $"+{Numbers.Text(bonus.Amount)}" : $"+{Numbers.Text(MathF.Round(bonus.Amount * 100))}%";

    /// <summary>
    /// Keys again, with one for boss monsters where no case fits. Both attack speeds have the same
    /// name and differ only in how Written puts the amount.
    /// </summary>
    static string NameOf(Stat stat) => stat switch
    {
        Stat.multiplyArmorBreak => "Stats/ArmorBreak",
        Stat.multiplyAccuracy => "Stats/Accuracy",
        Stat.plusCriticalDamage => "Stats/CriticalDamage",
        Stat.plusCriticalPercent => "Stats/CriticalPercent",
        Stat.plusAttackSpeed or Stat.multiplyAttackSpeed => "Stats/AttackSpeed",
        Stat.multiplyStaminaSize => "Stats/StaminaMax",
        Stat.multiplystaminaRecoveryTime => "Raid/Recovery",
        Stat.plusSkillDamage => "Stats/SkillDamage",
        _ => "Stats/BossMonster",
    };
}
