using Tarnwick.Game.Data;

namespace Tarnwick.Game.Core;

/// <summary>The hub of the shop. So far it only knows the odds of equipment, and has no limited offers.</summary>
public sealed partial class ShopManager
{
    const int Grades = 6;

    public static ShopManager instance => RunningGame.Current.Get<ShopManager>();

    /// <summary>The chance of each grade in percent, a row for each summon level from 0 on.</summary>
    public float[][] gachaRate { get; } = GameTable.Open("equipment-summon-levels.csv")
        .Read(static row => Enumerable.Range(0, Grades).Select(grade => row.Float($"rank{grade}")).ToArray());

    /// <summary>For an offer that comes once in an account's life.</summary>
    /// <param name="saved">The number of its saved end and purchases.</param>
    public void OfferOnce(int slot, int saved, int seconds)
    {
        var player = DB_PlayerGameData.Ins;
        if (player.hotDealPackageTimer[saved].Value == 0 && player.hotDealPackageBuyCount[saved].Value == 0) HotDealItemSetTime(slot, seconds);
    }

    /// <summary>Starts a limited offer unless it runs already.</summary>
    public void HotDealItemSetTime(int slot, int seconds) { }
}
