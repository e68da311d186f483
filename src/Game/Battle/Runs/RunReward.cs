namespace Tarnwick.Game.Battle;

/// <summary>What shows after a run: the window of its mode, and above it what the player has already been paid.</summary>
readonly record struct RunReward(GameScenePopupIndex? Window, List<ItemEarnDataContainer> Goods)
{
    public void Show()
    {
        if (Window is { } window && !GuideHand.HasArrived) PopupManager.instance.PopupByItself(window);
        BattleShow.Ins.ShowPay(Goods);
    }
}
