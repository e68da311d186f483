using Tarnwick.Game.Features.Chat;
using Tarnwick.Game.UI;
using Tarnwick.Protocol;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Hud;

/// <summary>The last words of the channel that the player has joined. They open the chat.</summary>
public sealed class ChatLines : Button
{
    const int InView = 2, LongestLine = 60;
    const float Across = 372, Between = 8;

    static readonly TextStyle Room = Style.NoteLight with { Color = Style.Mint.Lit(.2f) };

    readonly Column _lines = new() { Fills = true, Along = Align.Center, Gap = 4 };

    public ChatLines() : base(Surface.None, ChatPopup.Turn)
    {
        Name = "chat";
        Add(_lines);
        this.Follows([ChatManager.Ins, DB_PlayerGameData.Ins.questGuideNumber, DataChanged.OnLanguageChanged], Write);
    }

    void Write()
    {
        _lines.Refill(ChatManager.Ins.Lines.TakeLast(InView).Select(Short));
        if (_lines.Kids.Count == 0 && ChatManager.IsOffered && ChatManager.MayWrite) _lines.Add(Words.Term("Chat/Opens", Style.HintText));
    }

    Row Short(ChatLine line)
    {
        string room = line.IsOfGame ? "" : ChatManager.Ins.Room.Title(), words = line.IsOfGame ? line.Words : $"{line.Speaker}: {line.Words}";
        float left = Across - (room == "" ? 0 : Scene.Text.WidthOf(room, Room) + Between);
        return new Row { Gap = Between, Height = 25, Content = [room == "" ? null : Words.Plain(room, Room), Words.Plain(Cut(words, left), Style.NoteLight).Growing()] };
    }

    /// <summary>Long words are cut rather than made small.</summary>
    string Cut(string words, float width)
    {
        if (words.Length <= LongestLine && Scene.Text.WidthOf(words, Style.NoteLight) <= width) return words;
        words = ChatCall.Cut(words, LongestLine);
        while (words.Length > 0 && Scene.Text.WidthOf(words + "…", Style.NoteLight) > width) words = ChatCall.Cut(words, words.Length - 1);
        return words + "…";
    }
}
