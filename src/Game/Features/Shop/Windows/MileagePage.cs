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
    readonly ChoiceCard _chosen;
    readonly HeroineRoster _roster;
    readonly Panel _choice;

    public MileagePage()
    {
        Fills = true;
        _chosen = new ChoiceCard(Choice, StartChoosing);
        _stage = new CurtainStage(Style.Violet, _chosen, OfLuck());
        _stall = Add(new ExchangeStall(Style.Violet, static number => Ask(MileageGood.All[number]), TooLittle, _stage) { Fills = true });
        _roster = new HeroineRoster(AskFor) { Grow = 1 };
        _choice = Add(new Panel(Style.Window with { Shadow = 0, BorderWidth = 0 })
        {
            Fills = true,
            Solid = true,
            Active = false,
            Content = [new Column { Fills = true, Gap = Style.Gap, Content = [ChoiceHead(), _roster] }],
        });
        this.Follows([.. MileageGood.Changes, GoodsKind.Of(GoodsType.Mileage).Changes, DataChanged.OnLanguageChanged], Write);
    }

    static HeroineForPoints Choice => HeroineForPoints.OfMileage;

    public bool StopChoosing()
    {
        bool wasChoosing = _choice.Active;
        _choice.Active = false;
        return wasChoosing;
    }

    protected override void OnHidden() => StopChoosing();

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

    Row ChoiceHead() => new()
    {
        Height = 52,
        Pad = new(12, 0),
        Content = [Words.Term("Shop/ChooseHeroine", Style.TitleText).Growing(), Buttons.Close(() => StopChoosing())],
    };

    void Write()
    {
        _stage.Heroines = [.. HeroineForPoints.Candidates.TakeLast(4)];
        _stall.Show([.. MileageGood.All.Select(static good => Ware.Of(good.Brings, good.Price, good.HasLimit ? new(good.Left, MileageGood.WeeklyMost, StockPeriod.Week) : null))]);
        _chosen.Write();
    }

    void StartChoosing()
    {
        if (!Choice.AskWhetherEnough()) return;
        _roster.Heroines = [.. HeroineForPoints.Candidates];
        _roster.Show([], -1);
        _choice.Active = true;
    }

    void AskFor(int heroine)
    {
        string name = CharacterInfoManager.instance.characters[heroine].name;
        Question(Scene.Terms.Format("Shop/AskHeroine", name, Words.Amount(Choice.Price.Count)), () =>
        {
            if (Choice.Buy(heroine)) StopChoosing();
        });
    }

    static void AskForLuck() => Question(TextTable.Fill(TD.Text("Shop/AskLuck"), Words.Amount(MileageHeroine.Price.Count)), static () => MileageHeroine.Buy());

    /// <summary>Of keys she may want many at once.</summary>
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
