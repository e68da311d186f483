using Tarnwick.Game.Features.Forge;
using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Tests.Game.Features;

public sealed class ForgingTests : ForgeTest
{
    [Fact]
    public void Ten_strikes_of_a_newcomer_fill_ten_places_and_each_makes_her_stronger()
    {
        Player.equipMaterial.Value = 10;
        var stats = PlayerStatManager.instance;
        stats.InitStat();
        double power = 0;
        for (int i = 1; i <= Places; i++)
        {
            Strike();
            Forge.ReplaceEquip();
            Assert.Equal(ForgeState.Idle, Forge.State);
            Assert.Equal(i, Worn.Count(static item => item.IsThere));
            double now = PlayerStatManager.statData[Stat.multiplyDamage];
            Assert.True(now > power);
            power = now;
        }
        Assert.Equal((0, 10), (Player.equipMaterial.Value, Player.allCreateCount.Value));

        Forge.CreateEquip();
        Assert.Equal((ForgeState.Idle, 0), (Forge.State, Waiting.Length));
    }
}
