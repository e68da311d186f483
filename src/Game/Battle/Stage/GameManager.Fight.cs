namespace Tarnwick.Game.Battle;

/// <summary>What the fight reads from the hub and leaves there.</summary>
public sealed partial class GameManager
{
    /// <summary>A stage change is under way: the heroine holds her fire.</summary>
    public bool isStageChange { get; set; }

    /// <summary>One minute of kills is being counted; <see cref="timer"/> is how much of it has passed.</summary>
    public bool isStageAvgCheck { get; set; }
    public float timer { get; set; }

    /// <summary>The raid has begun: its hits count.</summary>
    public bool doneResetWorldRaid { get; set; }

    /// <summary>The damage dealt by shots and by skills.</summary>
    public decimal normalDamageNum { get; set; }
    public decimal skillDamageNum { get; set; }

    /// <summary>Counts them anew, as each challenged boss does.</summary>
    public void ResetNum() => normalDamageNum = skillDamageNum = 0;

    /// <summary>Class gear has been opened, and drops.</summary>
    public bool OpenClassWeapon { get; set; }
    public bool OpenClassAccessory { get; set; }

    /// <summary>Tells that her range is too short for this place, and marks the two classes that reach far.</summary>
    public HudItem needRandgeTextGo { get; } = new();
    public HudItem[] recommandClassGos { get; } = [new(), new()];

    public HudItem bossBtn { get; } = new();
    public HudItem exitBtn { get; } = new();
    public HudItem autoBossBtn { get; } = new();

    /// <summary>What progress opens, by its number.</summary>
    public HudItem[] unlockMenuGoArr { get; } = [.. Enumerable.Range(0, Openings.MenuPlaces).Select(static _ => new HudItem())];
}
