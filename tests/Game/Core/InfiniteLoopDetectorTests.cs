/*
 * Checks the guard against endless loops: repeated calls from one place end in an exception, while
 * calls that alternate between two places go on, each test with a game bound before it and
 * disposed after it.
 */
namespace Tarnwick.Game.Core;

public sealed class InfiniteLoopDetectorTests : IDisposable
{
    const int MostPasses = 100_001;

    readonly RunningGame _game = new();

    public InfiniteLoopDetectorTests() => _game.Bind();

    [Fact]
    public void A_loop_ends_after_a_hundred_thousand_passes_and_says_where_it_is()
    {
        // Declared outside the lambda so that the count outlives the exception. It rises only
        // after a call has returned, so 100,001 calls pass and the next one throws.
        int passes = 0;
        var failure = Assert.Throws<InvalidOperationException>(() =>
        {
            for (; passes < int.MaxValue; passes++) InfiniteLoopDetector.Run("Wait", "Fishing.cs", 12);
        });
        Assert.Equal((MostPasses, "Infinite Loop Detected: \nFishing.cs:12, Wait()\n\n"), (passes, failure.Message));
    }

    [Fact]
    public void Two_loops_that_take_turns_go_on()
    {
        for (int i = 0; i <= MostPasses; i++)
        {
            InfiniteLoopDetector.Run();
            InfiniteLoopDetector.Run();
        }
    }

    public void Dispose() => _game.Dispose();
}
