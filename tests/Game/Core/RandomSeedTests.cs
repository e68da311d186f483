/*
 * Checks that each draw follows from a stored seed, a stored count and the user's id, so that a
 * restart can't change a player's luck. Each draw moves the stored pair on by one step.
 */
namespace Tarnwick.Game.Core;

public class RandomSeedTests : CoreTest
{
    static float Draw() => RandomSeed.RandomSeedValue(Data.forgeSeedValue, Data.forgeSeedCount, 0, 100.01f);

    [Fact]
    public void Luck_goes_on_after_a_restart_and_differs_by_player()
    {
        float[] drawn = [Draw(), Draw(), Draw()];
        // Goes back to the state before the second draw, so the second and third must come out
        // again.
        Data.forgeSeedCount.Value = 1;
        Restart();
        Assert.Equal((drawn[1], drawn[2]), (Draw(), Draw()));

        Data.forgeSeedCount.Value = 0;
        SignedIn.Ins.UID_GS = "else";
        Assert.NotEqual(drawn[0], Draw());
    }

    /// <summary>
    /// At a count of 1000 the seed moves on by one and the count returns to 0. Seeds 99998 and
    /// 4399998 start over at 0 instead of rising.
    /// </summary>
    [Theory]
    [InlineData(5, 0, 5, 1)]
    [InlineData(5, 1000, 6, 0)]
    [InlineData(99998, 1000, 0, 0)]
    [InlineData(4399998, 1000, 0, 0)]
    [InlineData(5, -3, 5, -2)]
    public void A_pair_moves_on(int seed, int count, int nextSeed, int nextCount)
    {
        (Data.forgeSeedValue.Value, Data.forgeSeedCount.Value) = (seed, count);
        Draw();
        Assert.Equal((nextSeed, nextCount), (Data.forgeSeedValue.Value, Data.forgeSeedCount.Value));
    }

    /// <summary>
    /// The expected number is fixed because the hash must not vary between processes, as
    /// string.GetHashCode does in .NET.
    /// </summary>
    [Fact]
    public void A_user_s_part_of_the_seed_is_the_same_everywhere() =>
        Assert.Equal(-1739587184, RandomSeed.GenerateSeedFromUID("abc"));
}
