using Tarnwick.Protocol;

namespace Tarnwick.Game.Core;

/// <summary>Who is signed in, and where.</summary>
public sealed class SignedIn
{
    public const string Unknown = "null";

    public static SignedIn Ins => RunningGame.Current.Get<SignedIn>();

    /// <summary>The account's region, -1 until it is chosen.</summary>
    public int iServerRegion { get; set; } = -1;

    /// <summary>The game server's number, -1 until the server has told it.</summary>
    public int iServerNo { get; set; } = -1;

    /// <summary>Signed in to the game server; every action that needs an account waits for it.</summary>
    public bool bLogined { get; set; }

    /// <summary>A sign-in has given the player's id.</summary>
    public bool GAME_SERVICE_LOGINED { get; set; }

    /// <summary>The next sign-in goes straight on to the start check.</summary>
    public bool isFirstTryToLogin { get; set; } = true;

    /// <summary>The player's id; saved values made before a sign-in belong to the user "null".</summary>
    public string UID_GS { get; set; } = Unknown;

    /// <summary>Names the player to herself and to the support. With the id itself anybody could sign in as her.</summary>
    public string PlayerCode => CheckValue.Md5Sum(UID_GS)[..12].ToUpperInvariant();

    public string UID_GS_NICKNAME { get; set; } = Unknown;

    /// <summary>The device's id.</summary>
    public string UID { get; set; } = Unknown;

    public string NICKNAME_IN_GAME { get; set; } = Unknown;

    /// <summary>The player's number, -1 before the start check.</summary>
    public int UN { get; set; } = -1;

    /// <summary>Proves the player in every request of a signed-in game.</summary>
    public string LK { get; set; } = "";

    /// <summary>The player's place on the stage board as the server last told it; 0 without one.</summary>
    public int iRankingOrderMy_Stage { get; set; }

    public string GetServerRegionName() => NameOfRegion(iServerRegion);

    /// <summary>The player's server as she reads it.</summary>
    public string ServerName => $"{TD.Text($"Region/{GetServerRegionName()}")} {iServerNo}";

    public static string NameOfRegion(int region) => ChatChannels.OfRegion(region);
}
