using Tarnwick.Art.Places;

namespace Tarnwick.Game.Features.Fight;

/// <summary>The film of a kind of goods in the air, how large it is, and the icon of its line among what was just earned.</summary>
/// <param name="ShowsLineAlways">Also when it is only a show.</param>
readonly record struct GoodsLook(string Film, string Icon, float Size = 1, bool ShowsLineAlways = false)
{
    static readonly Dictionary<GoodsType, string> Films = new()
    {
        [GoodsType.Gold] = "Prefabs/CoinEffect",
        [GoodsType.EnchantStone] = "Prefabs/EnchantStoneEffect",
        [GoodsType.HeroCoin] = "Prefabs/HeroCoinEffect",
        [GoodsType.ClassStone] = "Prefabs/StoneEffect",
        [GoodsType.Diamond] = "Prefabs/DiamondEffect",
        [GoodsType.Dice] = "Prefabs/DiceEffect",
        [GoodsType.TreeStone] = "Prefabs/GoodsEffect_Tree",
        [GoodsType.PuriSoul] = "Prefabs/GoodsEffect",
        [GoodsType.FightMoney] = "Prefabs/GoodsEffect_Fight",
        [GoodsType.SlateStone] = "Prefabs/GoodsEffect_Slate",
        [GoodsType.OrbSoul] = "Prefabs/GoodsEffect_orb",
        [GoodsType.EquipMaterial] = "Prefabs/OrihalconEffect",
        [GoodsType.RotationGoods] = "Prefabs/EventEffect",
        [GoodsType.ForestCoin] = "Prefabs/GoodsEffect_0",
        [GoodsType.EastCoin] = "Prefabs/GoodsEffect_1",
        [GoodsType.SouthCoin] = "Prefabs/GoodsEffect_2",
        [GoodsType.MercenaryCoin] = "Prefabs/GoodsEffect_3",
        [GoodsType.EmpireCoin] = "Prefabs/GoodsEffect_4",
        [GoodsType.OtherworldCoin] = "Prefabs/GoodsEffect_5",
    };

    /// <summary>Goods without a film of their own fly as their icon.</summary>
    /// <param name="chapter">Whose essence it is.</param>
    public static GoodsLook Of(GoodsType type, int chapter)
    {
        if (type == GoodsType.Dungeonflag)
        {
            string flag = PlacePictures.FlagOf(chapter - 1);
            return new(flag, flag, .8f);
        }
        string icon = GoodsKind.Of(type).Icon, film = Films.GetValueOrDefault(type, icon);
        return type == GoodsType.Dice ? new(film, icon, 1.25f, ShowsLineAlways: true) : new(film, icon);
    }
}
