namespace Tarnwick.Game.Core;

/// <summary>Goods that only one class or one team uses.</summary>
public static class OwnGoods
{
    public static GoodsType SealStone(this CharacterClass kind) => GoodsType.WarriorStone + (int)kind;

    public static GoodsType Coin(this CharacterTeam team) => GoodsType.ForestCoin + (int)team;
}
