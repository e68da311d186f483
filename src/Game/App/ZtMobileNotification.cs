namespace Tarnwick.Game.App;

/// <summary>The game's reminders outside its window. Until they are built none is registered.</summary>
public sealed partial class ZtMobileNotification
{
    public static ZtMobileNotification Ins => RunningGame.Current.Get<ZtMobileNotification>();

    public IEnumerator<Wait> NotificationsAllSet()
    {
        yield break;
    }

    public void ClearAllNotification() { }
}
