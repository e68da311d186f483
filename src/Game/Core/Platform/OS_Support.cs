using System.Globalization;
using System.Runtime.InteropServices;
using Tarnwick.Protocol;

namespace Tarnwick.Game.Core;

/// <summary>The machine and its system, as far as the game asks for them.</summary>
public sealed class OS_Support
{
    const string GameVersion = "1.0.0";

    static readonly string[] AllowedSchemes = [Uri.UriSchemeHttps, Uri.UriSchemeMailto];

    public static OS_Support Ins => RunningGame.Current.Get<OS_Support>();

    /// <summary>The version as one number, without its dots.</summary>
    public static int bundleVersion { get; } = int.Parse(GameVersion.Replace(".", ""), CultureInfo.InvariantCulture);

    public static string PackageVersion { get; } = typeof(OS_Support).Assembly.GetName().Version!.ToString(3);

    public static string Platform => OperatingSystem.IsWindows() ? "WINDOWS" : "ETC";
    public static string DeviceModel => RuntimeInformation.OSArchitecture.ToString();
    public static string DeviceSystem => RuntimeInformation.OSDescription;

    /// <summary>The same for every start on this machine, without telling its name.</summary>
    public static string DeviceId { get; } = CheckValue.Md5Sum($"{Environment.MachineName}/{Environment.UserName}");

    /// <summary>The window opens these in the system's browser or mail program.</summary>
    public event Action<Uri>? AddressOpened;

    /// <summary>The player is back from another program.</summary>
    public event Action? Returned;

    public static string GetGameVersion() => GameVersion;

    /// <summary>Addresses come from outside, so only web pages and mails are opened.</summary>
    public void OpenAddress(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && AllowedSchemes.Contains(uri.Scheme)) AddressOpened?.Invoke(uri);
    }

    public void OnApplicationFocus(bool gained)
    {
        if (gained) Returned?.Invoke();
    }

    public void Quit() => QuitApplication.Quit();
}
