using System.Globalization;

namespace Tarnwick.Game.Features.Shop;

/// <summary>Tells the attribution of each purchase, as far as the server wants to know.</summary>
public partial class MyIAPManager
{
    static void SendAttribution(string sku, bool isGuideQuest)
    {
        if (!ZtGameSetting.Ins.TellsAttribution) return;
        var (currency, amount) = (Ins.GetPriceCurrencyCode(sku), Ins.GetPriceNumber(sku));
        if (!isGuideQuest)
        {
            ZtAppServices.Ins.SendAttribution("af_purchase", ("af_currency", currency), ("af_revenue", amount), ("af_content_id", sku));
            return;
        }
        var player = DB_PlayerGameData.Ins;
        var played = TimeSpan.FromSeconds(player.tPlaySec.Value);
        ZtAppServices.Ins.SendAttribution(
            "af_purchase_detail", ("af_currency", currency), ("af_revenue", amount), ("af_content_id", sku),
            ("af_play_time", string.Create(CultureInfo.InvariantCulture, $"{played.Days}d {played.Hours}h {played.Minutes}m")),
            ("af_quest_num", player.questGuideNumber.Value));
    }
}
