/*
 * Tests the seven-day event in two ways: which of its badges call for attention, and how its page
 * looks at several stages of progress. Both write the claimed missions and steps straight into the
 * player's data instead of playing for them.
 */
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.SevenDays;

public sealed class SevenDaysTests : IDisposable
{
    readonly HeadlessGame _game = new();

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// With 49 missions and five steps claimed, the window's badge goes quiet while the icon's
    /// stays lit for the last step.
    /// </summary>
    [Theory]
    [InlineData(40, 4, true)]
    [InlineData(45, 5, true)]
    [InlineData(49, 5, false)]
    public void Once_all_missions_are_claimed_only_the_icon_calls_for_the_last_step(int claimed, int steps, bool windowCalls)
    {
        (Player.sevenAttendanceCnt.Value, Player.questGuideNumber.Value) = (7, 300);
        for (int i = 0; i < claimed; i++) Player.sevenMissionRwdCnts[i].Value = 1;
        Player.sevenGoalRewardCnt.Value = steps;
        ZtGameSetting.Ins.InitGameSettingAtClient();
        var badges = RunningGame.Current.Put(new GameManager()).redDotManager;
        // The two conditions are evaluated by hand, since the values were set without any event to
        // announce them.
        foreach (string name in (string[])[$"Events/SevenDays/Steps/{steps}", "SevenDays/Last"]) ((RedDotCondition)badges[name]).OnDataChanged(null);
        Assert.Equal((windowCalls, true), (badges["Events/SevenDays"].status, badges["SevenDays"].status));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(30, 5)]
    [InlineData(40, 6)]
    [InlineData(49, 9)]
    public void Its_page_looks_right(int claimed, int day)
    {
        Player.sevenAttendanceCnt.Value = day;
        PlayerValues.Set("sevenAdsCnt=22 sevenMonsterKillCnt=10400 sevenEnterGameTime=700 sevenWeaponAwakenCnt=8 sevenRingAwakenCnt=5");
        for (int i = 0; i < claimed; i++) Player.sevenMissionRwdCnts[i].Value = 1;
        // Keeps the claimed steps in keeping with the missions: 30 missions go with three steps,
        // 49 with all six.
        Player.sevenGoalRewardCnt.Value = claimed switch { 0 => 0, 30 => 3, 40 => 5, _ => 6 };
        // The frame stands where a 1920 wide screen leaves it 24 on either side: 24 + 1872 + 24.
        _game.Scene.Root.Add(new Node { Width = 1872, Height = 938, X = 24, Y = 16, Content = [new WindowFrame("Menu/Events", new SevenDaysPage(), null)] });
        foreach (string language in new[] { "en", "ko" })
        {
            _game.Scene.Terms.Language = language;
            // Setting the language is followed by the event, so that listeners renew their texts
            // before the picture is checked.
            GlobalEventModule.EmitEvent(DataChanged.OnLanguageChanged);
            _game.Run(1);
            Screens.Check(_game, _game.Find<SevenDaysPage>(), $"seven-{claimed}-{language}", 1920, 1080);
        }
    }
}
