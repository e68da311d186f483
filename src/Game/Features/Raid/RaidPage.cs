using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Features.Raid;

/// <summary>The raid's page in the hub: whose season it is, how long that lasts, and who comes next.</summary>
sealed class RaidPage : Column
{
    public RaidPage()
    {
        (Fills, Gap, Items, Pad) = (true, 14, Align.Stretch, new(0, 10, 0, 0));
        BossCard[] cards = [.. RaidBoss.Round.Select(static boss => new BossCard(boss, 200, Open, leads: true))];
        Content = cards;
        this.Follows([.. DB_PlayerGameData.Ins.worldRaidRecords, DataChanged.OnAttendance, DataChanged.OnLanguageChanged], () => Array.ForEach(cards, static card => card.Write()));

        static void Open(RaidBoss boss) => PopupManager.instance.Popup(GameScenePopupIndex.WorldRaidTabView);
    }
}
