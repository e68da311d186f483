using Tarnwick.Game.Core;
using Tarnwick.Game.UI;

namespace Tarnwick.Bench;

/// <summary>All places of the hub are lively, over a running fight.</summary>
sealed class DungeonFrames : WindowFrames
{
    const int WarmUp = 300, Frames = 900, Leader = 28, SecondsOfDay = 86400;

    /// <summary>The party of the team whose day it is.</summary>
    static readonly int[] Team = [60, 44, 40, 34, 24];

    DungeonFrames() : base(paintsAtOnce: false)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        var player = DB_PlayerGameData.Ins;
        (player.questGuideNumber.Value, player.stageClearIndex.Value, player.equippedCharacter.Value) = (253, 350, Leader);
        for (int place = 0; place < Team.Length; place++) player.forestFormingArr[place].Value = player.worldRaidFormingArr[place].Value = Team[place];
        Today.Ins.worldraidTwoWeek = RaidBoss.Round[0].Number;
        Today.Ins.EndsIn(ResetPeriod.TwoWeeks, SecondsOfDay);
        StartFight();
        Frame();
    }

    /// <summary>Milliseconds that 99 of 100 frames stay below.</summary>
    /// <param name="tab">Of the hub, if it is that.</param>
    public static double Measure(GameScenePopupIndex window, string? tab = null)
    {
        using var dungeons = new DungeonFrames();
        PopupManager.instance.Popup(window);
        dungeons.Frame();
        if (tab != null) PopupManager.instance.Find(window).Find<TabPages>().Show(tab);
        dungeons.Play(WarmUp, static _ => { });
        return Below(.99, dungeons.Play(Frames, static _ => { }));
    }
}
