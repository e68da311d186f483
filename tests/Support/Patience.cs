namespace Tarnwick.Tests;

/// <summary>For what other threads bring: it comes when it comes, however busy the machine is.</summary>
static class Patience
{
    /// <summary>By then it will never come.</summary>
    static readonly TimeSpan End = TimeSpan.FromMinutes(2);

    public static void Await(Func<bool> hasCome) => Assert.True(SpinWait.SpinUntil(hasCome, End));
}
