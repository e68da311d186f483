using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>The timed buffs that the skills of the leader and of her supporters give; there is none outside the main scene.</summary>
public sealed class SubSkillManager : Node
{
    const int Slots = 19;

    readonly (GivenBuff Buff, float Left)?[] _slots = new (GivenBuff, float)?[Slots];

    public static SubSkillManager? instance => RunningGame.Current.Find<SubSkillManager>();

    /// <summary>Gives a buff for a time, in place of what this slot held.</summary>
    public void SubSkillDataSet(int buffIndex, float buffDuration, BuffTypes type, float buffValue, bool isMultiply)
    {
        End(buffIndex);
        _slots[buffIndex] = (GivenBuff.Give(type, isMultiply, buffValue), buffDuration);
    }

    /// <summary>Ends what the leader's skills gave, or what those of her supporters did.</summary>
    public void RemoveBuff(bool isMainCharacter)
    {
        for (int slot = 0; slot < Slots; slot++)
            if (IsLeaders(slot) == isMainCharacter) End(slot);
    }

    public void RemoveAllBuff()
    {
        for (int slot = 0; slot < Slots; slot++) End(slot);
        GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
    }

    protected override void OnWake() => RunningGame.Current.Put(this);

    protected override void OnDestroyed() => RunningGame.Current.Remove(this);

    protected override void OnFrame()
    {
        float passed = Scene.Clock.Delta;
        for (int slot = 0; slot < Slots; slot++)
        {
            if (_slots[slot] is not var (buff, left)) continue;
            left -= passed;
            if (left > 0) _slots[slot] = (buff, left);
            else End(slot);
        }
    }

    static bool IsLeaders(int slot) => slot is < 3 or >= 7 and <= 9 or 18;

    void End(int slot)
    {
        if (_slots[slot] is var (buff, _)) buff.End();
        _slots[slot] = null;
    }
}
