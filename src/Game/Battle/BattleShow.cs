namespace Tarnwick.Game.Battle;

/// <summary>
/// What the fight wants to be seen and heard. The fight only writes here and never waits for it; whoever shows it
/// keeps a <see cref="ShowReader{T}"/> of each list. Places are in battle units, y upwards.
/// </summary>
public sealed class BattleShow
{
    public static BattleShow Ins => RunningGame.Current.Get<BattleShow>();

    public ShowList<ShownNumber> Numbers { get; } = new(256);
    public ShowList<ShownSpark> Sparks { get; } = new(64);
    public ShowList<ShownGoods> Goods { get; } = new(128);
    public ShowList<ShownEffect> Effects { get; } = new(64);
    public ShowList<ShownShout> Shouts { get; } = new(16);
    public ShowList<ShownCutIn> CutIns { get; } = new(16);
    public ShowList<ShownShake> Shakes { get; } = new(16);
    public ShowList<ShownSound> Sounds { get; } = new(32);

    /// <summary>A run has paid this, and the player is to see it.</summary>
    public event Action<List<ItemEarnDataContainer>>? Paid;

    public void ShowPay(List<ItemEarnDataContainer> goods) => Paid?.Invoke(goods);

    /// <summary>All effects on the heroine end at once; those written after this are new ones.</summary>
    public void ClearHeroine() => Effects.Add(ShownEffect.None);
}
