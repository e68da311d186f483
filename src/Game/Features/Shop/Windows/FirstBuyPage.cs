using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Shop;

/// <summary>Three days of presents for the first purchase, whatever it was.</summary>
sealed class FirstBuyPage : Node
{
    const int Meadow = 0;
    const float Road = .8f;
    const string Keeper = "BX_pet_11_7";

    readonly FirstBuyDay[] _days = [.. FirstPurchaseBonus.Rewards.Select(static (_, day) => new FirstBuyDay(day))];
    readonly Label _says = new(Style.HeadingText) { Name = "says", Wraps = true };
    readonly TimeLeft _next = new(static () => Today.Ins.SecondsLeft(ResetPeriod.Day), "Shop/NextPresent", inTitle: true);

    public FirstBuyPage()
    {
        Fills = true;
        var stage = Add(new StageView(Meadow, Road) { Fills = true });
        stage.Stand(Keeper, .12f, 1.3f);
        Add(new SpeechBubble(_says, Sides.Bottom, .3f) { Width = 340, Pin = new(0, Road, 60, -329) });
        Add(new Row { Pin = new(1, .38f, -50, 0), Gap = Style.Edge, Content = _days });
        Add(_next.Pinned(1, 1, -50, -40));
        this.Follows([.. FirstPurchaseBonus.Changes, DataChanged.OnLanguageChanged], Write);
    }

    void Write()
    {
        bool hasBought = DB_PlayerGameData.Ins.vipAcc.Value > 0;
        _says.Term = !hasBought ? "Shop/BuyAnything" : FirstPurchaseBonus.CanClaim ? "Shop/ThanksForBuying" : "Shop/SeeYou";
        _next.Active = hasBought && !FirstPurchaseBonus.CanClaim;
        foreach (var day in _days) day.Write();
    }
}
