/*
 * Describes a boss in a panel that stays and is given one boss after another through Show. The
 * words are set on each call, while the row of gains, one small panel for each bonus from
 * WorldRaidStats, is built again only when the boss changes.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Raid;

/// <summary>What fighting this boss is like: how it guards itself, and what a leader whom it favours gains.</summary>
sealed class BossAbout : Panel
{
    readonly Label _guard = new(Style.BodyText) { Name = "guard", Grow = 1 }, _whose = new(Style.HeadingText) { Name = "whose" };
    readonly Row _gains = new() { Gap = 10, Height = 40 };
    RaidBoss? _shown;

    /// <summary>
    /// The node given as beside sits at the right end of the heading, which takes the rest of the
    /// width.
    /// </summary>
    public BossAbout(Node beside) : base(Style.Window with { Shadow = 14 })
    {
        Solid = true;
        Add(new Column
        {
            Fills = true,
            Pad = new(18, 12, 14, 12),
            Gap = 6,
            Content = [new Row { Height = 50, Gap = Style.Gap, Content = [_whose.Growing(), beside] }, _gains, _guard],
        });
    }

    public void Show(RaidBoss boss)
    {
        (_whose.Term, _whose.Values) = ("Raid/Gains", [TD.Text(boss.Favours.Term())]);
        _guard.Term = boss.IsArmored ? "Raid/GuardsByArmor" : "Raid/GuardsByEvasion";
        // The gains depend on the boss alone, so the same one needs no new panels.
        if (boss == _shown) return;
        _shown = boss;
        // The old gains must go first, or those of two bosses would stand side by side.
        _gains.DestroyKids();
        foreach (var bonus in WorldRaidStats.For(boss)) _gains.Add(Gain(bonus));
    }

    /// <summary>
    /// Shares are rounded to whole percents: an amount of .15 is written as 15 with a percent sign.
    /// </summary>
    static Panel Gain(Bonus bonus) => new(Style.Well)
    {
        Height = 38,
        Pad = new(12, 2),
        Content = [new Row { Gap = 8, Content = [Words.Term(NameOf(bonus.Stat), Style.NoteText), Words.Plain(Written(bonus), Style.GainText)] }],
    };

    /// <summary>Only attack speed comes as it is, in shots a second.</summary>
    static string Written(Bonus bonus) => bonus.Stat == Stat.plusAttackSpeed ? $"+{Numbers.Text(bonus.Amount)}" : $"+{Numbers.Text(MathF.Round(bonus.Amount * 100))}%";

    /// <summary>
    /// Both kinds of attack speed share a name, though only the multiplying one is written in
    /// percent. A stat without a case here is called by the name for boss monsters, so a new kind
    /// of bonus needs its own line.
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
