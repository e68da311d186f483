using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Shop;

/// <summary>One day's presents and their claim.</summary>
sealed class FirstBuyDay : Panel
{
    readonly int _day;
    readonly ClaimPlace _place = new(static () => FirstPurchaseBonus.Claim()) { Width = float.NaN, Height = 62 };
    readonly Column _goods;

    public FirstBuyDay(int day) : base(Style.Card)
    {
        _day = day;
        Name = $"day {day}";
        Width = 380;
        Height = 540;
        _goods = new Column { Grow = 1, Gap = 8, Content = FirstPurchaseBonus.Rewards[day].Select(Line) };
        Add(new Column { Fills = true, Pad = new(14), Gap = Style.Gap, Content = [Words.Term("Shop/Day", Style.TitleText, Align.Center, day + 1), _goods, _place] });
    }

    public void Write()
    {
        int claimed = FirstPurchaseBonus.Claimed;
        var state = _day < claimed ? ClaimState.Taken : _day == claimed && FirstPurchaseBonus.CanClaim ? ClaimState.Ready : ClaimState.Closed;
        Surface = ClaimPlace.CardOf(state) with { Shadow = 10 };
        _goods.Alpha = state == ClaimState.Taken ? .5f : 1;
        _place.Show(state);
    }

    static Panel Line(GoodsAmount goods)
    {
        var look = RewardLook.Of(goods.AsReward);
        return new Panel(Style.Patch(look.Ground))
        {
            Grow = 1,
            Content =
            [
                new Row
                {
                    Fills = true,
                    Pad = new(14, 4),
                    Gap = Style.Gap,
                    Content =
                    [
                        new IconView(look.Icon, 64),
                        new Column
                        {
                            Grow = 1,
                            Along = Align.Center,
                            Content =
                            [
                                Words.Plain(Words.Amount(goods.Count), Style.HeadingText),
                                Words.Term(look.Name, Style.NoteText with { Color = Style.Text }),
                            ],
                        },
                    ],
                },
            ],
        };
    }
}
