using Tarnwick.Game.Battle.Stage;
using Tarnwick.Game.Battle.Units;

namespace Tarnwick.Game.UI;

/// <summary>What the keys of the main scene do. Message boxes come first, then windows, then the fight.</summary>
public sealed class GameKeys(MainHud hud, MessageBoxLayer boxes)
{
    public void Take(KeyPress key)
    {
        if (key.Repeated && key.Key is < Key.Left or > Key.Down || boxes.TakeKey(key.Key)) return;
        switch (key.Key)
        {
            case Key.Escape: PopupManager.instance.GoBack(); break;
            case Key.Tab: Press("menu0"); break;
            case >= Key.D0 and <= Key.D9 when !IsRaid: Press($"menu{key.Key - Key.D0}"); break;
            case Key.M: Press("map"); break;
            case Key.B: Press("boss"); break;
            case Key.A: hud.Find<Toggle>("automatic boss").Turn(); break;
            case Key.C: Press("create"); break;
            case Key.Space: Press("quest"); break;
            case Key.Q: TurnTab(-1); break;
            case Key.E: TurnTab(1); break;
        }
    }

    static bool IsRaid => EnemySpawnManager.instance?.dungeonType == DungeonType.WORLD_RAID;

    void Press(string button) => hud.Find<Button>(button).Click();

    static void TurnTab(int by)
    {
        var open = PopupManager.instance.popupGoStack;
        if (open.Count == 0) return;
        if (PopupManager.instance.Find(open[^1])?.Everything().OfType<Tabs>().FirstOrDefault(static tabs => tabs.IsLive) is { } tabs) tabs.Chosen += by;
    }
}
