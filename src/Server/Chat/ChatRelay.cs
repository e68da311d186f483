using Tarnwick.Protocol;
using Tarnwick.Server.Accounts;

namespace Tarnwick.Server.Chat;

/// <summary>
/// Passes on what players say. It lives in memory and asks the data file for nothing, so neither ever waits for the other.
/// </summary>
public sealed class ChatRelay(Func<DateTimeOffset> now, IReadOnlyCollection<int> muted)
{
    readonly Lock _one = new();
    readonly Dictionary<int, ChatMember> _members = [];
    readonly Dictionary<string, ChatChannel> _channels = [];

    internal Func<DateTimeOffset> Now => now;

    /// <summary>Everybody speaks through one connection at a time: a new one ends the last.</summary>
    internal ChatMember Enter(Account account, int place)
    {
        var member = new ChatMember(this, account.No, account.Region) { Nickname = account.Nickname, Place = place };
        lock (_one)
        {
            if (_members.Remove(account.No, out var last)) Remove(last);
            _members[account.No] = member;
        }
        return member;
    }

    internal void Rename(int account, string nickname) => Change(account, member => member.Nickname = nickname);

    internal void Place(int account, int place) => Change(account, member => member.Place = place);

    /// <summary>The account is gone, or its player has signed in elsewhere.</summary>
    internal void ShutOut(int account)
    {
        lock (_one)
            if (_members.Remove(account, out var member)) Remove(member);
    }

    internal void Leave(ChatMember member)
    {
        lock (_one)
        {
            if (_members.GetValueOrDefault(member.Account) == member) _members.Remove(member.Account);
            Remove(member);
        }
    }

    internal void Join(ChatMember member, string channel, int earlier)
    {
        lock (_one)
        {
            if (member.HasEnded) return;
            member.Channel?.Members.Remove(member);
            if (!_channels.TryGetValue(channel, out var joined)) _channels[channel] = joined = new(channel);
            joined.Members.Add(member);
            member.Channel = joined;
            if (joined.Latest(earlier) is { Count: > 0 } lines) member.Hear(new ChatNews(channel, lines));
        }
    }

    internal void Quit(ChatMember member)
    {
        lock (_one)
        {
            member.Channel?.Members.Remove(member);
            member.Channel = null;
        }
    }

    internal void Say(ChatMember member, string words, int face)
    {
        if (muted.Contains(member.Account)) return;
        lock (_one) member.Channel?.Say(member.Line(words, face));
    }

    void Change(int account, Action<ChatMember> change)
    {
        lock (_one)
            if (_members.TryGetValue(account, out var member)) change(member);
    }

    static void Remove(ChatMember member)
    {
        member.Channel?.Members.Remove(member);
        member.Channel = null;
        member.End();
    }
}
