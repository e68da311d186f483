using System.Globalization;
using System.Text;
using System.Threading.Channels;
using Tarnwick.Protocol;
using Tarnwick.Server.Accounts;

namespace Tarnwick.Server.Chat;

/// <summary>One player's connection to the chat. What she hears waits here to be fetched; who doesn't fetch it is shut out.</summary>
public sealed class ChatMember
{
    const int LinesASecond = 3, MostWaiting = 200;

    readonly ChatRelay _relay;
    readonly int _region;
    readonly CancellationTokenSource _end = new();
    readonly Queue<DateTimeOffset> _said = [];
    readonly Channel<byte[]> _heard = System.Threading.Channels.Channel.CreateBounded<byte[]>(new BoundedChannelOptions(MostWaiting) { SingleReader = true });

    internal ChatMember(ChatRelay relay, int account, int region) => (_relay, Account, _region) = (relay, account, region);

    public ChannelReader<byte[]> Heard => _heard.Reader;

    /// <summary>Whatever still waits is of no use then.</summary>
    public CancellationToken Ended => _end.Token;
    public bool HasEnded => _end.IsCancellationRequested;

    internal int Account { get; }
    internal string Nickname { get; set; } = "";
    internal int Place { get; set; }
    internal ChatChannel? Channel { get; set; }

    /// <summary>Does what the player asks, if she may; anything else is passed over in silence.</summary>
    public void Take(string text)
    {
        if (!ChatCall.TryRead(text, out var call)) return;
        if (call.Deed == ChatDeed.Join && ChatChannels.IsOpenTo(_region, AccountActions.ServerNo, call.Channel)) _relay.Join(this, call.Channel, call.Number);
        else if (call.Deed == ChatDeed.Leave && call.Channel == Channel?.Name) _relay.Quit(this);
        else if (call.Deed == ChatDeed.Say && call.Channel == Channel?.Name && IsInTime()) _relay.Say(this, Plain(call.Words), call.Number);
    }

    public void Leave() => _relay.Leave(this);

    internal void End()
    {
        _heard.Writer.TryComplete();
        // those who wait for the end are woken elsewhere, not under the relay's lock
        _end.CancelAsync();
    }

    internal void Hear(ChatNews news) => Hear(Encoding.UTF8.GetBytes(news.Write()));

    internal void Hear(byte[] news)
    {
        if (!_heard.Writer.TryWrite(news)) End();
    }

    /// <summary>Only the words and the face are the sender's own.</summary>
    internal string Line(string words, int face) => string.Create(
        CultureInfo.InvariantCulture,
        $";{Nickname};{words};{Account};{face};{Place};{AccountActions.ServerNo};{ChatChannels.OfRegion(_region)}");

    /// <summary>A separator or a line break could make another player's line out of the rest.</summary>
    static string Plain(string words) =>
        ChatCall.Cut(string.Concat(words.Where(static c => c is not (';' or '\u2028' or '\u2029') && !char.IsControl(c))), ChatCall.MostCharacters);

    /// <summary>The clock may have been set back meanwhile.</summary>
    bool IsInTime()
    {
        var now = _relay.Now();
        if (_said.Count == LinesASecond && (now - _said.Peek()).Duration() < TimeSpan.FromSeconds(1)) return false;
        if (_said.Count == LinesASecond) _said.Dequeue();
        _said.Enqueue(now);
        return true;
    }
}
