namespace Tarnwick.Game.Features.Forge;

/// <summary>What automatic forging looks for, and how many items it makes at one strike. It is forgotten with the game's end.</summary>
public sealed class ForgeWishes
{
    public const int MostStats = 3;

    readonly int?[] _stats = new int?[MostStats];

    /// <summary>The lowest grade that is kept.</summary>
    public int Grade { get; set; }

    /// <summary>Stats that an item must have, each as often as it stands here.</summary>
    public IReadOnlyList<int?> Stats => _stats;

    /// <summary>Not everything is kept.</summary>
    public bool AreAny => Grade > 0 || _stats.Any(static stat => stat != null);

    public int AtOnce { get; private set; } = 1;

    /// <param name="stat">Nothing takes the wish back.</param>
    public void Wish(int place, int? stat) => _stats[place] = stat;

    /// <summary>Tells the player why it can't be so many.</summary>
    public bool TakeAtOnce(int items)
    {
        if (items > Anvil.MostAtOnce) UI_Controller.Ins.ShowToastForScene("New/Bottom_Anvil", Anvil.LevelFor(items));
        else if (DB_PlayerGameData.Ins.equipMaterial.Value < items) UI_Controller.Ins.ShowToastForScene("New/Forge_Orichalcum_Notenough");
        else AtOnce = items;
        return AtOnce == items;
    }

    /// <summary>Back to the first ones, which keep everything. The number at one strike stays.</summary>
    public void Forget()
    {
        Grade = 0;
        Array.Clear(_stats);
    }

    /// <summary>One stat of an item answers one wish.</summary>
    public bool AreMetBy(ForgeItem item)
    {
        if (item.Record.Rare.Value < Grade) return false;
        foreach (int? wished in _stats)
            if (wished is { } stat && item.SubStats.Count(sub => sub.Kind == stat) < _stats.Count(other => other == stat)) return false;
        return true;
    }
}
