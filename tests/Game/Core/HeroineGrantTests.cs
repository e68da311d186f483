/*
 * Checks who can be drawn, what a granted copy changes and which offers follow. URDraw is held to
 * the numbers that two settings allow, DrawRow must give the same values as single seeded draws,
 * and CharacterGrant keeps unlocks and counts in the player's data, from which AwakeningOffers.Due
 * tells the offers still open.
 */
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Core;

public class HeroineGrantTests : CoreTest
{
    static ZtGameSetting Settings => ZtGameSetting.Ins;

    /// <summary>Who comes while the settings are so; a setting that leaves nobody counts as none.</summary>
    [Theory]
    [InlineData("any", 37, 116, "24-36 87 88")]
    [InlineData("any", 100, 116, "24-45 47-82 84 86-99")]
    [InlineData("any", 116, 30, "24-29")]
    [InlineData("any", 5, 116, "24-45 47-82 84 86-104 106-115")]
    [InlineData("any", 116, 3, "24-45 47-82 84 86-104 106-115")]
    [InlineData("first37", 100, 116, "24-36")]
    public void Nobody_comes_before_her_turn(string draw, int open, int released, string who)
    {
        (Settings.i_max_ur_no, Settings.i_character_opennum) = (open, released);
        // The largest group has 88 numbers, so 4000 draws give about 45 for each. Comparing whole
        // sets finds both someone who comes too early and someone who never comes.
        var drawn = Enumerable.Range(0, 4000).Select(_ => URDraw.Of(draw).Next()).ToHashSet();
        Assert.Equal(Numbers(who), drawn.Order());
    }

    [Fact]
    public void A_row_of_draws_is_the_same_as_single_ones()
    {
        Data.characterSummonSeedCount.Value = 990;
        float[] single = [.. Enumerable.Range(0, 30).Select(_ => RandomSeed.RandomSeedValue(Data.characterSummonSeedValue, Data.characterSummonSeedCount, 0, 100.01f))];
        // Kept for the comparison at the end; then seed and count go back to their start, so the
        // row draws from the same place.
        var after = (Data.characterSummonSeedValue.Value, Data.characterSummonSeedCount.Value);
        (Data.characterSummonSeedValue.Value, Data.characterSummonSeedCount.Value) = (100_000, 990);
        // Select is lazy, so the row draws while Assert.Equal walks it, still inside the block.
        // The row is closed before seed and count are compared.
        using (var row = new DrawRow(Data.characterSummonSeedValue, Data.characterSummonSeedCount))
            Assert.Equal(single, single.Select(_ => row.Next(100.01f)));
        Assert.Equal(after, (Data.characterSummonSeedValue.Value, Data.characterSummonSeedCount.Value));
    }

    [Fact]
    public void The_first_copy_brings_her_and_is_told_once()
    {
        List<string> told = [];
        GlobalEventModule.AddEvent(PlayerStat.OnStatChanged, _ => told.Add("stat"));
        GlobalEventModule.AddEvent(DataChanged.OnCollectionChanged, _ => told.Add("collection"));
        Assert.Equal(new("characterR", 2, 7), CharacterGrant.Give(7, 2));
        // A level other than 1 shows that a second copy doesn't reset her.
        Data.characterLevelArr[7].Value = 40;
        CharacterGrant.Give(7);
        Assert.Equal((1, 40, 3), (Data.characterUnlockArr[7].Value, Data.characterLevelArr[7].Value, Data.characterCount[7].Value));
        // The second grant raises the count from 2 to 3 but tells neither event again.
        Assert.Equal(["stat", "collection"], told);
    }

    [Fact]
    public void Each_new_heroine_of_the_highest_rank_brings_her_offer_once()
    {
        // Six are recorded but four offers are due: 20 and 46 bring none.
        foreach (int index in new[] { 20, 24, 46, 47, 84, 115 }) CharacterGrant.Record(index);
        Assert.Equal([25, 55, 122, 151], AwakeningOffers.Due);
        Data.characterLevelArr[24].Value = 2;
        Data.hotDealAwakenURPackTimer[47].Value = 1;
        Data.hotDealAwakenURPackCount[84].Value = 1;
        // A level above 1, a timer that is set and an offer already counted each close one,
        // leaving only that of 115.
        Assert.Equal([151], AwakeningOffers.Due);
    }

    /// <summary>
    /// A single number is a range whose ends are the same, so "87" gives one number and "24-36"
    /// gives 13.
    /// </summary>
    static IEnumerable<int> Numbers(string ranges) => ranges.Split(' ').Select(static range => range.Split('-').Select(int.Parse).ToArray())
        .SelectMany(static ends => Enumerable.Range(ends[0], ends[^1] - ends[0] + 1));
}
