namespace Tarnwick.Game.Stats;

/// <summary>
/// Changes of the player's stats that last a while. Multiplying buffs count in a stat's multiplier, adding ones (…_Plus)
/// on its final value. Whoever adds a buff keeps its id and removes it again.
/// </summary>
public sealed partial class PlayerStatBuffManager
{
    readonly BuffList _multiplying = new(), _adding = new();

    public static PlayerStatBuffManager instance => RunningGame.Current.Get<PlayerStatBuffManager>();

    public int AddBuff(BuffTypes buffType, float buffValue) => _multiplying.Add(buffType, buffValue);
    public void RemoveBuff(BuffTypes buffType, int buffId) => _multiplying.Remove(buffType, buffId);
    public float GetBuffValue(BuffTypes buffType) => _multiplying.Sum(buffType);
    public void ClearBuff() => _multiplying.Clear();

    public int AddBuff_Plus(BuffTypes buffType, float buffValue) => _adding.Add(buffType, buffValue);
    public void RemoveBuff_Plus(BuffTypes buffType, int buffId) => _adding.Remove(buffType, buffId);
    public float GetBuffValue_Plus(BuffTypes buffType) => _adding.Sum(buffType);
    public void ClearBuff_Plus() => _adding.Clear();
}
