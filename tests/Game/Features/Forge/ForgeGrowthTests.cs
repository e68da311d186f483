/*
 * Checks what it takes to change the forge preset, an item's set and the anvil's level. Each test
 * writes straight into the player data, calls the operation, then reads back what was spent,
 * counted or refused. The preset test opens the stage first, because a change of preset also
 * restarts the fight; Answer goes through the question that a boss challenge puts in between.
 */
using Tarnwick.Game.Battle;
using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Forge;

public sealed class ForgeGrowthTests : StageTest
{
    [Fact]
    public void Another_preset_restarts_the_stage_and_asks_first_where_that_ends_a_challenge()
    {
        Open();
        Data.hammerLevel.Value = 19;
        ForgePresets.ChangePreset(1);
        Assert.Equal((0, "Unlocks at hammer level 20."), (ForgePresets.Current, UI_Controller.Ins.LastToast));

        Data.hammerLevel.Value = 20;
        (Data.presetForgeList[1][0].Rare.Value, Data.presetForgeList[1][0].MainN.Value) = (3, 50);
        // The item in preset 1 has a main value of 50, counted in percent, so the stat must rise
        // by .5 from here.
        double damage = PlayerStatManager.statData[Stat.multiplyDamage];
        int starts = 0;
        GlobalEventModule.AddEvent(InGameStatus.OnGameInit, _ => starts++);
        ForgePresets.ChangePreset(1);
        Assert.Equal(damage + .5, PlayerStatManager.statData[Stat.multiplyDamage], 3);
        Assert.Equal(1, starts);

        Enter(DungeonType.NORMAL_BOSS);
        Hub.autoBossBattleToggle = true;
        Answer(1);
        Assert.Equal((1, DungeonType.NORMAL_BOSS, true), (ForgePresets.Current, Enemies.dungeonType, Hub.autoBossBattleToggle));
        Answer(0);
        Assert.Equal((0, DungeonType.NORMAL, false), (ForgePresets.Current, Enemies.dungeonType, Hub.autoBossBattleToggle));
        Assert.Equal(damage, PlayerStatManager.statData[Stat.multiplyDamage], 3);
    }

    /// <summary>
    /// Grade 10 costs one ticket or 10,000 dust, grade 11 two tickets or 20,000. The two are not
    /// mixed: with one ticket at grade 11 the ticket stays and dust pays the whole price.
    /// </summary>
    [Theory]
    [InlineData(10, 1, 0, 0, 0)]
    [InlineData(10, 0, 10_000, 0, 0)]
    [InlineData(11, 1, 20_000, 1, 0)]
    [InlineData(11, 2, 20_000, 0, 20_000)]
    public void Another_set_costs_tickets_or_else_dust(int grade, int tickets, int dust, int ticketsLeft, int dustLeft)
    {
        var record = Data.presetForgeList[0][2];
        (record.Rare.Value, record.Part.Value, record.Set.Value) = (grade, 2, 0);
        (Data.setChangeTicket.Value, Data.equipDust.Value) = (tickets, dust);
        Assert.True(SetChange.ChangeSet(new(record)));
        Assert.Equal((ticketsLeft, dustLeft, dust - dustLeft), (Data.setChangeTicket.Value, Data.equipDust.Value, Data.allUseEquipDustCount.Value));

        (Data.setChangeTicket.Value, Data.equipDust.Value) = (0, 9999);
        // One dust short of the lower price, and nothing may be taken.
        Assert.False(SetChange.ChangeSet(new(record)));
        Assert.Equal(9999, Data.equipDust.Value);
    }

    [Fact]
    public void The_anvil_takes_dust_up_to_its_last_level()
    {
        // The step from 21 to 22 costs exactly 163,000, so the second call finds nothing left.
        Data.anvilLevel.Value = 21;
        Data.equipDust.Value = 163_000;
        Assert.True(Anvil.LevelUp());
        Assert.False(Anvil.LevelUp());
        Assert.Equal((22, 0, 163_000), (Anvil.Level, Data.equipDust.Value, Data.allUseEquipDustCount.Value));
        Data.anvilLevel.Value = Anvil.MaxLevel;
        Data.equipDust.Value = int.MaxValue;
        Assert.False(Anvil.LevelUp());
    }

    static void Answer(int button)
    {
        // The change must raise a question, or there is no first box to press.
        ForgePresets.ChangePreset(0);
        var boxes = RunningGame.Current.Get<MessageBoxes>();
        boxes.Press(boxes.Open[0], boxes.Open[0].Buttons[button]);
    }
}
