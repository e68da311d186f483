namespace Tarnwick.Game.Battle;

// The chests, rocks and dummies that refill instead of dying.
public sealed partial class Enemy
{
    const int ColorSteps = 5;

    void Refill(BattleMode mode)
    {
        maxHp += hpColorStep * 10 + 10;
        hp = maxHp;
        hpColorStep = hpColorStep % ColorSteps + 1;
        mode.Refilled(this);
    }

    /// <summary>Icons that only show; what they stand for is paid elsewhere or not at all.</summary>
    internal void Pop(GoodsType kind, int icons, decimal amount = 0) =>
        _show.Goods.Add(new(kind, amount, icons, X, Y, IsGained: false));
}
