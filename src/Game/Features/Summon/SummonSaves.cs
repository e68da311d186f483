using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Summon;

/// <summary>The server hears of summons when a row of them has come to rest, and after every few.</summary>
sealed class SummonSaves
{
    const double SecondsOfRest = 3;

    TimedTask? _later;
    int _unsaved;

    public void Ask(int reason)
    {
        _later?.Stop();
        if (++_unsaved >= ZtGameSetting.Ins.i_gacha_cloud_no) AskNow(reason);
        else _later = RunningGame.Current.Get<Scene>().Tasks.Run(AskLater(reason));
    }

    public void AskNow(int reason)
    {
        _later?.Stop();
        _unsaved = 0;
        ZtServerAction.Ins.account_cloud_save_doing(reason, false);
    }

    IEnumerator<Wait> AskLater(int reason)
    {
        yield return Wait.RealSeconds(SecondsOfRest);
        AskNow(reason);
    }
}
