namespace Tarnwick.Game.Features.MiniGames;

public sealed class TradingTests
{
    const int ASecond = 60, CountIn = 204, ADay = 20 * ASecond;

    readonly TradingRound _round = new(new Random(5));

    /// <summary>The news of many games: what a rumour is about moves a day later, and so do three goods on the market.</summary>
    [Fact]
    public void Prices_and_market_follow_the_news()
    {
        var events = new Dictionary<TradingEvent, int>();
        for (int game = 0; game < 60; game++)
        {
            var round = new TradingRound(new Random(game));
            TradingNews? before = null;
            round.DayBegan += () =>
            {
                var news = round.News!;
                events[news.Event] = events.GetValueOrDefault(news.Event) + 1;
                Assert.Equal(before?.Event == TradingEvent.Rumour, news.Event is TradingEvent.Rise or TradingEvent.Fall);
                if (before?.Event == TradingEvent.Rumour) Assert.Equal(before.Of, news.Of);
                Assert.Equal(5, round.Market.Distinct().Count());
                if (news.Of != null) Assert.All(round.Market.Take(3), good => Assert.Equal(news.Of, good.Trade));
                foreach (var good in TradingGood.All)
                {
                    var (least, most) = good.Trade != news.Of || news.Event == TradingEvent.Rumour ? (.8, 1.3) : news.Event == TradingEvent.Rise ? (1.3, 2) : (.5, .8);
                    Assert.InRange(round.PriceOf(good), (int)(least * good.Price), most * good.Price);
                }
                before = news;
            };
            Run(round, CountIn + 11 * ADay + 20);
            Assert.True(round.IsOver);
        }
        Assert.Equal((240, 180), (events[TradingEvent.Rumour], events[TradingEvent.Nothing]));
        Assert.InRange(events[TradingEvent.Rise], 140, 196);
    }

    [Fact]
    public void What_is_left_counts_at_what_it_was_bought_for_and_sells_only_while_it_is_wanted()
    {
        var good = _round.Market[0];
        Assert.False(_round.Buy(good, 1));
        Run(CountIn + 1);
        good = _round.Market[0];
        int most = _round.MostToBuy(good), price = _round.PriceOf(good);
        Assert.Equal(Math.Min(100, 10_000 / price), most);
        Assert.False(_round.Buy(good, most + 1));
        Assert.False(_round.Buy(good, -1));
        Assert.True(_round.Buy(good, most));
        Assert.Equal((10_000, 10_000 - most * price), (_round.Score, _round.Money));
        while (_round.Market.Contains(good)) Run(ADay);
        Assert.False(_round.Sell(good, 1));
        while (!_round.Market.Contains(good)) Run(ADay);
        int money = _round.Money;
        Assert.True(_round.Sell(good, 1));
        Assert.Equal((money + _round.PriceOf(good), (most - 1, price)), (_round.Money, _round.Store[good]));
        Run(11 * ADay);
        Assert.Equal((true, _round.Money + (most - 1) * price), (_round.IsOver, _round.Score));
        Assert.False(_round.Sell(good, 1));
    }

    [Fact]
    public void The_store_keeps_the_average_of_what_was_paid()
    {
        var (store, good) = (_round.Store, TradingGood.All[0]);
        store.Put(good, 3, 100);
        store.Put(good, 2, 151);
        Assert.Equal(((5, 120), 600), (store[good], store.Value));
        store.Take(good, 5);
        store.Put(good, 1, 90);
        Assert.Equal((1, 90), store[good]);
    }

    [Fact]
    public void Skipped_twice_in_a_moment_one_day_ends()
    {
        Run(CountIn + 1);
        Assert.True(_round.Skip());
        Run(ASecond);
        Assert.False(_round.Skip());
        Assert.Equal(1, _round.Day);
        Run(ASecond);
        Assert.True(_round.Skip());
        Run(1);
        Assert.Equal(2, _round.Day);
        Assert.Equal(1, _round.TimeShare);
    }

    [Fact]
    public void More_room_costs_money()
    {
        Run(CountIn + 1);
        Assert.True(_round.EnlargeStore());
        Assert.Equal((0, 200, 0), (_round.Money, _round.Store.Free, _round.MostToBuy(_round.Market[0])));
        Assert.False(_round.EnlargeStore());
    }

    void Run(int steps) => Run(_round, steps);

    static void Run(TradingRound round, int steps)
    {
        for (int i = 0; i < steps; i++) round.Advance();
    }
}
