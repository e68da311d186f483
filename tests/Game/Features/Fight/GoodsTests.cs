/*
 * Follows goods from the moment they are dropped until they reach their counter. The first two
 * tests add drops to BattleShow during a toughened fight and watch the number in GoodsLayer and
 * the Earned event of the view; the third flies GoodsMoveEffect between plain nodes without a
 * fight.
 */
using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fight;

public class GoodsTests
{
    [Fact]
    public void Goods_fly_to_their_counters_and_tell_of_what_was_gained()
    {
        using var fight = new FightOnScreen();
        fight.Toughen();
        var told = new List<(string, decimal)>();
        fight.View!.Earned += (icon, amount) => told.Add((icon, amount));
        BattleShow.Ins.Goods.Add(new(GoodsType.Gold, 100, 2, 0, 0, IsGained: true));
        BattleShow.Ins.Goods.Add(new(GoodsType.Gold, 7, 1, 0, 0, IsGained: false));
        BattleShow.Ins.Goods.Add(new(GoodsType.Dice, 5, 1, 0, 0, IsGained: false));
        fight.Run(.4);
        // Two, one and one pieces are on their way, and none has landed, so nothing is told yet.
        Assert.Equal(4, fight.Find<GoodsLayer>().Count);
        Assert.Empty(told);
        fight.Run(3.5);
        Assert.Equal(0, fight.Find<GoodsLayer>().Count);
        // The 100 gold is split over its two pieces, 50 each, and the 7 gold that wasn't gained is
        // not told. Sorting makes the order of arrival irrelevant.
        Assert.Equal([("abilityDice", 5), ("coin", 50), ("coin", 50)], told.Order());
    }

    [Fact]
    public void At_most_fifty_are_in_the_air_and_none_where_the_player_wants_none()
    {
        using var fight = new FightOnScreen();
        fight.Toughen();
        for (int i = 0; i < 30; i++) BattleShow.Ins.Goods.Add(new(GoodsType.Gold, 1, 2, 0, 0, IsGained: true));
        fight.Run(.1);
        Assert.Equal(GoodsLayer.Most, fight.Find<GoodsLayer>().Count);
        // Lets the first swarm land before the handler is added, or its amounts would be counted
        // in as well.
        fight.Run(4);

        decimal told = 0;
        fight.View!.Earned += (_, amount) => told += amount;
        DB_PlayerGameData.Ins.playGoodsEffect.Value = false;
        BattleShow.Ins.Goods.Add(new(GoodsType.Gold, 100, 2, 0, 0, IsGained: true));
        fight.Run(.1);
        // Without flight the whole amount is told at once instead of piece by piece.
        Assert.Equal((0, 100m), (fight.Find<GoodsLayer>().Count, told));
    }

    [Fact]
    public void Goods_fly_side_by_side_and_a_new_swarm_ends_the_sending_of_the_last_one_to_its_counter()
    {
        using var game = new HeadlessGame();
        var effect = new GoodsMoveEffect();
        Node from = new() { Width = 10, Height = 10 }, to = new() { Width = 10, Height = 10, X = 500 }, other = new() { Width = 10, Height = 10, X = 900 };
        game.Game.Load(new Node { Fills = true, Content = [from, to, other, effect] });
        effect.PlayEffect("diamond", from, to);
        game.Run(.2);
        // Without a number given, a swarm has twelve pieces. Later swarms add to those still in
        // flight: 12 + 3 = 15, then two more of three make 21.
        Assert.Equal(12, effect.Count);
        effect.PlayEffect("diamond", from, to, 3);
        game.Run(.2);
        Assert.Equal(15, effect.Count);
        effect.PlayEffect("diamond", from, to, 3);
        effect.PlayEffect("coin", from, other, 3);
        game.Run(.1);
        Assert.Equal(21, effect.Count);
        game.Run(1);
        // The counter must be back at its normal size even though several swarms went to it in
        // quick succession.
        Assert.Equal((0, 1f), (effect.Count, to.ScaleX));
    }
}
