namespace Tarnwick.Game.Features.Forge;

public enum ForgeState
{
    /// <summary>The anvil is free.</summary>
    Idle,

    /// <summary>An item has been made and comes to light. Nothing can be decided yet.</summary>
    Revealing,

    /// <summary>One or more items wait for the player's word.</summary>
    Waiting,

    /// <summary>It forges by itself.</summary>
    Running,
}

/// <summary>What happens at the forge, for those who show it.</summary>
public enum ForgeMoment
{
    /// <summary>The hammer comes down.</summary>
    Struck,

    /// <summary>The item, or the best of several, lies on the anvil.</summary>
    Appeared,

    /// <summary>Something has been put on.</summary>
    Equipped,

    /// <summary>Items have turned into dust.</summary>
    BrokenDown,

    HammerRose,
    AnvilRose,
    SetChanged,
}
