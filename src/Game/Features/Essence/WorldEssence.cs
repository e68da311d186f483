using Tarnwick.Game.Data;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Essence;

/// <summary>The essence of one world: what its levels cost and give, and what the last one pays.</summary>
public sealed class WorldEssence
{
    public const int FullLevel = 10;

    const int Claimed = 11, FirstSteepWorld = 15, OldKillsADrop = 10;

    static readonly WorldEssence[] Worlds = GameTable.Open("essence-chapters.csv").Read(static row => new WorldEssence(row));

    readonly int _attack, _firstPrice, _tickets;
    readonly bool _isPercent;

    WorldEssence(CsvRow row)
    {
        World = row.Int("chapter");
        _attack = row.Int("essenceLevelPerDamage");
        _isPercent = row.Bool("isPercent");
        _firstPrice = row.Int("essenceExpCount");
        _tickets = row.Has("rewardCharacterSummonTickets") ? row.Int("rewardCharacterSummonTickets") : 0;
        RewardName = row.Text("rewardNameKey");
        RewardText = row.Text("rewardText");
    }

    public static IReadOnlyList<WorldEssence> All => Worlds;

    /// <summary>Counted from 0; the saved values count from 1.</summary>
    public int World { get; }

    public int Level => Math.Min(Saved.Value, FullLevel);
    public bool IsFull => Level == FullLevel;

    /// <summary>What enemies there have dropped and no level has taken yet.</summary>
    public int Collected => Drops.Value;

    public bool CanRise => !IsFull && Collected >= PriceFrom(Level);

    /// <summary>The first worlds pay tickets once. The others have a stat that lasts, and so nothing to claim.</summary>
    public GoodsAmount? Tickets => _tickets > 0 ? new(GoodsType.CharacterTicket, _tickets) : null;

    /// <summary>The stat that the last level brings: its term, and by how much it grows.</summary>
    public string RewardName { get; }
    public string RewardText { get; }

    public bool CanClaim => _tickets > 0 && Saved.Value == FullLevel;
    public bool IsClaimed => Saved.Value >= Claimed;

    DB_PrefInt Saved => Player.essenceLevel[World + 1];
    DB_PrefInt Drops => Player.vardolinItemCount[World + 1];

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public int PriceFrom(int level)
    {
        int steepness = level * (World < FirstSteepWorld ? level - 1 : level + 1);
        return _firstPrice * (1 + steepness * (World + 1));
    }

    /// <summary>How much stronger the player is at this level.</summary>
    public string AttackAt(int level) => Words.Whole(level == 0 ? 0 : _attack * (level + 1)) + (_isPercent ? "%" : "");

    public bool Rise()
    {
        if (!CanRise) return false;
        GrowthShop.Ins.Grow(() =>
        {
            Drops.Value -= PriceFrom(Level);
            Saved.Value++;
        });
        GlobalEventModule.EmitEvent(DataChanged.OnEssenceChanged);
        if (IsFull) TellFullWorld();
        return true;
    }

    /// <summary>Takes the tickets, and tells what they were.</summary>
    public GoodsAmount? Claim()
    {
        if (!CanClaim || Tickets is not { } tickets) return null;
        DB_Pref.SaveTogether(() =>
        {
            Saved.Value = Claimed;
            GoodsKind.Of(tickets.Kind).Add(_tickets);
        });
        GlobalEventModule.EmitEvent(DataChanged.OnEssenceChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        return tickets;
    }

    /// <summary>Kills that an older version of the game counted become drops.</summary>
    public static void TakeInOldKills() => DB_Pref.SaveTogether(static () =>
    {
        foreach (var essence in Worlds.AsSpan(0, FirstSteepWorld))
        {
            var kills = Player.nkillCount[essence.World + 1];
            if (kills.Value < 1) continue;
            if (!essence.IsFull) essence.Drops.Value += kills.Value / OldKillsADrop + 1;
            kills.Value = 0;
        }
    });

    static void TellFullWorld()
    {
        GlobalEventModule.EmitEvent(DataChanged.OnPassChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnChallengeChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnPetMissionChanged);
    }
}
