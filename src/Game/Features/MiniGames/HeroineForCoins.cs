using Tarnwick.Game.Features.Summon;

namespace Tarnwick.Game.Features.MiniGames;

/// <summary>A heroine of the highest rank, whom luck chooses, for coins of the present game.</summary>
public static class HeroineForCoins
{
    public const int Limit = 2;

    const int Coins = 2000;

    public static GoodsAmount Price => new(MiniGame.Running.Coins, Coins);

    public static int Left => Math.Max(0, Limit - Bought.Value);

    static DB_PrefInt Bought => DB_PlayerGameData.Ins.MiniGameShop()[0];

    public static void Ask()
    {
        if (Left == 0 || !Price.IsOwned) return;
        var asked = MiniGame.Running;
        string question = TextTable.Fill(TD.Text("New/Buy_Check_Question"), TD.Text(GoodsKind.Of(GoodsType.URCharacter).Name));
        UI_PopUp.MakePopUp_OK_CANCEL(TD.Text("New/Popup_Guidance"), question, () => Call(asked));
    }

    /// <summary>While she was thinking another game may have taken its turn, or the coins may have gone.</summary>
    static void Call(MiniGame asked)
    {
        if (asked != MiniGame.Running || Left == 0) return;
        HeroinePurchase.Make(static () =>
        {
            if (!Price.Take()) return null;
            Bought.Value++;
            return URDraw.Of("any").Next();
        }, CloudSaveReason.HeroineForMiniGameCoins);
    }
}
