namespace Tarnwick.Protocol;

/// <summary>Lines that were said in a channel. They travel as one text, since no line holds a line break.</summary>
public sealed record ChatNews(string Channel, IReadOnlyList<string> Lines)
{
    public string Write() => string.Join('\n', Lines.Prepend(Channel));

    public static ChatNews Read(string text) => text.Split('\n') is [var channel, .. var lines] ? new(channel, lines) : new("", []);
}
