using Tarnwick.Game.Stats;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>Copies become levels, and levels the player's strength. Fish that have all theirs are ground to the best bait.</summary>
public static class FishBookGrowth
{
    static readonly GoodsType Ground = Bait.All[^1].Goods;

    /// <summary>Registers a fish or raises it by one level.</summary>
    public static bool Grow(Fish fish)
    {
        if (!fish.CanGrow) return false;
        Grow(() =>
        {
            if (fish.IsRegistered) fish.SavedCopies.Value -= fish.Need;
            fish.SavedLevel.Value++;
        });
        return true;
    }

    /// <summary>As far as all copies go. Each level of a fish takes what its first one does.</summary>
    public static bool GrowAll()
    {
        var ready = Fish.All.Where(static fish => fish.CanGrow).ToArray();
        if (ready.Length == 0) return false;
        Grow(() => Array.ForEach(ready, GrowFar));
        return true;
    }

    /// <returns>How many baits that made.</returns>
    public static int Grind(Fish fish) => fish.CanBeGround ? Grind([(fish, 1)]) : 0;

    public static int GrindAll() =>
        Grind([.. Fish.All.Where(static fish => fish.CanBeGround).Select(static fish => (fish, fish.Copies / fish.Need))]);

    static void GrowFar(Fish fish)
    {
        if (!fish.IsRegistered) fish.SavedLevel.Value = 1;
        int need = fish.Need, levels = Math.Min(fish.Copies / need, Fish.MaxLevel - fish.Level);
        if (levels == 0) return;
        fish.SavedCopies.Value -= levels * need;
        fish.SavedLevel.Value += levels;
    }

    static void Grow(Action deed)
    {
        GrowthShop.Ins.Grow(deed + FishBookStats.Ins.fishStatSet);
        GlobalEventModule.EmitEvent(DataChanged.OnFishingChanged);
    }

    static int Grind((Fish Fish, int Batches)[] piles)
    {
        int baits = piles.Sum(static pile => pile.Batches);
        if (baits == 0) return 0;
        var made = new GoodsAmount(Ground, baits);
        DB_Pref.SaveTogether(() =>
        {
            foreach (var (fish, batches) in piles) fish.SavedCopies.Value -= batches * fish.Need;
            made.Give();
        });
        ItemEarnPopup.ShowPopup([made.AsReward]);
        GlobalEventModule.EmitEvent(DataChanged.OnFishingChanged);
        return baits;
    }
}
