namespace Tarnwick.Game.Core;

/// <summary>One place of an ability preset.</summary>
public sealed class AbilitySlot(string preset, int slot)
{
    /// <summary>-1 while the slot holds no ability.</summary>
    public readonly DB_PrefInt Kind = new($"akPre{preset}{slot}", -1);

    public readonly DB_PrefInt Grade = new($"arPre{preset}{slot}");

    /// <summary>0 open, 1 locked by the player, 2 not yet available.</summary>
    public readonly DB_PrefInt Lock = new($"alPre{preset}{slot}");
}

/// <summary>One forged item, worn or waiting to be taken.</summary>
public sealed class ForgeRecord(string place, int slot)
{
    /// <summary>The grade; -1 while there is no item.</summary>
    public readonly DB_PrefInt Rare = new($"fg{place}Rare{slot}", -1);

    public readonly DB_PrefInt Lev = new($"fg{place}Lev{slot}");
    public readonly DB_PrefFloat MainN = new($"fg{place}MainN{slot}");
    public readonly DB_PrefInt Part = new($"fg{place}Part{slot}", -1);
    public readonly DB_PrefFloat PartN = new($"fg{place}PartN{slot}");
    public readonly DB_PrefInt Sub1Stat = new($"fg{place}Sub1Stat{slot}", -1);
    public readonly DB_PrefFloat Sub1StatN = new($"fg{place}Sub1StatN{slot}");
    public readonly DB_PrefInt Sub2Stat = new($"fg{place}Sub2Stat{slot}", -1);
    public readonly DB_PrefFloat Sub2StatN = new($"fg{place}Sub2StatN{slot}");
    public readonly DB_PrefInt Sub3Stat = new($"fg{place}Sub3Stat{slot}", -1);
    public readonly DB_PrefFloat Sub3StatN = new($"fg{place}Sub3StatN{slot}");
    public readonly DB_PrefInt Set = new($"fg{place}Set{slot}", -1);

    IEnumerable<DB_PrefInt> WholeNumbers => [Rare, Lev, Part, Sub1Stat, Sub2Stat, Sub3Stat, Set];
    IEnumerable<DB_PrefFloat> Values => [MainN, PartN, Sub1StatN, Sub2StatN, Sub3StatN];

    /// <summary>Each of the two holds afterwards what the other one held.</summary>
    public void ExchangeWith(ForgeRecord other)
    {
        foreach (var (mine, theirs) in WholeNumbers.Zip(other.WholeNumbers)) (mine.Value, theirs.Value) = (theirs.Value, mine.Value);
        foreach (var (mine, theirs) in Values.Zip(other.Values)) (mine.Value, theirs.Value) = (theirs.Value, mine.Value);
    }
}
