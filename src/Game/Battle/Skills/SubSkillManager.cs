using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle.Skills;

/// <summary>The timed buffs that the skills of the leader and of her supporters give; there is none outside the main scene.</summary>
public sealed class SubSkillManager : Node
{
    public static SubSkillManager? instance => RunningGame.Current.Find<SubSkillManager>();

    /// <summary>Gives a buff for a time. It takes the place of what this slot held.</summary>
    public void SubSkillDataSet(int buffIndex, float buffDuration, BuffTypes type, float buffValue, bool isMultiply) { }

    /// <summary>Ends what the leader's skills gave, or what those of her supporters did.</summary>
    public void RemoveBuff(bool isMainCharacter) { }

    public void RemoveAllBuff() { }

    protected override void OnWake() => RunningGame.Current.Put(this);

    protected override void OnDestroyed() => RunningGame.Current.Remove(this);
}
