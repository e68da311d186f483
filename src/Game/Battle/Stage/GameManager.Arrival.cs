using Tarnwick.Game.Net;

namespace Tarnwick.Game.Battle;

// What happens when the player comes back: a new day, saves of older versions, the first word to the server.
public sealed partial class GameManager
{
    const int MostRewardSteps = 10, ThirtyDays = 30 * 24 * 60 * 60, LastStageOfNewcomer = 10;

    void MendOldSaves()
    {
        foreach (var steps in new[] { Saved.summonWeaponRewardStep, Saved.summonAccessoryRewardStep })
            if (steps.Value > MostRewardSteps) steps.Value = MostRewardSteps;
        if (Saved.buyCntDiaBonus.Value == -1) Saved.buyCntDiaBonus.Value = Saved.buyCntDia150000.Value;
        if (Saved.exploreStageClearData.Value == 300 && Saved.exploreMapIndex.Value == 2) Saved.exploreMapIndex.Value = 3;
        if (Saved.stageClearIndex.Value <= 1) Saved.stgRewardCnt.Value = 1;
    }

    /// <summary>Its answer settles the day and then starts the badges; without a server they start by themselves.</summary>
    void GreetServer()
    {
        if (SignedIn.Ins.bLogined) ZtServerAction.Ins.game_main_check_all_doing(ZtGameSetting.GMCK_GAME_MANAGER_FIRST);
        else redDotManager.Init();
    }

    /// <summary>
    /// From when an account counts, as soon as the server has told the time. One that is older than this value counts as a
    /// month old.
    /// </summary>
    void NoteFirstDay()
    {
        if (Saved.tStartDay.Value != 0) return;
        long now = ZtTime.Ins.serverEpochTime;
        if (now <= 0) return;
        Saved.tStartDay.Value = Saved.stageClearIndex.Value <= LastStageOfNewcomer ? now : now - ThirtyDays;
    }
}
