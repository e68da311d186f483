using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>The last words of the chat. Until there is a chat the server says good day.</summary>
public sealed class ChatLines : Column
{
    public ChatLines()
    {
        Along = Align.Center;
        Gap = 4;
        Add(new Row { Height = 25, Gap = 8, Content = [Words.Term("Hud/Server", Style.NoteLight with { Color = Style.Mint.Lit(.2f) }), Words.Term("Hud/Welcome", Style.NoteLight).Growing()] });
    }
}
