using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Upgrades;

/// <summary>Asks for one cloud save a second after the last change of a run: a held button changes much at once.</summary>
sealed class DelayedCloudSave(Node owner, int callType)
{
    const float Seconds = 1;

    TimedTask? _waiting;

    public void Ask()
    {
        _waiting?.Stop();
        _waiting = owner.Run(Wait());
    }

    IEnumerator<Wait> Wait()
    {
        yield return Engine.Wait.Seconds(Seconds);
        ZtServerAction.Ins.account_cloud_save_doing(callType, false);
    }
}
