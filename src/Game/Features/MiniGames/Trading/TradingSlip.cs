/*
 * Lets the player set a count of one good and buys or sells it through the round. Play hands over
 * the round and has to come before Open, which reads the limits from it. Open fixes the good, the
 * side and the most that goes; slider, buttons, wheel and keys then all end in Take, which keeps
 * the count in range and rewrites what depends on it. Do makes the deal and reports the change of
 * money, but leaves closing the slip to the callback.
 */
using Tarnwick.Art.Icons;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>Buys or sells so many of one good. It begins with the most that goes.</summary>
sealed class TradingSlip : Panel
{
    const float Seconds = .15f;

    static readonly Surface Paper = Style.Window with { Radius = 20, Shadow = 12 };

    readonly PresetButtons _sides;
    readonly Label _name = new(Style.HeadingText), _amount = new(Style.HeadingText, Align.End) { Name = "amount", Term = "MiniGame/Trading/Amount" };
    readonly Slider _slider;
    readonly Label _doing = new(Style.TitleLight, Align.Center), _money = new(Style.TitleLight with { Color = Style.Honey.Lit(.6f) }) { Plain = true };
    readonly Row _sum;
    readonly Button _deed;
    readonly Action<int> _done;
    TradingRound _round = null!;
    /// <summary>
    /// Both are as of the last Open or Take. A change of money or room doesn't reach _most until
    /// the slip is opened again.
    /// </summary>
    int _most, _count;

    /// <param name="done">Told what a sale has brought; what was bought has cost.</param>
    public TradingSlip(Action<int> done) : base(Paper)
    {
        _done = done;
        Active = false;
        Solid = true;
        Pivot = new(.5f, 0);
        var buy = Words.Term("New/Buy", Style.BodyLight, Align.Center).Pinned(.5f, .5f);
        var sell = Words.Term("MiniGame/Trading/Sell", Style.SoftText, Align.Center).Pinned(.5f, .5f);
        // The place in the list is the side: 0 buys, 1 sells, and Open marks them by the same
        // numbers.
        _sides = new([buy, sell], side => Open(Good!, side == 1), 92)
        {
            ClosedBy = side => side == 1 && Good is { } good && _round.MostToSell(good) == 0 ? TD.Text("MiniGame/Trading/NoneHeld") : null,
        };
        // The slider gives a share, which is rounded to a whole count: .4 of 7 is 2.8 and becomes
        // 3.
        _slider = new Slider(UI.Looks.Slider, 1, share => Take((int)MathF.Round(share * _most)));
        _sum = new Row { Gap = Style.Tight, Content = [new IconView(Icon.Gold, 34), _money] };
        _deed = new Button(Style.GreatButton(Style.Mint), Do)
        {
            Name = "deed",
            IdleSurface = Style.GreatButton(Style.Idle),
            Width = 330,
            Height = 108,
            Content = [new Column { Pin = new(.5f, .5f), Items = Align.Center, Content = [_doing, _sum] }],
        };
        Add(new Row
        {
            Fills = true,
            Pad = new(18, 12, 18, 14),
            Gap = 18,
            Content =
            [
                _sides,
                new Column
                {
                    Grow = 1,
                    Along = Align.Center,
                    Gap = 10,
                    Content =
                    [
                        new Row { Content = [_name.Growing(), _amount] },
                        new Row { Gap = Style.Gap, Content = [Step(Icon.Minus, -1), _slider.Growing(), Step(Icon.Plus, 1)] },
                    ],
                },
                _deed,
            ],
        });
    }

    /// <summary>What is bought or sold; nothing when it is rolled up.</summary>
    public TradingGood? Good { get; private set; }

    public bool IsSale { get; private set; }

    public void Play(TradingRound round)
    {
        _round = round;
        Close();
    }

    public void Open(TradingGood good, bool isSale)
    {
        // Has to be asked before Good is set below. Only a closed slip unrolls; changing the good
        // or the side of an open one doesn't play it again.
        if (Good is null) this.Change(Seconds, Ease.OutQuad, () => t => ScaleY = Math.Max(.01f, t));
        (Good, IsSale, Active) = (good, isSale, true);
        _most = isSale ? _round.MostToSell(good) : _round.MostToBuy(good);
        _name.Term = good.Name;
        _sides.Mark(isSale ? 1 : 0);
        _sides.ShowNow();
        _slider.Steps = _most;
        Take(_most);
    }

    public void Close()
    {
        Good = null;
        Active = false;
    }

    public void TakeMore(int by) => Take(_count + by);

    public void Do()
    {
        // Kept from before the deal, so that the difference has a sign: buying 3 at 50 reports
        // -150, selling them +150.
        int money = _round.Money;
        // The round has the last word. It refuses a count of 0 and any deal while it isn't open,
        // which matters because the Enter key comes here without asking the button.
        if (Good is not { } good || !(IsSale ? _round.Sell(good, _count) : _round.Buy(good, _count))) return;
        SoundManager.instance.PlayAside("Sounds/SFX/Gacha_R");
        _done(_round.Money - money);
    }

    protected override bool OnWheel(float notches)
    {
        // Only the direction counts, so one turn of the wheel is one piece, however many notches
        // it reports.
        TakeMore(Math.Sign(notches));
        return true;
    }

    void Take(int count)
    {
        // The least is 1, but 0 when nothing goes; Clamp would throw if its lower bound were above
        // the upper. With _most at 12, a count of 0 becomes 1 and 15 becomes 12.
        _count = Math.Clamp(count, Math.Min(1, _most), _most);
        _slider.Value = _most == 0 ? 0 : (float)_count / _most;
        _slider.Interactable = _most > 1;
        _amount.Values = [_count, _most];
        _deed.Interactable = _most > 0;
        _doing.Term = _most == 0 ? Missing : IsSale ? "MiniGame/Trading/SellCount" : "MiniGame/Trading/BuyCount";
        _doing.Values = [_count];
        _doing.Style = _most == 0 ? Style.HeadingLight : Style.TitleLight;
        _sum.Active = _most > 0;
        _money.Text = (IsSale ? "+" : "-") + Words.Whole(_count * _round.PriceOf(Good!));
    }

    /// <summary>
    /// Read only when _most is 0. A full store is looked at first, so it is named even if the money
    /// is short too.
    /// </summary>
    string Missing => _round.Store.Free == 0 ? "MiniGame/Trading/NoRoom" : "MiniGame/Trading/NoMoney";

    HoldableButton Step(Icon sign, int by) => new(Style.Button(Style.Sky), () => TakeMore(by))
    {
        Name = $"{sign}",
        Width = 56,
        Height = 48,
        Content = [new IconView(sign, 26).Pinned(.5f, .5f)],
    };
}
