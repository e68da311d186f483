/*
 * Checks how copies of fish are spent in the book: one level, all levels at once, and the grinding
 * of surplus copies into bait. Put writes a level and a number of copies into the player's data
 * and returns the fish at the same index, whose Level and Copies then show what FishBookGrowth
 * did.
 */
using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Features.Fishing;

public sealed class FishBookTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose() => _game.Dispose();

    [Theory]
    // registering only shows the copy
    [InlineData(1, 0, 0, 1, 1, 1)]
    [InlineData(1, 0, 1, 24, 1, 24)]
    [InlineData(1, 0, 1, 25, 2, 0)]
    [InlineData(1, 12, 20, 8, 21, 0)]
    // the further waters ask for more from the level on that is read as 5
    [InlineData(2, 12, 5, 9, 6, 1)]
    [InlineData(2, 12, 6, 9, 6, 9)]
    [InlineData(4, 23, 6, 2, 7, 0)]
    [InlineData(0, 5, 6, 1, 7, 0)]
    public void One_level_takes_these_copies(int water, int index, int level, int copies, int levelAfter, int left)
    {
        var fish = Put(water, index, level, copies);
        Assert.Equal(levelAfter > level, FishBookGrowth.Grow(fish));
        Assert.Equal((levelAfter, left), (fish.Level, fish.Copies));
    }

    [Fact]
    public void All_grow_at_once_and_the_player_with_them()
    {
        var (trout, crab, whale) = (Put(2, 0, 3, 255), Put(2, 1, 20, 100), Put(1, 20, 0, 3));
        Assert.True(FishBookGrowth.GrowAll());
        // The trout pays 250 copies for ten levels. The crab stops at 21, the highest, with 70 to
        // spare. The whale is registered for nothing and then rises three times for one copy each.
        Assert.Equal([(13, 5), (21, 70), (4, 0)], new[] { trout, crab, whale }.Select(static fish => (fish.Level, fish.Copies)));
        Assert.False(FishBookGrowth.GrowAll());
        // Read straight after growing, with no recount asked for in between.
        Assert.Equal((11f, 30f, 247f), (FishBookStats.Ins.fishStat[11], FishBookStats.Ins.fishStat[9], FishBookStats.Ins.fishStat[13]));
    }

    [Fact]
    public void Whole_batches_of_fish_at_the_highest_level_turn_to_bait()
    {
        var (carp, veil) = (Put(1, 0, 21, 250), Put(2, 23, 21, 3));
        // One level below the highest, so its 999 copies must stay untouched.
        Put(1, 4, 20, 999);
        Assert.Equal(1, FishBookGrowth.Grind(carp));
        // The figures fit 100 carp or a single veil to one bait: the first call takes 100 carp,
        // and this one takes another 100 and the three veils. The last 50 carp are no whole batch
        // and stay.
        Assert.Equal(4, FishBookGrowth.GrindAll());
        Assert.Equal((50, 0, 5, 999), (carp.Copies, veil.Copies, Player.fishFood3.Value, Player.fishCnt_Eden[4].Value));
    }

    static Fish Put(int water, int index, int level, int copies)
    {
        (Player.FishLevels(water)[index].Value, Player.FishCopies(water)[index].Value) = (level, copies);
        return Water.All[water].Fish[index];
    }
}
