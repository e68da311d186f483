using Tarnwick.Game.Core;
using Tarnwick.Game.UI;

namespace Tarnwick.Bench;

/// <summary>All places of the hub are lively, over a running fight.</summary>
sealed class DungeonFrames : WindowFrames
{
    const int WarmUp = 300, Frames = 900, Leader = 28;

    DungeonFrames() : base(paintsAtOnce: false)
    {
        ZtGameSetting.Ins.InitGameSettingAtClient();
        var player = DB_PlayerGameData.Ins;
        (player.questGuideNumber.Value, player.stageClearIndex.Value, player.equippedCharacter.Value) = (253, 350, Leader);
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
        if (tab != null) PopupManager.instance.Find(window)!.Find<TabPages>().Show(tab);
        dungeons.Play(WarmUp, static _ => { });
        return Below(.99, dungeons.Play(Frames, static _ => { }));
    }
}
