using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Gear;
using Tarnwick.Game.Features.Skills;

namespace Tarnwick.Game.Features.Quests;

/// <summary>What some quests of the guide bring besides their reward, so that the next ones can be done.</summary>
static class QuestExtras
{
    static readonly ILookup<int, Extra> All = GameTable.Open("quest-extras.csv").Rows.ToLookup(static row => row.Int("quest"), static row =>
        new Extra(row.Text("gives"), row.Text("what"), row.Int("count"), row.Has("guideWay") ? row.Int("guideWay") != 0 : null));

    /// <param name="OtherWay">The server can begin the guide in two ways; null for both.</param>
    sealed record Extra(string Gives, string What, int Count, bool? OtherWay);

    /// <summary>Returns the heroines who are new.</summary>
    public static List<ItemEarnDataContainer> Give(int quest)
    {
        var arrived = new List<ItemEarnDataContainer>();
        foreach (var extra in All[quest])
            if (extra.OtherWay is not { } other || other == (ZtGameSetting.Ins.i_guide_way != 0)) Give(extra, arrived);
        return arrived;
    }

    static void Give(Extra extra, List<ItemEarnDataContainer> arrived)
    {
        switch (extra.Gives)
        {
            case "value":
                SavedValue(extra).Amount += extra.Count;
                break;
            case "time":
                SavedValue(extra).Amount = ZtTime.Ins.GetEpochTimeForDBSave(extra.Count);
                break;
            case "sooner":
                SavedValue(extra).Amount = Math.Max(0, SavedValue(extra).Amount - extra.Count);
                break;
            case "offer":
                ShopManager.instance.OfferOnce(int.Parse(extra.What));
                break;
            default:
                GiveThing(extra, int.Parse(extra.What), arrived);
                break;
        }
    }

    static ISavedAmount SavedValue(Extra extra) => new NamedAmount(extra.What).Value!;

    static void GiveThing(Extra extra, int thing, List<ItemEarnDataContainer> arrived)
    {
        switch (extra.Gives)
        {
            case "heroine":
                bool isNew = !CharacterInfo.IsOwned(thing);
                var reward = CharacterGrant.Give(thing, extra.Count);
                if (isNew) arrived.Add(reward with { itemCount = 1 });
                break;
            case "weapon":
                HandGear.Weapons.Give(thing, extra.Count);
                break;
            case "ring":
                HandGear.Rings.Give(thing, extra.Count);
                break;
            case "skill":
            case "first skill" when SkillGrowth.LevelOf(thing) == 0:
                SkillGrowth.Give(thing, extra.Count);
                break;
        }
    }
}
