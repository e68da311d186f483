using Tarnwick.Game.UI;

namespace Tarnwick.Game.Battle;

// What windows and talks share through the hub.
public sealed partial class GameManager
{
    /// <summary>The talk that the player is having, if any.</summary>
    public UI_NpcPopUp? npcPopup => UI_NpcPopUp.Current;

    /// <summary>False while a summon is revealed: it can't be left or begun anew.</summary>
    public bool canExitSummonPopup { get; set; } = true;
    public bool canExitSummonSkillPopup { get; set; } = true;
}
