using Tarnwick.Game.Data;

namespace Tarnwick.Game.Features.Fishing;

/// <summary>Where fish live. The first one stands for what bites everywhere; nobody can go there.</summary>
public sealed class Water
{
    readonly int _rodLevel, _stage;
    Fish[]? _fish;

    Water(CsvRow row)
    {
        Number = row.Int("water");
        Name = row.Text("name");
        _rodLevel = row.Int("rodLevel", 0);
        _stage = row.Int("stage", 0);
    }

    public static IReadOnlyList<Water> All { get; } = GameTable.Open("fishing-waters.csv").Read(static row => new Water(row));

    /// <summary>Where she can fish.</summary>
    public static IEnumerable<Water> Places => All.Skip(1);

    /// <summary>Where she fishes.</summary>
    public static Water Present => All[Math.Clamp(Player.fishMap.Value, 0, All.Count - 2) + 1];

    public int Number { get; }

    /// <summary>A term.</summary>
    public string Name { get; }

    public bool IsAnywhere => Number == 0;

    public IReadOnlyList<Fish> Fish => _fish ??= [.. Fishing.Fish.All.Where(fish => fish.Water == this)];

    /// <summary>The fish that bite here, with those that bite everywhere.</summary>
    public IEnumerable<Fish> Biting => IsAnywhere ? Fish : [.. All[0].Fish, .. Fish];

    /// <summary>The stage that opens it, or 0 where the rod alone does.</summary>
    public int Stage => _stage;

    public bool IsOpen => Player.fishingLev.Value >= _rodLevel && Player.stageClearIndex.Value >= _stage;

    /// <summary>What opens it, in the player's words.</summary>
    public string Needs => _stage == 0
        ? TextTable.Fill(TD.Text("Fishing/NeedsRod"), _rodLevel + 1)
        : TextTable.Fill(TD.Text("Fishing/NeedsStage"), _rodLevel + 1, _stage);

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public bool Visit()
    {
        if (IsAnywhere || !IsOpen) return false;
        Player.fishMap.Value = Number - 1;
        return true;
    }
}
