namespace Tarnwick.Game.Net;

/// <summary>Looks every second whether a reminder is due, whatever scene shows.</summary>
sealed class ReminderWatch : Node
{
    protected override void OnStart() => Run(Watch());

    static IEnumerator<Wait> Watch()
    {
        while (true)
        {
            yield return Wait.RealSeconds(1);
            ZtMobileNotification.Ins.ShowDue();
        }
    }
}
