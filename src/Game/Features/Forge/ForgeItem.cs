using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Forge;

/// <summary>One forged item as a player sees it, worn or waiting. It reads what is saved, so it never grows old.</summary>
public readonly record struct ForgeItem(ForgeRecord Record)
{
    /// <summary>False for an empty place. All else may only be asked of an item that is there.</summary>
    public bool IsThere => Record.Rare.Value >= 0 && Record.Part.Value >= 0;

    public ForgeGrade Grade => ForgeGrade.All[Record.Rare.Value];
    public ForgePlace Place => ForgePlace.All[Record.Part.Value];
    public int Level => Record.Lev.Value;

    /// <summary>Null below the grade of legends.</summary>
    public ForgeSet? Set => Record.Set.Value >= 0 ? ForgeSet.All[Record.Set.Value] : null;

    /// <summary>With its set, in the player's language.</summary>
    public string Name => Set is { } set ? Terms.Format("New/Of", Terms[NameTerm], Terms[set.Name]) : Terms[NameTerm];

    /// <summary>Without its set, where that is shown beside it.</summary>
    public string ShortName => Terms[NameTerm];

    public string Picture => $"bx_set_{Grade.Number + 1}_{Place.Number + 1}";

    public SKColor Colour => Style.Grade(Grade.Number);

    /// <summary>Attack first, then what its place gives, then up to three more.</summary>
    public IReadOnlyList<ForgeLine> Lines =>
    [
        new("New/Attack_Power_Per", Record.MainN.Value, Numbers.Text(MathF.Round(Record.MainN.Value, 2)) + "%"),
        Line(Place, Record.PartN.Value),
        .. SubStats.Select(static sub => Line(ForgeSubStat.All[sub.Kind], sub.Value) with { Name = ForgeSubStat.All[sub.Kind].WishName }),
    ];

    internal IEnumerable<(int Kind, float Value)> SubStats
    {
        get
        {
            if (Record.Sub1Stat.Value >= 0) yield return (Record.Sub1Stat.Value, Record.Sub1StatN.Value);
            if (Record.Sub2Stat.Value >= 0) yield return (Record.Sub2Stat.Value, Record.Sub2StatN.Value);
            if (Record.Sub3Stat.Value >= 0) yield return (Record.Sub3Stat.Value, Record.Sub3StatN.Value);
        }
    }

    string NameTerm => $"New/Forge_Equip_{Grade.Number * ForgePlace.All.Count + Place.Number}";

    static TextTable Terms => RunningGame.Current.Get<Scene>().Terms;

    /// <summary>How the first two lines stand against another item; an empty place has nothing.</summary>
    public Comparison Against(ForgeItem other)
    {
        int damage = Record.MainN.Value.CompareTo(other.IsThere ? other.Record.MainN.Value : 0);
        int main = Record.PartN.Value.CompareTo(other.IsThere ? other.Record.PartN.Value : 0);
        return new(damage, main);
    }

    static ForgeLine Line(ForgeStat stat, float value) => new(stat.Name, value, stat.Write(value));
}

/// <summary>One stat of an item.</summary>
/// <param name="Name">A term.</param>
/// <param name="Text">The value as it is shown.</param>
public readonly record struct ForgeLine(string Name, float Value, string Text);

/// <summary>Above 0 where an item has more, below 0 where it has less.</summary>
public readonly record struct Comparison(int Damage, int Main)
{
    public bool IsBetter => Damage > 0 && Main > 0;
    public bool IsWeaker => Damage <= 0 && Main <= 0 && !IsSame;
    public bool IsSame => Damage == 0 && Main == 0;
    public bool IsMixed => !IsBetter && !IsWeaker && !IsSame;
}
