namespace Tarnwick.Bench;

/// <summary>A figure that we hold ourselves to. Higher is better unless it is a cost.</summary>
/// <param name="Goal">Where we want to be.</param>
/// <param name="Floor">Where it must not fall behind.</param>
sealed record Figure(string Name, string Unit, double Goal, double Floor, Func<double> Measure, bool IsCost = true)
{
    public bool Holds(double value) => IsCost ? value <= Floor : value >= Floor;
}
