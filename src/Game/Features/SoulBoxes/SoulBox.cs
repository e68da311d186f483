using Tarnwick.Game.Data;
using Tarnwick.Game.Net;
using Tarnwick.Game.UI;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.SoulBoxes;

/// <summary>What a box may hold.</summary>
/// <param name="Percent">How many of a hundred do.</param>
/// <param name="Owned">What grows. Diamonds of a box don't count as earned.</param>
public sealed record SoulBoxPrize(decimal Percent, ItemEarnDataContainer Reward, NamedAmount Owned);

/// <summary>Each five floors of the soul tower, won or swept, fill a box.</summary>
public static class SoulBox
{
    public const int Floors = 5;

    public static IReadOnlyList<SoulBoxPrize> Prizes { get; } = GameTable.Open("soul-box-prizes.csv").Read(static row =>
    {
        if (row.Text("goods").Split(':') is not [var key, var count]) throw new FormatException(row.Text("goods"));
        return new SoulBoxPrize(row.Decimal("percent"), new(key, int.Parse(count)), new(row, "field"));
    });

    public static int Counted => Player.repeatBoxSoulTowerCnt.Value;

    public static bool IsFull => Counted >= Floors;

    static DB_PlayerGameData Player => DB_PlayerGameData.Ins;

    /// <summary>Opens a full one; before that, tells about it.</summary>
    public static void Press()
    {
        if (IsFull) Open(PrizeAt((decimal)Random.Shared.NextDouble() * 100));
        else PopupManager.instance.Popup(GameScenePopupIndex.SoulBoxInfoPopup);
    }

    /// <param name="drawn">From 0 to 100.</param>
    public static SoulBoxPrize PrizeAt(decimal drawn)
    {
        foreach (var prize in Prizes)
            if ((drawn -= prize.Percent) < 0) return prize;
        return Prizes[^1];
    }

    static void Open(SoulBoxPrize prize)
    {
        DB_Pref.SaveTogether(() =>
        {
            Player.repeatBoxSoulTowerCnt.Value -= Floors;
            var owned = prize.Owned.Value!;
            owned.Amount = Saturating.Sum(owned.Amount, (decimal)prize.Reward.itemCount);
        });
        ZtServerAction.Ins.account_cloud_save_doing(CloudSaveReason.BoxesOpened, false);
        ItemEarnPopup.ShowPopup([prize.Reward]);
        GlobalEventModule.EmitEvent(DataChanged.OnSoulTowerClearChanged);
    }
}
