namespace Tarnwick.Game.UI;

/// <summary>The window of received goods. So far it only keeps what it should show.</summary>
public sealed partial class ItemEarnPopup
{
    List<ItemEarnDataContainer> _shown = [];

    public static List<ItemEarnDataContainer> itemEarnDataList => RunningGame.Current.Get<ItemEarnPopup>()._shown;

    /// <summary>Shows what was already paid.</summary>
    public static void ShowPopup(List<ItemEarnDataContainer> dataList) => RunningGame.Current.Get<ItemEarnPopup>()._shown = dataList;
}
