/*
 * Turns a piece of news into a speech bubble: its kind on a chip, its text, and a patch with the
 * trade's picture and a sign. Show is the way in and looks up the event's term, colour and sign in
 * one table. Without news it gives a welcome.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>What the crier says. A rumour has a question mark and never an arrow: it doesn't tell which way prices will go.</summary>
sealed class TradingBubble : Node
{
    /// <summary>
    /// Show indexes this directly, so an event without an entry throws. Rise and Fall share term
    /// and colour: the chip alone doesn't tell them apart, the sign does.
    /// </summary>
    static readonly Dictionary<TradingEvent, (string Term, SKColor Color, Icon Sign)> Looks = new()
    {
        [TradingEvent.Nothing] = ("MiniGame/Trading/News", Style.Idle, Icon.Info),
        [TradingEvent.Rumour] = ("MiniGame/Trading/Rumour", Style.Sky, Icon.Question),
        [TradingEvent.Rise] = ("MiniGame/Trading/BigNews", Style.Coral, Icon.Better),
        [TradingEvent.Fall] = ("MiniGame/Trading/BigNews", Style.Coral, Icon.Worse),
    };

    /// <summary>
    /// A new trade needs its picture here, or news of it throws.
    /// </summary>
    static readonly Dictionary<Trade, string> Trades = new() { [Trade.Food] = "itemimg0_0", [Trade.Ore] = "itemimg1_3", [Trade.Magic] = "itemimg2_4" };

    readonly Panel _chip, _patch;
    readonly Label _kind = new(Style.BodyLight, Align.Center), _text = new(Style.HeadingText) { Name = "news", Wraps = true };
    readonly IconView _trade = new("", 62), _sign = new("", 60);

    public TradingBubble()
    {
        _chip = new Panel(Surface.None) { Height = 34, Pad = new(14, 0), Content = [_kind] };
        _patch = new Panel(Surface.None) { Width = 164, Height = 112, Content = [new Row { Pin = new(.5f, .5f), Gap = 4, Content = [_trade, _sign] }] };
        var words = new Column { Grow = 1, Gap = 8, Along = Align.Center, Content = [new Row { Content = [_chip] }, _text] };
        Add(new SpeechBubble(new Row { Fills = true, Gap = 18, Content = [words, _patch] }, Sides.Left, .42f) { Fills = true });
    }

    public void Show(TradingNews? news)
    {
        // No news takes the look of Nothing, but not its words: the text below becomes the
        // welcome.
        var (kind, color, sign) = Looks[news?.Event ?? TradingEvent.Nothing];
        _kind.Term = kind;
        _chip.Surface = new(color.Lit(.1f), color, 14);
        _text.Term = news?.Text ?? "MiniGame/Trading/Welcome";
        // News that concerns no trade hides the patch and leaves by the next line. Picture and
        // sign keep their old values, unseen, until a trade comes again.
        _patch.Active = news?.Of != null;
        if (news?.Of is not { } trade) return;
        _trade.Picture = Trades[trade];
        _sign.Picture = IconPictures.Name(sign);
        // The same view shows question mark and arrows, so the colour must be set back, or an
        // arrow after a rumour would stay blue.
        _sign.Color = sign == Icon.Question ? Style.Sky : default;
        _patch.Surface = Style.Patch(news.Event switch { TradingEvent.Rise => Style.Mint, TradingEvent.Fall => Style.Coral, _ => Style.Sky });
    }
}
