namespace Tarnwick.Engine;

public sealed class GameLogTests
{
    [Fact]
    public void What_fails_in_every_frame_takes_a_few_lines()
    {
        using var log = new GameLog();
        for (int i = 0; i < 1000; i++) log.Error(Fail($"in frame {i}"));
        log.Error(new InvalidOperationException("elsewhere"));
        Assert.Equal((1001, 5), (log.Errors, log.Latest.Count));
    }

    static Exception Fail(string message)
    {
        try
        {
            throw new FormatException(message);
        }
        catch (FormatException e)
        {
            return e;
        }
    }
}
