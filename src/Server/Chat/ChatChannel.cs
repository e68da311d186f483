using System.Text;
using Tarnwick.Protocol;

namespace Tarnwick.Server.Chat;

/// <summary>Who listens, and what was said last.</summary>
sealed class ChatChannel(string name)
{
    const int MostKept = 50;

    readonly Queue<string> _lines = [];

    public string Name => name;
    public HashSet<ChatMember> Members { get; } = [];

    public List<string> Latest(int count) => [.. _lines.TakeLast(count)];

    public void Say(string line)
    {
        _lines.Enqueue(line);
        if (_lines.Count > MostKept) _lines.Dequeue();
        byte[] news = Encoding.UTF8.GetBytes(new ChatNews(name, [line]).Write());
        foreach (var member in Members) member.Hear(news);
    }
}
