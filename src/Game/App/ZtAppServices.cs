namespace Tarnwick.Game.App;

/// <summary>Analytics and attribution. Until they are built nothing is written down about the player.</summary>
public sealed partial class ZtAppServices
{
    public static ZtAppServices Ins => RunningGame.Current.Get<ZtAppServices>();

    /// <summary>The player has accepted that her data is used.</summary>
    public bool IsAllowed { get; set; }

    public void StartAttribution() { }

    public void LogEvent_Login() { }
}
