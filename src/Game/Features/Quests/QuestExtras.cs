using Tarnwick.Game.Data;
using Tarnwick.Game.Features.Gear;
using Tarnwick.Game.Features.Skills;

namespace Tarnwick.Game.Features.Quests;

/// <summary>What some quests of the guide bring besides their reward, so that the next ones can be done.</summary>
static class QuestExtras
{
    static readonly ILookup<int, Extra> All = GameTable.Open("quest-extras.csv").Rows.ToLookup(static row => row.Int("quest"), Read);

    /// <param name="Saved">The value that changes; null where a thing is given.</param>
    /// <param name="Thing">The number of the thing.</param>
    /// <param name="OtherWay">The server can begin the guide in two ways; null for both.</param>
    sealed record Extra(string Gives, NamedAmount? Saved, int Thing, int Count, bool? OtherWay);

    /// <summary>Called when the next quest has come. Returns the heroines who are new.</summary>
    public static List<ItemEarnDataContainer> Give(int quest)
    {
        var arrived = new List<ItemEarnDataContainer>();
        foreach (var extra in All[quest])
            if (extra.OtherWay is not { } other || other == (ZtGameSetting.Ins.i_guide_way != 0)) Give(extra, arrived);
        return arrived;
    }

    static Extra Read(CsvRow row)
    {
        string gives = row.Text("gives");
        bool isSaved = gives is "value" or "time" or "sooner";
        return new(
            gives, isSaved ? new(row, "what") : null, isSaved ? 0 : row.Int("what"), row.Int("count"),
            row.Has("guideWay") ? row.Int("guideWay") != 0 : null);
    }

    static void Give(Extra extra, List<ItemEarnDataContainer> arrived)
    {
        if (extra.Saved?.Value is { } saved) saved.Amount = Changed(extra, saved.Amount);
        else GiveThing(extra, extra.Thing, arrived);
    }

    static decimal Changed(Extra extra, decimal saved) => extra.Gives switch
    {
        "time" => ZtTime.Ins.GetEpochTimeForDBSave(extra.Count),
        "sooner" => Math.Max(0, saved - extra.Count),
        _ => saved + extra.Count,
    };

    static void GiveThing(Extra extra, int thing, List<ItemEarnDataContainer> arrived)
    {
        switch (extra.Gives)
        {
            case "offer":
                ShopManager.instance.OfferOnce(thing);
                break;
            case "heroine":
                bool isNew = !CharacterInfo.IsOwned(thing);
                var reward = CharacterGrant.Give(thing, extra.Count);
                if (isNew) arrived.Add(reward with { itemCount = 1 });
                break;
            case "weapon":
                Give(HandGear.Weapons, thing, extra.Count);
                break;
            case "ring":
                Give(HandGear.Rings, thing, extra.Count);
                break;
            case "skill":
            case "first skill" when SkillGrowth.LevelOf(thing) == 0:
                SkillGrowth.Give(thing, extra.Count);
                break;
        }
    }

    /// <summary>Copies for the next quest are of no use to it if she has awakened that thing already.</summary>
    static void Give(HandGear gear, int thing, int copies) =>
        gear.Give(thing == QuestManager.instance.Present.Meant ? gear.ToAwaken ?? thing : thing, copies);
}
