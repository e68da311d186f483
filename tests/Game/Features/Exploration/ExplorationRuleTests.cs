using Tarnwick.Game.Battle;

namespace Tarnwick.Game.Features.Exploration;

public class ExplorationRuleTests : StageTest
{
    static int Weapons => Data.weaponCount.Sum(static weapon => weapon.Value);

    [Fact]
    public void All_stages_pay_their_boxes_and_open_the_maps_one_by_one()
    {
        Open();
        HashSet<string> names = [];
        for (int stage = 0; stage < 500; stage++)
        {
            Data.exploreKey.Value = 1;
            var (weapons, diamonds) = (Weapons, Data.diamond.Value);
            Explorer.Fight();
            Assert.Equal((DungeonType.EXPLORE, stage / 10), (Enemies.dungeonType, Explorer.Target));
            names.Add(Explorer.NameOf(Explorer.Target));
            Enemies.CompleteStage();
            Assert.Equal((stage, weapons + CountOf(stage), diamonds + 2000), (stage, Weapons, Data.diamond.Value));
            Assert.Equal((stage + 1, Math.Min(4, (stage + 1) / 100), 0), (Explorer.Won, Data.exploreMapIndex.Value, Data.exploreKey.Value));
            Assert.Equal(DungeonType.NORMAL, Enemies.dungeonType);
            if (stage == 2) Assert.Equal(Weapons, Data.weaponCount.Take(3).Sum(static weapon => weapon.Value));
        }
        Assert.Equal(50, names.Count);
        Assert.Equal(Data.weaponCount.Select(static copies => copies.Value > 0), Data.weaponLevel.Select(static level => level.Value > 0));

        Data.exploreKey.Value = 1;
        Explorer.Fight();
        Assert.Equal((DungeonType.NORMAL, 50), (Enemies.dungeonType, ExplorationSweep.Settle()?.Weapons.Count));
        Assert.Equal((500, 0), (Explorer.Won, Data.exploreKey.Value));

        static int CountOf(int stage) => stage switch
        {
            < 5 => 5 + stage,
            < 100 => 10 + (stage + 1) / 10,
            < 200 => 10 + (stage - 99) / 10 * 2,
            < 300 => 10 + (stage - 199) / 10 * 2,
            < 400 => 10 + (stage - 299) / 10 * 3,
            _ => 10 + (stage - 399) / 10 * 4,
        };
    }

    [Theory]
    [InlineData(9, 3, null)] // opens with the first place that is done
    [InlineData(10, 0, null)]
    [InlineData(10, 1, 11)]
    [InlineData(100, 3, 20)] // the last stage that was won, not the next one
    [InlineData(101, 3, 10)]
    public void An_auto_battle_brings_the_last_box_once_more(int won, int keys, int? weapons)
    {
        (Data.exploreStageClearData.Value, Data.exploreKey.Value) = (won, keys);
        Open();
        Assert.Equal(weapons, ExplorationSweep.Settle()?.Weapons.Count);
        Assert.Equal((weapons ?? 0, weapons is null ? 0 : 100, won), (Weapons, Data.diamond.Value, Explorer.Won));
    }

    [Fact]
    public void An_auto_battle_leaves_the_key_of_a_run_under_way()
    {
        (Data.exploreStageClearData.Value, Data.exploreKey.Value) = (30, 2);
        Open();
        Explorer.Fight();
        Assert.NotNull(ExplorationSweep.Settle());
        Assert.Null(ExplorationSweep.Settle());
        Enemies.CompleteStage();
        Assert.Equal((31, 0, 2100), (Explorer.Won, Data.exploreKey.Value, Data.diamond.Value));
    }
}
