namespace Tarnwick.Game.Battle;

// What windows and talks share through the hub.
public sealed partial class GameManager
{
    /// <summary>The talk that the player is having, if any.</summary>
    public UI_NpcPopUp? npcPopup => UI_NpcPopUp.Current;
}
