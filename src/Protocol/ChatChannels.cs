namespace Tarnwick.Protocol;

/// <summary>The names of the chat's channels, from the player's own server out to the whole world.</summary>
public static class ChatChannels
{
    public const string World = "All";

    /// <summary>Stands for every language that has no code of its own.</summary>
    public const string OtherLanguage = "Global";

    public static readonly string[] Languages = ["GER", "ENG", "TWN", "CHN", "FRA", "JPN", "KOR", "SPA", OtherLanguage];

    public static string OfRegion(int region) => region switch
    {
        1 => "Korea",
        2 => "US",
        3 => "Japan",
        4 => "Taiwan",
        5 => "Asia",
        6 => "Europe",
        8 => "World",
        _ => "Global",
    };

    public static string OfLanguage(int region, string language) => $"{OfRegion(region)}-{language}";

    public static string OfServer(int region, string language, int server) => $"{OfLanguage(region, language)}-{server}";

    /// <summary>Nobody listens in on another region or server.</summary>
    public static bool IsOpenTo(int region, int server, string channel) =>
        channel == World || channel == OfRegion(region)
        || Languages.Any(language => channel == OfLanguage(region, language) || channel == OfServer(region, language, server));
}
