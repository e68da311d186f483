namespace Tarnwick.Game.Battle.Units;

// Weapons 24 to 27 and ring 27 have an effect of their own.
public sealed partial class Player
{
    /// <summary>Ends those that a new stage ends.</summary>
    public void RemoveAllEquipSkill() { }
}
