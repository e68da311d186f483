namespace Tarnwick.Game.Net;

/// <summary>The game server's client. This part knows who is signed in, and where.</summary>
public sealed partial class ZtServerAction
{
    public static ZtServerAction Ins => RunningGame.Current.Get<ZtServerAction>();

    /// <summary>The account's region, -1 until it is chosen.</summary>
    public int iServerRegion { get; set; } = -1;

    /// <summary>The game server's number, -1 until the server has told it.</summary>
    public int iServerNo { get; set; } = -1;

    /// <summary>Saved values made before a sign-in belong to the user "null".</summary>
    public string UID_GS { get; set; } = "null";
}
