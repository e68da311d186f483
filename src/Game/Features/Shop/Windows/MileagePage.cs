using Tarnwick.Game.Features.Summon;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Shop;

/// <summary>What purchases have earned buys heroines, keys and materials here.</summary>
sealed class MileagePage : Node
{
    const int Many = 10;
    const string TooLittle = "New/Shop_Notenough_Mileage";

    readonly ExchangeStall _stall;
    readonly CurtainStage _stage;
    readonly ChoiceCard _choice = new(HeroineForPoints.OfMileage, Choose);

    public MileagePage()
    {
        Fills = true;
        _stage = new CurtainStage(Style.Violet, _choice, OfLuck());
        _stall = Add(new ExchangeStall(Style.Violet, static number => Ask(MileageGood.All[number]), TooLittle, _stage) { Fills = true });
        this.Follows([.. MileageGood.Changes, GoodsKind.Of(GoodsType.Mileage).Changes, DataChanged.OnLanguageChanged], Write);
    }

    static Panel OfLuck() => new(Style.Card)
    {
        Height = 92,
        Content =
        [
            new Row
            {
                Fills = true,
                Pad = new(12, 8),
                Gap = 14,
                Content =
                [
                    new IconView(GoodsKind.Of(GoodsType.URCharacter).Icon, 72),
                    Words.Term("Shop/HeroineOfLuck", Style.HeadingText).Growing(),
                    MakeLuckButton(),
                ],
            },
        ],
    };

    static PriceButton MakeLuckButton()
    {
        var button = new PriceButton(AskForLuck, Style.Honey, repeats: false) { Name = "luck", Width = 168, Height = 58, TooLittle = TooLittle };
        button.Show(MileageHeroine.Price.Kind, (decimal)MileageHeroine.Price.Count);
        return button;
    }

    void Write()
    {
        _stage.Heroines = [.. HeroineForPoints.Candidates.TakeLast(4)];
        _stall.Show([.. MileageGood.All.Select(static good => Ware.Of(good.Brings, good.Price, good.HasLimit ? new(good.Left, MileageGood.WeeklyMost, StockPeriod.Week) : null))]);
        _choice.Write();
    }

    static void Choose() => PopupManager.instance.Popup(GameScenePopupIndex.SelectCharacterPickup, HeroineForPoints.OfMileage);

    static void AskForLuck() => Question(TextTable.Fill(TD.Text("Shop/AskLuck"), Words.Amount(MileageHeroine.Price.Count)), static () => MileageHeroine.Buy());

    /// <summary>Asks how many where she may want several, as of keys.</summary>
    static void Ask(MileageGood good)
    {
        if (!good.AskWhetherSold()) return;
        string name = TD.Text(GoodsKind.Of(good.Brings.Kind).Name);
        if (good.HasLimit && good.Left >= Many && good.PriceOf(Many).IsOwned)
        {
            string message = TextTable.Fill(TD.Text("Shop/AskHowMany"), name, Words.Amount(good.Price.Count));
            UI_PopUp.MakePopUp_OK_MID_CANCEL(TD.Text("New/Buy"), message, "×1", () => good.Buy(), $"×{Many}", () => good.Buy(Many));
            return;
        }
        Question(TextTable.Fill(TD.Text("Shop/AskGoods"), name, Words.Amount(good.Brings.Count), Words.Amount(good.Price.Count)), () => good.Buy());
    }

    static void Question(string message, Action yes) => UI_PopUp.MakePopUp_OK_CANCEL(TD.Text("New/Buy"), message, yes);
}
