/*
 * Rolls the rare drops of a kill: essence of the stage's chapter, class weapons, class accessories
 * and their stones. DropRare makes a separate roll for each, so one kill can bring several of them
 * or none. ClassDrop turns the stage into the kinds and stones that can drop, while the amount of
 * essence comes from the player's stats.
 */
using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

// Monster essence and class gear.
sealed partial class KillRewards
{
    /// <summary>Draws of one in ten thousand.</summary>
    const int Draws = 10_000;

    const int FullEssenceLevel = 10, MostEssence = 2_000_000_000;

    /// <summary>How many kinds of class gear drop from a stage on, and how many stones to reinforce them.</summary>
    static readonly (int FromStage, int Kinds, int Stones)[] ClassDrops =
        [(7800, 17, 10), (6500, 17, 9), (5200, 16, 6), (3900, 12, 4), (2600, 8, 2), (1300, 4, 1)];

    public void DropRare(Enemy enemy)
    {
        DropEssence(enemy);
        var hub = GameManager.instance;
        if (hub.OpenClassWeapon) DropClassGear(_player.classWeaponList);
        if (hub.OpenClassAccessory) DropClassGear(_player.classAccessoryList);
        if (hub.OpenClassWeapon || hub.OpenClassAccessory) DropStones();
    }

    void DropEssence(Enemy enemy)
    {
        if (_random.Whole(1, Draws + 1) > 100) return;
        // Stage 99 still belongs to chapter 1, stage 100 to chapter 2.
        int chapter = Stage / 100 + 1;
        if (!_player.essenceLevel.Has(chapter)) return;
        var owned = _player.vardolinItemCount[chapter];
        if (_player.essenceLevel[chapter].Value >= FullEssenceLevel || owned.Value >= MostEssence) return;
        var stats = PlayerStatManager.statData;
        // Cut to the room left under int.MaxValue: with 1,999,999,999 owned, at most 147,483,648
        // are added.
        int amount = (int)Math.Min(stats.GetEarnItem() * 10 * stats.GetVardolinItem(), int.MaxValue - owned.Value);
        owned.Value += amount;
        GlobalEventModule.EmitEvent(DataChanged.OnEssenceChanged);
        _show.Goods.Add(new(GoodsType.Dungeonflag, amount, 1, enemy.X, enemy.Y, IsGained: true, chapter));
        if (EnergySaving.isSaving) EnergySaving.getEssenceGoods += amount;
    }

    void DropClassGear(DB_PrefInt[] gear)
    {
        // 50 draws of 10,000 win, half a percent. Below stage 1300 the drop is the default with no
        // kinds, so nothing is given.
        if (_random.Whole(1, Draws + 1) > 50 || ClassDrop() is not { Kinds: > 0 } drop) return;
        gear[_random.Whole(0, drop.Kinds)].Value++;
        GlobalEventModule.EmitEvent(DataChanged.OnClassEquipChanged);
    }

    void DropStones()
    {
        if (_random.Whole(1, Draws + 1) > 500) return;
        GoodsKind.Of(GoodsType.ClassEquipReinforce).Add(ClassDrop().Stones);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
    }

    (int FromStage, int Kinds, int Stones) ClassDrop()
    {
        // The rows must run from the highest stage down, since the first match wins: stage 4000
        // gets 12 kinds and 4 stones.
        foreach (var drop in ClassDrops)
            if (Stage >= drop.FromStage) return drop;
        return default;
    }
}
