using System.Globalization;
using Tarnwick.Game.Data;
using Tarnwick.Protocol;

namespace Tarnwick.Game.Net;

/// <summary>
/// A purchase passes the server twice: before the store sells, and with the store's receipt. Only then is it
/// completed at the store; the goods come by mail.
/// </summary>
public sealed partial class ZtServerAction
{
    const double SecondsBeforeFailureShows = 1.2;

    /// <summary>Their goods show by themselves.</summary>
    static readonly HashSet<string> SilentProducts = [.. GameTable.Open("purchases-without-popup.csv").Rows.Select(static row => row.Text("sku"))];

    readonly List<Purchase> _unverified = [];

    /// <summary>What was ordered last.</summary>
    string _ordered = "";

    /// <summary>Handed in as soon as the game is there.</summary>
    public IMoneyStore MoneyStore { get; set; } = null!;

    sealed record Purchase(string Sku, string Token)
    {
        /// <summary>It is on its way to the server right now.</summary>
        public bool Sending { get; set; }
    }

    public void payload_generate_doing(string sku)
    {
        // a bouncing mouse presses again before anything has come between
        if (!She.bLogined || UI_Controller.Ins.IsPaying || UI_Controller.Ins.IsAway) return;
        if (PurchaseRequest("payload_generate_v2", sku) is not { } json)
        {
            UI_PopUp.MakePopUp_ERROR(TD.IAP_TITLE, TD.IAP_ERROR_ProductUnavailable);
            return;
        }
        _ordered = sku;
        UI_Controller.Ins.ShowProgressBar_Payload();
        Send_Http_Post(json, reply => payload_generate(reply, sku));
    }

    void payload_generate(HttpReply reply, string sku)
    {
        string? noted = null, order = null;
        bool isAwaited = UI_Controller.Ins.IsPaying && _ordered == sku;
        TakeReply(reply, json => (noted, order) = (json.Last().Text("sku"), json.Last().Text("order")));
        if (!isAwaited) return;
        if (noted == sku)
        {
            MoneyStore.StartPurchase(sku, order!);
            return;
        }
        UI_Controller.Ins.DismissProgressBar_Payload();
        if (noted != null) UI_PopUp.MakePopUp_OK(TD.SHOP, TD.Text("Server/WrongProduct"), false);
    }

    /// <summary>Called for each purchase that the store reports, also again for one that was never confirmed.</summary>
    public void payload_verify_doing(string productID_SKU, string token)
    {
        if (_unverified.Any(purchase => purchase.Token == token)) return;
        var purchase = new Purchase(productID_SKU, token);
        _unverified.Add(purchase);
        Verify(purchase);
    }

    /// <summary>What got no answer is sent again with the next heartbeat that does.</summary>
    void VerifyAgain()
    {
        foreach (var purchase in _unverified.Where(static purchase => !purchase.Sending).ToArray()) Verify(purchase);
    }

    void Verify(Purchase purchase)
    {
        if (!She.bLogined || PurchaseRequest("payload_verify_v2", purchase.Sku, purchase.Token) is not { } json)
        {
            UI_Controller.Ins.DismissProgressBar_Payload();
            return;
        }
        purchase.Sending = true;
        UI_Controller.Ins.ShowProgressBar_Payload();
        Send_Http_Post(json, reply => payload_verify(reply, purchase));
    }

    void payload_verify(HttpReply reply, Purchase purchase)
    {
        purchase.Sending = false;
        string? refusal = null;
        var result = TakeReply(reply, refused: code => refusal = code);
        UI_Controller.Ins.DismissProgressBar_Payload();
        if (result is Refined.Accepted or Refined.Refused) _unverified.Remove(purchase);
        // the receipt itself is worthless; anything else may be settled another time
        if (refusal?.StartsWith("payload_", StringComparison.Ordinal) == true) MoneyStore.TakeBack(purchase.Token);
        if (result != Refined.Accepted) return;
        MoneyStore.ConfirmPendingPurchase(purchase.Sku, purchase.Token);
        if (!SilentProducts.Contains(purchase.Sku)) MoneyStore.Tell(static () => UI_PopUp.MakePopUp_OK(TD.SHOP, TD.BUY_MASSAGE, false));
        game_main_check_all_doing(ZtGameSetting.GMCK_PAYLOAD_PURCHASED_SUCCESS);
    }

    /// <param name="p">The store's reason.</param>
    public void IAP_Failed_Do(int p) => Scene.Tasks.Run(IAP_Failed(p));

    static IEnumerator<Wait> IAP_Failed(int reason)
    {
        yield return Wait.Seconds(SecondsBeforeFailureShows);
        UI_Controller.Ins.DismissProgressBar_Payload();
        if (reason == 0) PurchasePopup.Ins.SetPopup(TD.Text("New/Buy_Fail_Msg"));
        else if (reason == 4) UI_Controller.Ins.ShowToast(TD.Text("New/Buy_Cancel_Msg"));
        else UI_PopUp.MakePopUp_ERROR($"{TD.IAP_TITLE} Zt", FailureMessage(reason));
    }

    static string FailureMessage(int reason) => reason switch
    {
        1 => TD.IAP_ERROR_ExistingPurchasePending,
        3 => TD.IAP_ERROR_SignatureInvalid,
        5 => TD.IAP_ERROR_PaymentDeclined,
        6 => TD.IAP_ERROR_DuplicateTransaction,
        10 => TD.IAP_ERROR_Unknown,
        _ => TD.IAP_ERROR_ProductUnavailable,
    };

    /// <summary>Null for a product that the store doesn't sell.</summary>
    JsonFields? PurchaseRequest(string action, string sku, string? token = null)
    {
        if (MoneyStore.GetPriceCurrencyCode(sku) is not { } currency) return null;
        var json = MakeSendingJsonClass(action, "payload");
        json.Set("sku", sku);
        if (token != null) json.Set("token", token);
        json.Set("cCode", currency);
        json.Set("price", MoneyStore.GetPriceNumber(sku).ToString(CultureInfo.InvariantCulture));
        json.Set("gsv", "10001000");
        if (token != null) json.Set("publish", "HALVESK");
        AddProgress(json, DB_PlayerGameData.Ins);
        return json;
    }

    static void AddProgress(JsonFields json, DB_PlayerGameData player)
    {
        json.Set("nickname", player.nickname.Value ?? "");
        json.Set("tPlayDay", player.tPlayDay.Value);
        json.Set("tPlaySec", player.tPlaySec.Value);
        json.Set("pLv", player.playerLevel.Value);
        json.Set("gqNo", player.questGuideNumber.Value);
        json.Set("stgClear", player.stageClearIndex.Value);
        json.Set("gold", player.money.Value.ToString(CultureInfo.InvariantCulture));
        json.Set("dia", player.diamond.Value);
        json.Set("tgCha", player.sumCharacterDiamondSummonCount.Value + player.sumCharacterTicketSummonCount.Value);
        json.Set("tgPick", player.sumPickUpDiamondSummonCount.Value + player.sumPickUpTicketSummonCount.Value);
        json.Set("tgWeapon", player.sumWeaponDiamondSummonCount.Value + player.sumWeaponTicketSummonCount.Value);
        json.Set("tgRing", player.sumRingDiamondSummonCount.Value + player.sumRingTicketSummonCount.Value);
        json.Set("tgSkill", player.sumSkillDiamondSummonCount.Value + player.sumSkillTicketSummonCount.Value);
    }
}
