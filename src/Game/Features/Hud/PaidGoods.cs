using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Hud;

/// <summary>What a quest pays flies to where it is seen or spent.</summary>
static class PaidGoods
{
    const int MostPieces = 10;

    public static void Fly(Node screen, Node from, GoodsAmount paid)
    {
        var goal = screen.Find<Node>(PlaceOf(paid.Kind));
        GoodsMoveEffect.instance?.PlayEffect(GoodsKind.Of(paid.Kind).Icon, from, goal, (int)Math.Min(paid.Count, MostPieces));
    }

    static string PlaceOf(GoodsType kind) => kind switch
    {
        GoodsType.Gold or GoodsType.Diamond or GoodsType.EnchantStone => $"{kind}",
        GoodsType.Experience => "level",
        GoodsType.EquipMaterial => "material",
        GoodsType.HeroCoin => "menu2",
        GoodsType.CharacterTicket or GoodsType.WeaponTicket or GoodsType.AccessoryTicket or GoodsType.SkillTicket => "menu4",
        GoodsType.SoulKey or GoodsType.GoldKey or GoodsType.MineKey or GoodsType.LandOfTrialsKey => "menu5",
        _ => "menu1",
    };
}
