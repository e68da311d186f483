namespace Tarnwick.Game.Battle;

// Her supporters on the field.
public sealed partial class Player
{
    SubAttack[]? _subAttacks;

    /// <summary>One for each supporter's place in the party.</summary>
    public IReadOnlyList<SubAttack> subAttacks => Supporters;

    SubAttack[] Supporters => _subAttacks ??= [new(this, 0), new(this, 1), new(this, 2), new(this, 3)];

    partial void SendSupporter(int slot, int character, int aimPoint) => Supporters[slot].Init(character, aimPoint);

    void StepSupporters()
    {
        foreach (var supporter in Supporters) supporter.Step(StepSeconds);
    }

    /// <summary>Takes those who are out off the field at once, without their strike.</summary>
    void RecallSupporters()
    {
        foreach (var supporter in Supporters) supporter.Recall();
    }
}
