/*
 * Pays for one kill: Pay rolls the chance drops one by one, then PayCoins gives the certain gold,
 * stones, hero coins and experience. Most goods go through Gain, which adds them to what the
 * player owns and queues icons where the enemy stands. Gain itself emits no event, so PayCoins
 * comes last and announces the changed goods once for the whole kill. While EnergySaving is on,
 * some gains are also added to its own sums.
 */
using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

/// <summary>What a kill pays and drops in the campaign. It is the player's at once; icons only show it.</summary>
sealed partial class KillRewards
{
    /// <summary>Draws of percent reach a little beyond a hundred.</summary>
    const float Percent = 100.01f;

    const int TeamCoinsFrom = 401, Teams = 6;

    readonly DB_PlayerGameData _player = DB_PlayerGameData.Ins;
    readonly ZtGameSetting _settings = ZtGameSetting.Ins;
    readonly BattleRandom _random = BattleRandom.Ins;
    readonly BattleShow _show = BattleShow.Ins;

    /// <summary>How much of the forge's material enemies drop in a day.</summary>
    public static int EquipMaterialOfDay => DB_PlayerGameData.Ins.stageClearIndex.Value / 100 * 10 + 30;

    int Stage => _player.currentStageIndex.Value;

    /// <summary>The pay of every kill, and what comes with it now and then.</summary>
    public void Pay(Enemy enemy)
    {
        var stats = PlayerStatManager.statData;
        DropWorldMaterial(enemy, stats);
        DropEquipMaterial(enemy);
        if (_random.Between(0, Percent) < _settings.f_dice_percent)
        {
            Gain(enemy, GoodsType.Dice);
            if (EnergySaving.isSaving) EnergySaving.getDice++;
        }
        if (_random.Between(0, Percent) < _settings.f_event_goods_percent)
        {
            Gain(enemy, GoodsType.RotationGoods);
            if (EnergySaving.isSaving) EnergySaving.getEvtGoods++;
        }
        DropTeamCoin();
        PayCoins(enemy, (int)(stats.GetEarnItem() * (Stage + 10)));
    }

    void PayCoins(Enemy enemy, int stones)
    {
        int times = enemy.isElite ? 3 : 1;
        decimal gold = Saturating.Product(KillPay.Gold(Stage), times);
        // Multiplied as long, so that an elite's threefold pay is capped instead of wrapping:
        // 1,000,000,000 stones become 2,147,483,647.
        stones = (int)Math.Min((long)stones * times, int.MaxValue);
        Gain(enemy, GoodsType.Gold, gold, icons: 2);
        Gain(enemy, GoodsType.EnchantStone, stones, icons: 2);
        Gain(enemy, GoodsType.HeroCoin, stones, icons: 2);
        _player.playerExp.Value = Saturating.Sum(_player.playerExp.Value, Saturating.Product(KillPay.Exp(Stage), times));
        if (EnergySaving.isSaving)
        {
            EnergySaving.getGold = Saturating.Sum(EnergySaving.getGold, gold);
            EnergySaving.getEnchant += stones;
        }
        GlobalEventModule.EmitEvent(DataChanged.OnExpChanged);
        GlobalEventModule.EmitEvent(DataChanged.OnGoodsChanged);
    }

    void DropWorldMaterial(Enemy enemy, PlayerStatData stats)
    {
        if (WorldGrowth.OfStage(Stage) is not { } growth) return;
        if (_random.Between(0, Percent) >= growth.ChanceAt(Stage) * stats.GetGrowthItem()) return;
        // Asked only after a won roll; a refused drop is neither counted nor paid.
        if (!growth.CanDrop) return;
        growth.CountDrop();
        Gain(enemy, growth.Material);
    }

    /// <summary>The nearer today's limit, the rarer.</summary>
    void DropEquipMaterial(Enemy enemy)
    {
        // The limit grows by 10 with each full hundred of stageClearIndex: 250 gives 2 * 10 + 30 =
        // 50.
        int limit = EquipMaterialOfDay, today = _player.dailyMaterialNum.Value;
        if (today >= limit) return;
        // The weight is out of 100,000. With a limit of 50, a count of 20 is a share of .4 and
        // weighs 5000, or 5 percent; at 21 it falls to 1000, or 1 percent.
        int weight = ((float)today / limit) switch
        {
            < 0 => 0,
            <= .4f => 5000,
            <= .6f => 1000,
            <= .9f => 50,
            <= .95f => 25,
            _ => 1,
        };
        if (_player.equipMaterialDropUp.Value == 1) weight *= 2;
        // The draw starts at 1, so a weight of 0 can't win.
        if (_random.Whole(1, 100_001) > weight) return;
        _player.dailyMaterialNum.Value++;
        Gain(enemy, GoodsType.EquipMaterial);
    }

    void DropTeamCoin()
    {
        if (Stage < TeamCoinsFrom || _random.Between(0, Percent) >= 1) return;
        // Added without Gain, so no icon shows this coin, and it needs the event of its own below.
        GoodsKind.Of(((CharacterTeam)_random.Whole(0, Teams)).Coin()).Add(1);
        GlobalEventModule.EmitEvent(DataChanged.OnTeamReinforceChanged);
    }

    void Gain(Enemy enemy, GoodsType kind, decimal amount = 1, int icons = 1)
    {
        GoodsKind.Of(kind).Add(amount);
        _show.Goods.Add(new(kind, amount, icons, enemy.X, enemy.Y, IsGained: true));
    }
}
