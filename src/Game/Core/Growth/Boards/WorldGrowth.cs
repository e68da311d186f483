using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Core;

/// <summary>
/// Growth that two neighbouring worlds feed: their enemies drop its material, up to so much a day. Once she has been quick
/// enough there and has grown a little, the player takes the rest of a day at once: the sweep.
/// </summary>
public partial class WorldGrowth
{
    public const int HighestLevel = 1000;

    const int Stages = 100;

    public required string Name { get; init; }
    public required GoodsType Material { get; init; }

    /// <summary>The first of its two worlds, counted from 1.</summary>
    public required int World { get; init; }

    /// <summary>Where the player's pace counts.</summary>
    public required int SweepWorld { get; init; }

    /// <summary>What the sweep brings once there is nothing left to grow.</summary>
    public required GoodsAmount FullSweep { get; init; }

    public required Func<DB_PlayerGameData, WorldGrowthValues> Values { private get; init; }
    public required Func<ZtGameSetting, WorldGrowthRules> Rules { private get; init; }

    /// <summary>Material for the next level.</summary>
    public required Func<int, int> PriceFrom { private get; init; }

    /// <summary>Limited offers that a new level may start.</summary>
    public GrowthOffer[] Offers { private get; init; } = [];

    protected static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    WorldGrowthValues Saved => Values(Player);
    WorldGrowthRules Now => Rules(ZtGameSetting.Ins);

    public int FirstStage => (World - 1) * Stages;
    public bool IsOpen => Player.stageClearIndex.Value >= FirstStage;

    /// <summary>What to follow to keep up with it, besides the material.</summary>
    public Watched[] Changes => [Saved.Level, Saved.Today, Saved.KnowsSweep];

    public int Level => Math.Max(0, Saved.Level.Value);
    public int Price => PriceFrom(Level);

    /// <summary>Nothing drops any more.</summary>
    public bool IsFull => Level >= Now.FullLevel;

    /// <summary>Whether something else has to be done before the next level.</summary>
    protected virtual bool Waits => false;

    public bool CanLevelUp => IsOpen && Level < HighestLevel && !Waits;

    public bool LevelUp()
    {
        int next = Level + 1;
        if (!CanLevelUp || !GrowthShop.Ins.Buy(Material, Price, () => Saved.Level.Value = next)) return false;
        foreach (var offer in Offers)
            if (offer.IsDue(next)) ShopManager.instance.OfferOnce(offer.Slot);
        GlobalEventModule.EmitEvent(DataChanged.OnSweepChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnPetMissionChanged);
        return true;
    }
}

/// <param name="Today">What came in today, by kills and by the sweep.</param>
/// <param name="KnowsSweep">1 for good once the player was quick enough.</param>
public readonly record struct WorldGrowthValues(DB_PrefInt Level, DB_PrefInt Today, DB_PrefInt KnowsSweep);

/// <param name="FirstChance">Percent a kill in the first of its worlds.</param>
/// <param name="Kills">In a minute, before it can be swept.</param>
public readonly record struct WorldGrowthRules(float FirstChance, float SecondChance, int DailyLimit, int Kills, int SweepLevel, int FullLevel);

/// <summary>A limited offer for those who have come so far.</summary>
public sealed record GrowthOffer(int Slot, Func<int, bool> IsDue);
