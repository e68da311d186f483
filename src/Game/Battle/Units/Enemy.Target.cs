using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

// The chests, rocks and dummies that pay for each hit and refill instead of dying.
public sealed partial class Enemy
{
    const int ColorSteps = 5, IconsOfRefill = 10;

    void Pay(int hits, PlayerStatData stats)
    {
        int cleared = _player.stageClearIndex.Value, help = HelpOfRank();
        var settings = ZtGameSetting.Ins;
        if (spawner.dungeonType == DungeonType.TREASURE_ISLAND)
        {
            decimal gold = Saturating.Product(KillPay.Gold(cleared), help * 8 * Saturating.Of(settings.f_gold_dungeon_item) * hits);
            TreasureForestUI.earnGold = Saturating.Sum(TreasureForestUI.earnGold, gold);
            Pop(GoodsType.Gold, 2);
            return;
        }
        long amount = (long)(stats.GetEarnItem() * (cleared * 3 + 10)) * hits * help;
        if (spawner.dungeonType == DungeonType.MINE)
        {
            MineUI.earnEnchantStone += (long)(settings.f_enchant_dungeon_item * (amount / 3));
            Pop(GoodsType.EnchantStone, 1);
        }
        else
        {
            LandOfTrialsUI.earnHeroCoin += (long)(settings.f_hero_dungeon_item * (amount / 5));
            Pop(GoodsType.HeroCoin, 1);
        }
    }

    /// <summary>Commoner leaders reach fewer hits; each of theirs pays more.</summary>
    static int HelpOfRank() => CharacterInfoManager.instance.Leader.characterRank switch
    {
        CharacterRank.UR => 1,
        CharacterRank.SR => 2,
        _ => 3,
    };

    void Refill()
    {
        maxHp += hpColorStep * 10 + 10;
        hp = maxHp;
        hpColorStep = hpColorStep % ColorSteps + 1;
        switch (spawner.dungeonType)
        {
            case DungeonType.TREASURE_ISLAND:
                Pop(GoodsType.Gold, IconsOfRefill);
                _show.Shakes.Add(new(.3f, .5f));
                break;
            case DungeonType.MINE:
                Pop(GoodsType.EnchantStone, IconsOfRefill);
                break;
            default:
                Pop(GoodsType.HeroCoin, IconsOfRefill);
                break;
        }
    }

    /// <summary>Icons that only show; what they stand for is paid elsewhere or not at all.</summary>
    void Pop(GoodsType kind, int icons, decimal amount = 0) =>
        _show.Goods.Add(new(kind, amount, icons, X, Y, IsGained: false));
}
