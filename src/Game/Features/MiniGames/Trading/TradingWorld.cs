/*
 * Builds the trading screen and ties its parts to one TradingRound. Begin makes the round, listens
 * for its days and resets the panels; the handlers need it to have run, as _round is null before.
 * A click on a card or a row goes through Choose to the slip, which deals with the round and calls
 * Traded for the effects. Whatever changes the round or the choice then calls Write, which redraws
 * news, cards and store, while OnFrame follows what changes with time.
 */
using Tarnwick.Art.Hand;
using Tarnwick.Art.Icons;
using Tarnwick.Art.Trading;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>A stall in the meadow. Clarion cries the news over its roof, and the player buys and sells below.</summary>
public sealed class TradingWorld : MiniGameWorld
{
    const string Cat = "Sprites/Enemy/temple/5";
    const int Flying = 5;

    readonly TradingStreet _street = new();
    readonly TradingBoard _board;
    readonly TradingBubble _news = new() { Width = 752, Height = 160 };
    readonly TradingCard[] _cards;
    readonly TradingSlip _slip;
    readonly TradingStorehouse _store;
    TradingRound _round = null!;

    public TradingWorld()
    {
        // The round is read at the click and not here, where it is still null; so the button also
        // serves each later round.
        _board = new TradingBoard(() => _round.Skip());
        // A card stands for a place in the market, not for a good. The good is looked up at the
        // click, as the places are filled anew each day.
        _cards = [.. Enumerable.Range(0, TradingRound.Offers).Select(i => new TradingCard(() => Choose(_round.Market[i])) { Name = $"good{i}" })];
        _slip = new TradingSlip(Traded) { Width = 1130, Height = 148 };
        _store = new TradingStorehouse(good => Choose(good, true), Enlarge) { Width = 572, Height = 688 };
        Add(new LandView { Keeps = true, Road = .93f, Zoom = 1.1f });
        Add(Field);
        Field.Add(_street);
        Field.Add(new Painting(static (ink, _) => TradingStall.Paint(ink), 8) { Fills = true, Line = 4 });
        Field.Add(new LivingFigure(Cat, .78f).Placed(1148, 328));
        Field.Add(_news.Placed(322, 130));
        Field.Add(new Row { Width = 1130, Height = 218, Gap = Style.Gap, Items = Align.Stretch, Content = _cards }.Placed(62, 394));
        Field.Add(_slip.Placed(62, 668));
        Field.Add(_store.Placed(1244, 128));
    }

    public override Node Board => _board;

    public override IReadOnlyList<MiniGameHint> Hints =>
    [
        new(Hint("itemimg0_3", Icon.Gold), "MiniGame/Trading/Hint1"),
        new(Hint("itemimg0_0", Icon.Question), "MiniGame/Trading/Hint2"),
        new(Hint("itemimg1_3", Icon.Clock), "MiniGame/Trading/Hint3"),
    ];

    public override IEnumerable<MiniGameLine> Account =>
    [
        new("MiniGame/Trading/Money", null, Words.Whole(_round.Money)),
        new("MiniGame/Trading/Goods", null, Words.Whole(_round.Store.Value)),
    ];

    public override string Music => "Sounds/BGM/Fishing_bgm";
    public override string ScoreName => "MiniGame/Trading/Money";
    public override string LeaveQuestion => "MiniGame/Trading/Leave";

    public override MiniGameRound Begin()
    {
        _round = new TradingRound(Random.Shared);
        // Each round is a new object, so this listens once to each and a second game doesn't run
        // BeginDay twice.
        _round.DayBegan += BeginDay;
        // Comes before Write, which asks the slip for the chosen good: Play closes it, so no
        // choice is left from the last game.
        _slip.Play(_round);
        _street.Wait();
        _store.Active = false;
        // The round has filled its market and set prices on being made, so the cards have
        // something to show before the first day.
        Write();
        return _round;
    }

    public override bool TakesHeldKeys => true;

    public override void TakeKey(Key key)
    {
        // Without an open slip there is no count to change and no deal to make.
        if (_slip.Good is null) return;
        if (key == Key.Enter) _slip.Do();
        else if (key is Key.Left or Key.Right) _slip.TakeMore(key == Key.Left ? -1 : 1);
    }

    public override void PaintSign(Ink ink) => TradingSack.Paint(ink);

    public override void End(MiniGameScore score)
    {
        _slip.Close();
        _street.IsHappy = true;
        Write();
    }

    protected override void OnFrame()
    {
        _board.Show(_round.Day, _round.CanSkip);
        // Stops clicks only. Keys don't pass through Field, but the round refuses a deal by itself
        // when it isn't open.
        Field.TakesClicks = _round.IsOpen;
        // Enter makes the store active, so it comes in once for each round.
        if (!_store.Active && _round.Call != "") _store.Enter();
    }

    void BeginDay()
    {
        // The slip's limits and prices are yesterday's, and its good may have left the market.
        // Closed before Write, so that no card stays marked.
        _slip.Close();
        _street.BeginDay();
        foreach (var card in _cards) card.GrowIn();
        SoundManager.instance.PlayAside("Sounds/SFX/CAR_Engine");
        if (_round.News is { Event: TradingEvent.Rise or TradingEvent.Fall }) SoundManager.instance.PlayAside("Sounds/SFX/ad_buff_on");
        Write();
    }

    /// <summary>Who can't buy more of it will want to sell.</summary>
    void Choose(TradingGood good) => Choose(good, _round.MostToBuy(good) == 0 && _round.MostToSell(good) > 0);

    /// <summary>
    /// The storehouse passes true for isSale, so a click there opens the selling side even if more
    /// could be bought.
    /// </summary>
    void Choose(TradingGood good, bool isSale)
    {
        _slip.Open(good, isSale);
        Write();
    }

    void Traded(int money)
    {
        // Good and IsSale are read while the slip is open, because Close clears Good.
        var good = _slip.Good!;
        // First finds a card, since the round deals only in goods that are at the market.
        var card = _cards[_round.Market.Index().First(offer => offer.Item == good).Index];
        if (_slip.IsSale) Fly(good, _store.PictureOf(good), card.Picture);
        else
        {
            // Only a purchase changes the age; a sale leaves the row's rank among the others.
            _store.MoveUp(good);
            Fly(good, card.Picture, _store.PictureOf(good));
        }
        card.Add(new TradingSum(money));
        _slip.Close();
        Write();
    }

    static void Fly(TradingGood good, Node from, Node to) => GoodsMoveEffect.instance?.PlayEffect(good.Picture, from, to, Flying);

    void Enlarge()
    {
        if (!_round.EnlargeStore()) return;
        SoundManager.instance.PlayAside("Sounds/SFX/Gacha_R");
        // Opened again to get new limits, as there is more room but less money. At a price of 200,
        // with 15,000 and a full store, nothing could be bought; afterwards the 5,000 left buy 25.
        // The count starts again at the most.
        if (_slip.Good is { } good) _slip.Open(good, _slip.IsSale);
        Write();
    }

    void Write()
    {
        _news.Show(_round.News);
        for (int i = 0; i < _cards.Length; i++)
        {
            var good = _round.Market[i];
            _cards[i].Show(good, _round.PriceOf(good), _round.Store[good].Count, _slip.Good == good);
        }
        // Takes the same choice as the cards, so the card and the row of a good are marked
        // together.
        _store.Show(_round, _slip.Good);
    }

    static Node Hint(string picture, Icon sign) => new()
    {
        Width = 210,
        Height = 150,
        Content = [new IconView(picture, 120).Pinned(.3f, .5f), new IconView(sign, 74) { Color = sign == Icon.Question ? Style.Sky : default }.Pinned(.9f, .6f)],
    };
}
