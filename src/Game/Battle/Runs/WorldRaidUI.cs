namespace Tarnwick.Game.Battle;

/// <summary>The world raid's battle. So far it only knows which boss is fought.</summary>
public sealed partial class WorldRaidUI
{
    /// <summary>1 to 6, and 0 before the first raid.</summary>
    public static int currentRaidType
    {
        get => RunningGame.Current.Get<RaidChoice>().Type;
        set => RunningGame.Current.Get<RaidChoice>().Type = value;
    }

    sealed class RaidChoice
    {
        public int Type { get; set; }
    }
}
