using Tarnwick.Game.Battle.Skills;

namespace Tarnwick.Game.Battle.Units;

// Her supporters on the field.
public sealed partial class Player
{
    /// <summary>One for each supporter's place in the party.</summary>
    public IReadOnlyList<SubAttack> subAttacks { get; } = [new(), new(), new(), new()];

    /// <summary>Lets those who are out go on; called in each step of the fight.</summary>
    internal void StepSupporters() { }

    /// <summary>Takes those who are out off the field at once, without their strike.</summary>
    internal void RecallSupporters() { }
}
