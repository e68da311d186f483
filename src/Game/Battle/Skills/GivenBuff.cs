using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

/// <summary>A buff in force; whoever gave it ends it.</summary>
readonly record struct GivenBuff(BuffTypes Kind, bool Multiplies, int Id)
{
    public static GivenBuff Give(BuffTypes kind, bool multiplies, float value)
    {
        var buffs = PlayerStatBuffManager.instance;
        return new(kind, multiplies, multiplies ? buffs.AddBuff(kind, value) : buffs.AddBuff_Plus(kind, value));
    }

    public void End()
    {
        var buffs = PlayerStatBuffManager.instance;
        if (Multiplies) buffs.RemoveBuff(Kind, Id);
        else buffs.RemoveBuff_Plus(Kind, Id);
    }
}
