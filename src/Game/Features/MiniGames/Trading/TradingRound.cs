namespace Tarnwick.Game.Features.MiniGames;

/// <summary>
/// Eleven short days at a trading post. Each brings five goods to the market and new prices for all; a good can be sold only
/// while it is there. In the end the money counts, and what is left at the price it was bought for.
/// </summary>
public sealed class TradingRound : MiniGameRound
{
    public const int Days = 11, Offers = 5, FirstMoney = 10_000;

    /// <summary>So much more room can be bought at a time, and its price.</summary>
    public const int MoreRoom = 100, RoomPrice = 10_000;

    const int OffersInTheNews = 3, StepsADay = 20 * 60, SkipRest = 2 * 60;
    const float LeastAtFirst = .9f, MostAtFirst = 1.1f;

    readonly int[] _prices = new int[TradingGood.All.Count];
    readonly TradingGood[] _market = new TradingGood[Offers];
    readonly TradingCrier _crier;
    readonly Random _dice;
    int _stepsLeft, _skipRest;

    public TradingRound(Random dice)
    {
        _dice = dice;
        _crier = new(dice);
        Price(static _ => (LeastAtFirst, MostAtFirst));
        FillMarket(null);
    }

    /// <summary>The goods and prices of a day are there.</summary>
    public event Action? DayBegan;

    /// <summary>From 0; before the first one it is -1.</summary>
    public int Day { get; private set; } = -1;

    public TradingNews? News { get; private set; }
    public int Money { get; private set; } = FirstMoney;
    public TradingStore Store { get; } = new();

    /// <summary>What is bought and sold today.</summary>
    public IReadOnlyList<TradingGood> Market => _market;

    public override int Score => Money + Store.Value;
    public override int Counted => Money;
    public override float SecondsLeft => (Day < 0 ? StepsADay : _stepsLeft) * Step;
    public override float TimeShare => Day < 0 ? 1 : (float)_stepsLeft / StepsADay;

    public bool CanSkip => IsOpen && _skipRest == 0;

    /// <summary>It can be bought and sold.</summary>
    public bool IsOpen => !Waits && !IsOver && Day >= 0;

    public int PriceOf(TradingGood good) => _prices[good.Number];

    /// <summary>As many as there is money and room for.</summary>
    public int MostToBuy(TradingGood good) => _market.Contains(good) ? Math.Min(Money / PriceOf(good), Store.Free) : 0;

    public int MostToSell(TradingGood good) => _market.Contains(good) ? Store[good].Count : 0;

    /// <returns>False if it can't be done; then nothing has changed.</returns>
    public bool Buy(TradingGood good, int count)
    {
        if (!IsOpen || count < 1 || count > MostToBuy(good)) return false;
        Money -= count * PriceOf(good);
        Store.Put(good, count, PriceOf(good));
        return true;
    }

    /// <returns>False if it can't be done; then nothing has changed.</returns>
    public bool Sell(TradingGood good, int count)
    {
        if (!IsOpen || count < 1 || count > MostToSell(good)) return false;
        Money += count * PriceOf(good);
        Store.Take(good, count);
        return true;
    }

    /// <returns>False without the money for it.</returns>
    public bool EnlargeStore()
    {
        if (!IsOpen || Money < RoomPrice) return false;
        Money -= RoomPrice;
        Store.Enlarge(MoreRoom);
        return true;
    }

    /// <summary>Ends the day early. Not twice in a moment: a second press would cost her a day that she hasn't seen.</summary>
    public bool Skip()
    {
        if (!CanSkip) return false;
        _stepsLeft = 0;
        _skipRest = SkipRest;
        return true;
    }

    protected override void Play()
    {
        if (_skipRest > 0) _skipRest--;
        if (_stepsLeft > 0) _stepsLeft--;
        else if (Day == Days - 1) End();
        else BeginDay();
    }

    void BeginDay()
    {
        Day++;
        _stepsLeft = StepsADay;
        News = _crier.NewsOf(Day);
        Price(News.PricesOf);
        FillMarket(News.Of);
        DayBegan?.Invoke();
    }

    void Price(Func<TradingGood, (float Least, float Most)> shares)
    {
        foreach (var good in TradingGood.All)
        {
            var (least, most) = shares(good);
            _prices[good.Number] = (int)((least + (most - least) * _dice.NextSingle()) * good.Price);
        }
    }

    /// <param name="news">Three of the goods that everybody talks about are there.</param>
    void FillMarket(Trade? news)
    {
        Array.Clear(_market);
        for (int i = 0; i < Offers; i++)
        {
            var coming = TradingGood.All.Where(good => !_market.Contains(good) && (news is null || i >= OffersInTheNews || good.Trade == news)).ToArray();
            _market[i] = coming[_dice.Next(coming.Length)];
        }
    }
}
