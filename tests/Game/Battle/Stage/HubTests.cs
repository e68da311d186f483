using Tarnwick.Game.Features.Summon;
using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;
using unlockType = Tarnwick.Game.Core.UnlockEffectManager.unlockType;

namespace Tarnwick.Game.Battle;

public class HubTests : StageTest
{
    [Theory]
    [InlineData(17, 0, "4 7 17 19 22 23 27 29 31 33 34 36 40 8 9")]
    [InlineData(18, 0, "0 1 4 6 7 17 19 22 23 27 29 31 33 34 36 40 8 9")]
    [InlineData(252, 1400, "0 1 2 3 4 5 6 8 9 10 11 12 13 14 15 16 18 20 21 23 24 28 30 31 33 34 35 37")]
    public void Places_open_with_progress(int quest, int stage, string open)
    {
        (Data.questGuideNumber.Value, Data.stageClearIndex.Value, Data.petGrade.Value, Data.petEquip.Value) = (quest, stage, quest < 26 ? -2 : 0, 0);
        Open();
        var shown = Hub.unlockMenuGoArr.Index().Where(static entry => entry.Item.Shown).Select(static entry => entry.Index);
        Assert.Equal(open.Split(' ').Select(int.Parse).Order(), shown);
    }

    [Fact]
    public void A_side_mode_hides_what_belongs_to_the_campaign()
    {
        Open();
        Assert.True(Hub.bossBtn.Shown && Hub.autoBossBtn.Shown && Hub.MenuPlace("Forge/Create").Shown && !Hub.exitBtn.Shown);
        Enter(DungeonType.MINE);
        Assert.False(Hub.bossBtn.Shown || Hub.autoBossBtn.Shown || Hub.MenuPlace("Forge/Create").Shown || !Hub.exitBtn.Shown);
    }

    [Fact]
    public void A_banner_comes_once_at_its_step()
    {
        (Data.questGuideNumber.Value, Data.npcDialogueCnt.Value, Data.petGrade.Value, Data.petEquip.Value) = (39, 17, 0, 0);
        Open();
        Hub.UpdateUI();
        Assert.Equal([unlockType.Seal], UnlockEffectManager.instance.Waiting);
        (Data.questGuideNumber.Value, Data.npcDialogueCnt.Value) = (107, 31);
        Hub.UpdateUI();
        Assert.Equal([unlockType.Seal, unlockType.Team], UnlockEffectManager.instance.Waiting);
    }

    [Fact]
    public void Fate_and_pets_open_once_an_account()
    {
        Data.characterAwakeningArr[24].Value = 5;
        Open();
        Assert.Equal((1, 1, -1, 0), (Data.fateGuide.Value, Data.fateMaterial[1].Value, Data.petGrade.Value, Data.petEquip.Value));
        Hub.CheckFateContents();
        Hub.CheckPetContents();
        Assert.Equal(1, Data.fateMaterial[1].Value);
    }

    /// <summary>A box whose time the server has shortened is ready at once.</summary>
    [Theory]
    [InlineData(0, 0, 0, null, false)]
    [InlineData(10, 0, 0, 0, true)]
    [InlineData(5, 0, 0, 0, false)]
    [InlineData(12, 0, 0, 0, true)]
    [InlineData(110, 0, 0, 1, false)]
    [InlineData(110, 30, 0, 1, true)]
    [InlineData(110, 110, 0, 2, false)]
    [InlineData(110, 110, 110, null, false)]
    public void Gift_boxes_follow_each_other(int first, int second, int third, int? present, bool isReady)
    {
        (Data.bossBoxRewardCount.Value, Data.bossBoxRewardCount1.Value, Data.bossBoxRewardCount2.Value) = (first, second, third);
        Open();
        Assert.Equal((present, isReady), (Hub.GiftBoxes.Present?.Number, Hub.GiftBoxes.IsReady));
    }

    [Fact]
    public void A_granted_day_is_taken_once()
    {
        Data.attendanceDay.Value = 4;
        Open();
        Game.Game.Load(new GameScene());
        Assert.Equal((5, 1, 0), (Data.attendanceDay.Value, Data.sevenAttendanceCnt.Value, Data.attendanceAvailable.Value));
    }

    [Theory]
    [InlineData(299, 1, "299 / 300")]
    [InlineData(300, 2, "0 / 1500")]
    [InlineData(56800, 7, "MAX")]
    public void Summons_raise_their_level(int summons, int level, string text)
    {
        Data.sumCharacterTicketSummonCount.Value = summons;
        Open();
        Assert.Equal((level, text), (SummonLevel.GetSummonLevel(), SummonLevel.GetSummonCount()));
    }

    [Fact]
    public void Levels_rise_together_and_are_told_once()
    {
        Open();
        int told = 0;
        GlobalEventModule.AddEvent(DataChanged.OnLevelUpChanged, _ => told++);
        Data.playerExp.Value = 5000;
        GlobalEventModule.EmitEvent(DataChanged.OnExpChanged);
        Assert.Equal(1, told);
        Assert.InRange(Data.playerLevel.Value, 4, 8);
    }

    [Fact]
    public void Fish_of_all_places_add_to_the_same_line()
    {
        Data.fishLev_All[0].Value = 3;
        Data.fishLev_All[1].Value = 1;
        Open();
        Assert.Equal(5 + .5f * 2 + 10, FishBookStats.Ins.fishStat[18]);
    }

    [Fact]
    public void Neither_a_new_stage_nor_the_end_of_a_slow_moment_lifts_a_pause()
    {
        Open();
        GControl.Ins.SetGameSpeedDuration(.5f, 1);
        Assert.Equal(.5f, GControl.timeScale);
        GControl.TimeScale_Pause();
        Enter(DungeonType.NORMAL);
        Run(2);
        Assert.Equal(GameClock.Paused, GControl.timeScale);
        GControl.TimeScale_Play();
        Assert.Equal(1, GControl.timeScale);
    }

    [Theory]
    [InlineData(950, 400, 1)]
    [InlineData(950, 399, 0)]
    [InlineData(1000, 900, 0)]
    public void A_quick_minute_has_its_board_swept(int stage, int kills, int swept)
    {
        Open();
        Toughen();
        Data.currentStageIndex.Value = stage;
        (Hub.isStageAvgCheck, Hub.timer, Data.stageAvgCount.Value) = (true, 59.9f, kills);
        Run(.2);
        Assert.Equal((swept, false), (Data.puriChapterSweep.Value, Hub.isStageAvgCheck));
    }

    [Fact]
    public void A_new_game_measures_her_pace_anew()
    {
        Data.stageAvgStartCutCount.Value = 101;
        Open();
        Assert.Equal(0, Data.stageAvgStartCutCount.Value);
    }
}
