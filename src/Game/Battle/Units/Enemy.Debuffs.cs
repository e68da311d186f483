/*
 * Cut lowers a value at once and notes the amount with its end time; EndDebuffs adds back what has
 * run out.
 */
namespace Tarnwick.Game.Battle;

// Timed cuts of armor and evasion. Each gives back what it took, so they may end in any order.
public sealed partial class Enemy
{
    const double DebuffSeconds = 5;

    readonly List<(int Type, float Taken, double Until)> _debuffs = [];

    internal void Cut(int type, float value)
    {
        if (type is not (EnemyDebuff.Armor or EnemyDebuff.Evasion)) return;
        float before = type == EnemyDebuff.Armor ? armor : evasion;
        // The value is the share that stays: armor 200 cut by 0.7 loses 60, and a second such cut
        // takes 42 of the remaining 140.
        float taken = before - before * value;
        _debuffs.Add((type, taken, spawner.Time + DebuffSeconds));
        GiveBack(type, -taken);
    }

    internal void EndDebuffs()
    {
        // Backwards, since RemoveAt shifts the later entries.
        for (int i = _debuffs.Count - 1; i >= 0; i--)
        {
            var (type, taken, until) = _debuffs[i];
            if (spawner.Time < until - 1e-6) continue;
            _debuffs.RemoveAt(i);
            GiveBack(type, taken);
        }
    }

    void GiveBack(int type, float taken)
    {
        if (type == EnemyDebuff.Armor) armor += taken;
        else evasion += taken;
    }
}
