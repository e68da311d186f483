using Tarnwick.Game.UI;
using Tarnwick.Protocol;

namespace Tarnwick.Game.Features.Chat;

/// <summary>What can be done about another player's line.</summary>
public sealed class ChatLinePopup() : PopupObjectParent(WindowKind.SmallDialog)
{
    const int LongestQuote = 90;

    readonly Label _who = new(Style.HeadingText, Align.Center) { Plain = true, Name = "who" };
    readonly Label _words = new(Style.SoftText, Align.Center) { Plain = true, Wraps = true, Height = 62 };
    readonly Label _answer = new(Style.BodyText, Align.Center) { Wraps = true, Name = "answer", Height = 58 };
    ChatLine _line = ChatLine.OfGame("");

    public override void PopupStart()
    {
        base.PopupStart();
        if (myArgs is not ChatLine line) return;
        _line = line;
        (_who.Text, _words.Text, _answer.Term) = (line.Speaker, Short(line.Words), "New/Chat_BlockCheck");
    }

    protected override Node Build() => new WindowFrame("Chat/Line", new Column
    {
        Gap = Style.Tight,
        Along = Align.Center,
        Content =
        [
            _who, _words, _answer,
            new Row
            {
                Gap = Style.Gap,
                Along = Align.Center,
                Content =
                [
                    Deed("Chat/Block", Style.Coral, () => _answer.Term = BlockedPlayers.Add(_line.Id, _line.Who)),
                    Deed("Chat/Report", Style.Violet, Report),
                    Deed("TD/CANCEL", Style.Sky, Leave),
                ],
            },
        ],
    }, Leave);

    /// <summary>Enough to know the line again.</summary>
    static string Short(string words) => words.Length <= LongestQuote ? words : ChatCall.Cut(words, LongestQuote) + "…";

    static Node Deed(string term, SKColor color, Action chosen) => Buttons.Make(term, color, chosen).Named(term).Sized(180, Buttons.Height);

    /// <summary>The answer may come when she has another line before her.</summary>
    void Report()
    {
        var line = _line;
        ChatReports.Ins.Send(line, term =>
        {
            if (ReferenceEquals(line, _line)) _answer.Term = term;
        });
    }
}
