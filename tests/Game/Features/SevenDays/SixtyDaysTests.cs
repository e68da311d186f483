/*
 * Lives through sixty days by moving the clock and claims everything on offer day by day, then
 * compares the totals with sums worked out by hand. One test covers the seven-day missions, the
 * attendance calendar and the collaboration gifts; the other covers the gifts for kills and for
 * time played. Claims are made twice over, so a reward paid more than once, or lost when a day
 * turns, shows up in the sums.
 */
using Tarnwick.Game.Battle;
using Tarnwick.Game.Features.Calendar;
using Tarnwick.Game.Features.Collaboration;
using Tarnwick.Game.Features.Events;

namespace Tarnwick.Game.Features.SevenDays;

/// <summary>Somebody who comes every day and takes all that there is.</summary>
public sealed class SixtyDaysTests : IDisposable
{
    /// <summary>
    /// Pairs of field name and value, separated by blanks, which PlayerValues.Set writes into the
    /// player's data so that the missions count as fulfilled.
    /// </summary>
    const string AllDone = "sevenAdsCnt=35 sevenTreasureCnt=9 soulTowerKey=9 sevenCubeCnt=9 sevenCharacterSumCnt=100 sevenCharacterUpCnt=50 "
        + "sevenCharacterAwakenCnt=40 sevenWeaponSumCnt=30 sevenWeaponMergeCnt=30 sevenWeaponAwakenCnt=8 sevenRingSumCnt=30 sevenRingMergeCnt=30 sevenRingAwakenCnt=8 "
        + "sevenSkillSumCnt=200 sevenAbilityCnt=30 sevenEnterGameTime=3600 sevenGachaEventCnt=5 sevenBuyItemCnt=3 sevenRakingRwdCnt=1 sevenMonsterKillCnt=14000 playerLevel=200";

    readonly ServerInMemory _server = new();
    readonly HeadlessGame _game = new();

    public SixtyDaysTests() => _server.Serve(_game, "guest");

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose()
    {
        _game.Dispose();
        _server.Dispose();
    }

    [Fact]
    public void Everything_is_paid_once_and_begins_anew_by_itself()
    {
        Player.adFree.Value = 2;
        PlayerValues.Set(AllDone);
        DailyDungeonRun.Win(0);
        SoulTowerRun.Win();
        SoulTowerSweep.Settle(8);
        // The diamond total is noted after the wins above, so whatever those brought stays out of
        // the final sum.
        int rounds = 0, guests = 0, diamonds = Player.accountAllGetDiamond.Value;
        Attendance.TakeNewDay();
        for (int day = 1; day <= 60; day++)
        {
            Come();
            // Seven missions open with each day: 21 are claimed on day 3, and from day 7 on the
            // count stays at 49.
            Assert.Equal(Math.Min(49, 7 * day), SevenDayBook.Ins.Claimed);
            int copies = Player.characterCount[CollaborationDays.Guest].Value;
            for (int i = 0; i < 7; i++) CollaborationDays.Claim(i);
            // A guest counts on the day her copies rise with all seven gifts claimed, so days on
            // which nothing new arrives add none.
            if (CollaborationDays.Gifts.Claimed == 7 && Player.characterCount[CollaborationDays.Guest].Value > copies) guests++;
            // The calendar is read before BeginNewRound is called, as a new round would no longer
            // be full.
            if (AttendanceCalendar.IsFull) rounds++;
            AttendanceCalendar.BeginNewRound();
            _game.Clock.Pass(TimeSpan.FromDays(1));
        }
        Assert.Equal((2, 2, 6), (rounds, guests, SevenDayBook.Ins.Steps.Claimed));
        int ofMissions = 16_800 + 10_000, ofRounds = 2 * 2 * 7_500, ofDaysSince = 2 * 500;
        // The parts add up to 26,800 for missions, 30,000 for rounds, 1,000 for the days since and
        // 30,000 more: 87,800 in all.
        Assert.Equal(ofMissions + ofRounds + ofDaysSince + 2 * 15_000, Player.accountAllGetDiamond.Value - diamonds);
    }

    /// <summary>She defeats all that the day's kills ask for and, once she is no newcomer any more, plays for an hour.</summary>
    [Fact]
    public void The_gifts_of_each_day_add_up_to_what_the_tables_promise()
    {
        Player.adFree.Value = 2;
        Attendance.TakeNewDay();
        for (int day = 1; day <= 60; day++)
        {
            _game.Heartbeat();
            Player.dailyKillCount.Value = 20_000;
            // Once the newcomer's days are over, a further day is counted and its timer set to the
            // full time, which makes all of that day's gifts due.
            if (!DayGifts.IsNewcomer) (Player.repeatDailyCount.Value, Player.repeatDailyTimer.Value) = (Player.repeatDailyCount.Value + 1, DayGifts.MinutesADay);
            // The second pass must bring nothing, or the totals below would be too high.
            for (int press = 0; press < 2; press++)
            {
                KillsOfDay.ClaimAll();
                DayGifts.ClaimAll();
            }
            _game.Clock.Pass(TimeSpan.FromDays(1));
        }
        // seven days of a newcomer, then seven rounds of seven and four days more
        Assert.Equal((13_000 + 60 * 1500, 60 * 12), (Player.diamond.Value, Player.luckyBox.Value));
        // These come to 6,200, 2,000 and 1,900 tickets; the 7 * 400 stands for the seven full
        // rounds.
        Assert.Equal((3300 + 7 * 400 + 100, 60 * 20 + 800, 60 * 20 + 700), (Player.characterSummonTicket.Value, Player.weaponSummonTicket.Value, Player.accessorySummonTicket.Value));
    }

    /// <summary>Each press comes twice, and out of turn too.</summary>
    void Come()
    {
        _game.Heartbeat();
        for (int press = 0; press < 2; press++)
        {
            // Missions go before steps, which depend on how many are claimed. Steps and calendar
            // days run from last to first, so those not yet due are pressed too and must give
            // nothing.
            foreach (var mission in SevenDayBook.Ins.Missions) SevenDayBook.Claim(mission);
            for (int step = 5; step >= 0; step--) SevenDayBook.Ins.ClaimStep(step);
            for (int day = AttendanceCalendar.Days - 1; day >= 0; day--) AttendanceCalendar.Press(day);
        }
    }
}
