using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Chat;

/// <summary>A line of the chat: the face, who and which place, and the words. Those of others can be clicked.</summary>
sealed class ChatRow : Row
{
    const float Face = 64, TopFace = 74, Narrower = 50, GrowSeconds = .2f;

    readonly Action<ChatLine> _asked;
    readonly ChatBubble? _bubble;

    public ChatRow(ChatLine line, Action<ChatLine> asked)
    {
        (Line, _asked) = (line, asked);
        Name = "line";
        Gap = Style.Gap;
        Items = Align.Start;
        Solid = !line.IsOfGame && !line.IsOwn;
        if (line.IsOfGame)
        {
            Add(new Label(line.Words, Style.NoteText, Align.Center) { Plain = true, Wraps = true, Grow = 1 });
            return;
        }
        _bubble = new(line);
        var side = line.IsOwn ? Align.End : Align.Start;
        Node[] parts =
        [
            FaceOf(line),
            new Column { Grow = 1, Gap = 4, Content = [Speaker(line, side), new Row { Along = side, Content = [_bubble] }] },
            new Node { Width = Narrower },
        ];
        foreach (var part in line.IsOwn ? parts.Reverse() : parts) Add(part);
    }

    public ChatLine Line { get; }

    /// <summary>The words grow out of their tail.</summary>
    public void Come()
    {
        if (_bubble is null) return;
        _bubble.Scale = 0;
        _bubble.ScaleTo(1, GrowSeconds, Ease.OutBack);
    }

    protected override void OnHovered(bool on) => _bubble?.IsBright = on;

    protected override void OnReleased(bool inside)
    {
        if (inside) _asked(Line);
    }

    static Node FaceOf(ChatLine line)
    {
        var face = new HeroFace(line.Rank.IsTop ? TopFace : Face, line.Rank.Color) { Index = line.Face < DB_PlayerGameData.characterAllCount ? line.Face : 0 };
        if (!line.Rank.IsTop || line.IsOfGameMaster) return face;
        return new Node { Content = [face, new IconView(Icon.Crown, 34) { X = -4, Y = -16, Rotation = -20 }] }.Sized(TopFace, TopFace);
    }

    static Row Speaker(ChatLine line, Align side) => new()
    {
        Gap = 8,
        Height = 24,
        Along = side,
        Content =
        [
            new Label(line.Speaker, Style.NoteText with { Color = Style.Text }) { Plain = true, Name = "who" },
            new Panel(new Surface(line.Rank.Color, line.Rank.Color, 11))
            {
                Height = 24,
                Pad = new(9, 0),
                Content = [new Label(line.IsOfGameMaster ? TD.Text("Chat/GameMaster") : line.Place, Style.NoteLight, Align.Center) { Plain = true, Name = "place" }],
            },
        ],
    };
}
