using System.Text.RegularExpressions;
using Tarnwick.Game.Net;

namespace Tarnwick.Game.Features.Chat;

/// <summary>Keeps the player in one channel of the chat for as long as she is there, and holds its last lines.</summary>
public sealed partial class ChatManager : Followed, IChatListener
{
    const float SecondsToConnect = 2, SecondsAtStart = 10;

    /// <summary>How the chosen channel is kept; the wider ones are forgotten at the end.</summary>
    const int OfServer = 1, OfLanguage = 2;

    readonly List<ChatLine> _lines = [];
    ChatClient? _client;
    string _channel = "";
    float _stays = SecondsAtStart, _connects;
    int _allChannels;
    bool _isLeaving;

    public static ChatManager Ins => RunningGame.Current.Get<ChatManager>();

    public static bool IsOffered => Setting.i_chat_available == 1;

    public static bool MayWrite => DB_PlayerGameData.Ins.questGuideNumber.Value >= Setting.i_chat_need_lv;

    /// <summary>The oldest first.</summary>
    public IReadOnlyList<ChatLine> Lines => _lines;

    public ChatRoom Room { get; private set; }

    /// <summary>The player's own switch; at each start it is on.</summary>
    public bool IsOn { get; private set; } = true;

    public bool IsConnected => _client is { IsConnected: true };

    static ZtGameSetting Setting => ZtGameSetting.Ins;

    /// <summary>The server names those who must be silent.</summary>
    static bool IsMuted => SignedIn.Ins.UN > 0 && Enumerable.Range(0, Setting.i_chat_stop.Last + 1).Any(static slot => Setting.i_chat_stop[slot] == SignedIn.Ins.UN);

    internal void Begin()
    {
        var chosen = DB_PlayerGameData.Ins.chatChannel;
        if (chosen.Value == 0) chosen.Value = Setting.i_chat_all_chanel_start == 1 ? OfServer : OfLanguage;
        Room = chosen.Value == OfLanguage ? ChatRoom.Language : ChatRoom.Server;
        _allChannels = Setting.i_chat_all_channel_on;
    }

    /// <summary>The player has done something: for a while she is taken to read along.</summary>
    internal void Stay() => _stays = Setting.i_chat_stoptime;

    internal void Frame(float passed)
    {
        ChatReports.Ins.Frame(passed);
        _connects -= passed;
        if (!IsOn || !IsOffered) return;
        if (_client is null) Connect();
        else Listen(passed);
    }

    /// <summary>Goes to another channel. Nothing happens while the last change is still under way.</summary>
    public void Choose(ChatRoom room)
    {
        if (room == Room || !room.IsOpen() || _connects > 0 || _client is null) return;
        Settle(room);
        Tell("New/Chat_Wait");
    }

    public void Turn(bool on)
    {
        IsOn = on;
        if (!on) Disconnect();
        TellChange();
    }

    /// <summary>False leaves the words in the field: nobody could hear them now.</summary>
    public bool Say(string words)
    {
        if (!IsConnected || string.IsNullOrWhiteSpace(words)) return false;
        if (words.StartsWith(';') || IsMuted) return true;
        if (MayWrite) _client!.Publish(NotSaid().Replace(words, ""), DB_PlayerGameData.Ins.EquippedCharacterProfile_M().Value);
        else Tell("New/Chat_LockMsg", Setting.i_chat_need_lv);
        return true;
    }

    /// <summary>Who changes the language finds herself among those who speak it.</summary>
    internal void ChangeLanguage()
    {
        if (Room.Channel() != _channel) MoveTo(ChatRoom.Language);
    }

    internal void Disconnect()
    {
        _client?.Disconnect();
        _client = null;
        _isLeaving = false;
        _lines.Clear();
    }

    void IChatListener.OnConnected()
    {
        _lines.Clear();
        if (!Room.IsOpen()) Room = ChatRoom.Server;
        _channel = Room.Channel();
        _client!.Subscribe(_channel, Setting.i_chat_line_limit);
        Tell("New/Chat_Conect_Done", Room.Title());
    }

    void IChatListener.OnDisconnected()
    {
        _client = null;
        _isLeaving = false;
        TellChange();
    }

    void IChatListener.OnGetMessages(string channel, IReadOnlyList<string> lines)
    {
        if (channel != _channel) return;
        foreach (string line in lines)
            if (ChatLine.Read(line, Room) is { } read && !BlockedPlayers.Contains(read.Id)) Add(read);
    }

    /// <summary>A lost connection is sought again, but not without a pause, and not for somebody who has gone.</summary>
    void Connect()
    {
        if (_connects > 0 || _stays <= 0 || ZtServerAction.Ins.OpenChat() is not { } wire) return;
        _connects = SecondsToConnect;
        _client = new(wire, this);
    }

    void Listen(float passed)
    {
        _stays -= passed;
        if (_stays <= 0 && !_isLeaving)
        {
            _isLeaving = true;
            Tell("New/Chat_Powersave");
            _client!.Disconnect();
        }
        _client!.Service();
        if (_allChannels == Setting.i_chat_all_channel_on) return;
        _allChannels = Setting.i_chat_all_channel_on;
        if (!Room.IsOpen()) Settle(ChatRoom.Server);
        TellChange();
    }

    /// <summary>She finds herself there after the next start too.</summary>
    void Settle(ChatRoom room)
    {
        DB_PlayerGameData.Ins.chatChannel.Value = room == ChatRoom.Language ? OfLanguage : OfServer;
        MoveTo(room);
    }

    /// <summary>The next frame connects her, unless the chat is off.</summary>
    void MoveTo(ChatRoom room)
    {
        Disconnect();
        Room = room;
        _connects = 0;
        TellChange();
    }

    void Tell(string term, params ReadOnlySpan<object?> values) => Add(ChatLine.OfGame(TextTable.Fill(TD.Text(term), values)));

    void Add(ChatLine line)
    {
        _lines.Add(line);
        if (_lines.Count > Setting.i_chat_line_limit) _lines.RemoveAt(0);
        TellChange();
    }

    /// <summary>Signs that have a meaning where lines are written down.</summary>
    [GeneratedRegex(@"[;|\][<>*/]")]
    private static partial Regex NotSaid();
}
