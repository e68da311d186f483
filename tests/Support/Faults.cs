namespace Tarnwick.Tests;

static class Faults
{
    /// <summary>Fails with every name that breaks a rule, and with the rule, so that one reads what to do.</summary>
    public static void None(IEnumerable<string> names, string rule)
    {
        string all = string.Join("\n", names);
        Assert.True(all == "", $"{rule}:\n{all}");
    }
}
