/*
 * Checks how material for the forge gathers over time and what a collection pays out. The stored
 * time is when the store will be full, so twelve hours ahead means that gathering has just begun;
 * the tests then let the clock pass.
 */
namespace Tarnwick.Game.Features.Forge;

public sealed class MaterialRecoveryTests : ForgeTest
{
    /// <summary>
    /// Twelve hours are the ceiling: 99,999 seconds give the same 95 as 43,200.
    /// </summary>
    [Theory]
    [InlineData(0, 12 * 3600, 95, 8)]
    [InlineData(0, 30 * 60 + 59, 3, 8)]
    [InlineData(0, 59, 0, 8)]
    [InlineData(199, 99999, 95, 8)]
    [InlineData(9099, 99999, 636, 53.01)]
    [InlineData(20000, 99999, 636, 53.01)]
    public void Material_gathers_by_the_clock_and_faster_with_the_stages(int stage, int seconds, int ready, double perHour)
    {
        Player.stageClearIndex.Value = stage;
        Player.equipMaterialTime.Value = ZtTime.Ins.GetEpochTimeForDBSave(12 * 3600);
        Game.Clock.Pass(TimeSpan.FromSeconds(seconds));
        Assert.Equal((ready, perHour), (MaterialRecovery.Ready, Math.Round(MaterialRecovery.PerHour, 2)));
    }

    [Fact]
    public void Nothing_is_lost_between_two_collections()
    {
        Player.equipMaterialTime.Value = ZtTime.Ins.GetEpochTimeForDBSave(12 * 3600);
        // A single half hour yields 3, and 24 times that is only 72; reaching 95 shows that
        // fractions carry over.
        for (int i = 0; i < 24; i++)
        {
            Game.Clock.Pass(TimeSpan.FromSeconds(30 * 60 + 1));
            MaterialRecovery.Collect();
        }
        Assert.Equal((95, 95), (Player.equipMaterial.Value, Player.equipMatRecCnt.Value));
    }

    [Fact]
    public void A_full_day_and_a_clock_that_went_back_give_nothing()
    {
        Assert.True(MaterialRecovery.IsFull);
        Player.equipMatRecCnt.Value = MaterialRecovery.DayLimit;
        Assert.Equal((287, 0), (MaterialRecovery.DayLimit, MaterialRecovery.Collect()));
        Player.equipMatRecCnt.Value = 0;
        // Thirteen hours ahead is more than a full store ever needs, so the clock must have gone
        // back.
        Player.equipMaterialTime.Value = ZtTime.Ins.GetEpochTimeForDBSave(13 * 3600);
        Assert.Equal((true, 0), (MaterialRecovery.IsClockWrong, MaterialRecovery.Collect()));
    }
}
