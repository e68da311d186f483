using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Gear;

// Levels, stars and what is worn. The list and the window of a single thing ask different prices.
public abstract partial class HandGear
{
    /// <summary>Why the server is asked to save.</summary>
    private protected sealed record SaveReasons(int Awakened, int EnchantedInList, int AwakenedInList);

    /// <summary>The quests that count its merges, and those that want one awakened.</summary>
    private protected abstract EQuestType MergeQuest { get; }
    private protected abstract EQuestType AwakenQuest { get; }

    private protected abstract SaveReasons Reasons { get; }

    public bool Enchant(int item)
    {
        if (!Enchant(item, PriceOf(item), CloudSaveReason.GearEnchanted)) return false;
        GlobalEventModule.EmitEvent(Changed);
        return true;
    }

    /// <summary>Tells nobody that the thing has changed: lists would go back to the worn one while the button is still held.</summary>
    public bool EnchantInList(int item) => Enchant(item, ListPriceOf(item), Reasons.EnchantedInList);

    /// <summary>
    /// What the present quest wants awakened. Any thing counts, so that who has awakened the one it means takes the one of which
    /// she has most copies.
    /// </summary>
    public int? ToAwaken
    {
        get
        {
            if (QuestManager.instance is not { IsDone: false, Present.Meant: { } meant } quests || !quests.Asks(AwakenQuest)) return null;
            return IsAwakened(meant) ? Enumerable.Range(0, Count).Where(item => !IsAwakened(item)).MaxBy(item => Copies[item].Value) : meant;
        }
    }

    public bool CanAwaken(int item) => IsOwned(item) && !IsAwakened(item) && CanMerge(item);

    public bool Awaken(int item) => Awaken(item, Reasons.Awakened);

    public bool AwakenInList(int item) => Awaken(item, Reasons.AwakenedInList);

    /// <summary>Copies that the next breakthrough takes.</summary>
    public int CopiesToBreakThrough(int item) => BreakthroughsOf(item) + 1;

    public bool CanBreakThrough(int item) => IsHeld(item) && Copies[item].Value >= CopiesToBreakThrough(item);

    public bool BreakThrough(int item)
    {
        if (!CanBreakThrough(item)) return false;
        GrowthShop.Ins.Buy(Copies[item], CopiesToBreakThrough(item), () => Breakthroughs[item - FirstEx].Value++);
        GlobalEventModule.EmitEvent(Changed);
        return true;
    }

    public bool CanWear(int item) => IsOwned(item) && Worn.Value != item;

    public bool Wear(int item)
    {
        if (!CanWear(item)) return false;
        GrowthShop.Ins.Grow(() => Worn.Value = item);
        GlobalEventModule.EmitEvent(Changed);
        return true;
    }

    bool Enchant(int item, long price, int saveReason) =>
        CanEnchant(item) && GrowthShop.Ins.Buy(GoodsType.EnchantStone, price, () => Levels[item].Value++, saveReason);

    bool Awaken(int item, int saveReason)
    {
        if (!CanAwaken(item)) return false;
        GrowthShop.Ins.Buy(Copies[item], ToMerge, () => Awakenings[item].Value = 1, saveReason);
        GlobalEventModule.EmitEvent(Changed);
        GlobalEventModule.EmitEvent(DataChanged.OnMissionChanged);
        return true;
    }
}
