using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Core;

// What its worlds bring in a day.
public partial class WorldGrowth
{
    public int Today => Saved.Today.Value;
    public int DailyLimit => Now.DailyLimit;

    /// <summary>Kills in a minute that open the sweep.</summary>
    public int SweepKills => Now.Kills;
    public int SweepLevel => Now.SweepLevel;
    public bool KnowsSweep => Saved.KnowsSweep.Value == 1;

    /// <summary>Whether the day's income is in.</summary>
    public bool IsDayOver => Today >= DailyLimit;

    public bool CanSweep => KnowsSweep && Level >= SweepLevel && !IsDayOver;

    /// <summary>What a sweep would bring now.</summary>
    public GoodsAmount SweepBrings => IsFull ? FullSweep : new(Material, DailyLimit - Today);

    /// <summary>What this stage feeds, if anything.</summary>
    public static WorldGrowth? OfStage(int stage)
    {
        int world = stage / Stages + 1;
        foreach (var growth in All)
            if (world == growth.World || world == growth.World + 1) return growth;
        return null;
    }

    /// <summary>Percent of the kills that drop its material.</summary>
    public float ChanceAt(int stage) => stage < FirstStage + Stages ? Now.FirstChance : Now.SecondChance;

    public bool CanDrop => !IsDayOver && !IsFull;

    /// <summary>Counts one that has dropped.</summary>
    public void CountDrop() => Saved.Today.Value++;

    /// <summary>So many were killed in a minute; the sweep is learnt for good.</summary>
    public void NotePace(int stage, int kills)
    {
        if (stage / Stages + 1 != SweepWorld || kills < SweepKills || KnowsSweep) return;
        Saved.KnowsSweep.Value = 1;
        GlobalEventModule.EmitEvent(DataChanged.OnSweepChanged);
    }

    /// <summary>What it brought; nothing where there is none to be had now.</summary>
    public GoodsAmount? Sweep() => CanSweep ? Sweep([this])[0] : null;

    /// <summary>Everything that can be swept, saved in one step.</summary>
    public static List<GoodsAmount> SweepAll() => Sweep([.. All.Where(static growth => growth.CanSweep)]);

    static List<GoodsAmount> Sweep(WorldGrowth[] swept)
    {
        List<GoodsAmount> brought = [.. swept.Select(static growth => growth.SweepBrings)];
        DB_Pref.SaveTogether(() =>
        {
            foreach (var growth in swept) growth.Saved.Today.Value = growth.DailyLimit;
            foreach (var goods in brought) goods.Give();
        });
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnSweepChanged);
        return brought;
    }
}
