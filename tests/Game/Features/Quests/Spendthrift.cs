using Tarnwick.Game.Features.Characters;
using Tarnwick.Game.Features.Gear;
using Tarnwick.Game.Features.Missions;
using Tarnwick.Game.Features.Skills;
using Tarnwick.Game.Features.Summon;
using Tarnwick.Game.Features.Upgrades;

namespace Tarnwick.Game.Features.Quests;

/// <summary>Spends whatever there is at once, and on anything: tickets and diamonds, stones and coins, points and copies.</summary>
sealed class Spendthrift
{
    static readonly SummonKind[] Summoned = [SummonKind.Heroines, SummonKind.Weapons, SummonKind.Rings, SummonKind.Skills];

    readonly Random _random = new(7);

    public void Spend()
    {
        if (QuestGate.IsOpen("Growth"))
        {
            GoldUpgrade.All[_random.Next(GoldUpgrade.All.Count)].Buy(1);
            StatPoint.All[_random.Next(StatPoint.All.Count)].Spend(int.MaxValue);
        }
        if (QuestGate.IsOpen("Missions")) MissionBoard.Repeat.ClaimAll();
        if (QuestGate.IsOpen("Growth/Seals")) ClassSeal.All[_random.Next(3)].Reinforce();
        if (QuestGate.IsOpen("Growth/Teams")) TeamReinforcement.All[_random.Next(6)].Reinforce();
        if (QuestGate.IsOpen("Summon") && Summons.Ins.Summon(Summoned[_random.Next(Summoned.Length)], 10)) Summons.Ins.OpenAll();
        if (!QuestGate.IsOpen("Heroines")) return;
        int heroine = _random.Next(13);
        CharacterLevelUp.Rise(heroine);
        CharacterAwakening.Awaken(heroine);
        Waste(HandGear.Weapons);
        Waste(HandGear.Rings);
        SkillGrowth.Upgrade(_random.Next(4));
    }

    void Waste(HandGear gear)
    {
        gear.MergeAll();
        gear.EnchantInList(_random.Next(8));
    }
}
