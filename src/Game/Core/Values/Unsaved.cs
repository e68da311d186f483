namespace Tarnwick.Game.Core;

public sealed partial class DB_PlayerGameData
{
    /// <summary>What the player ticked on the terms screen, for the notification options to take over.</summary>
    public bool startIsNotice, startIsNight;

    public int mailCount;
}
