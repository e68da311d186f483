using Tarnwick.Game.Battle;
using Tarnwick.Game.UI;

namespace Tarnwick.Game.Features.Fight;

/// <summary>The film of a kind of goods in the air, how large it is, and the icon of its line among what was just earned.</summary>
/// <param name="Icon">Null where it adds no line.</param>
/// <param name="ShowsLineAlways">Also when it is only a show.</param>
sealed record GoodsLook(string Film, string? Icon = null, float Size = 1, bool ShowsLineAlways = false)
{
    const string Flag = "BX_ui_dungeon_flag_";

    static readonly Dictionary<DropKind, GoodsLook> Looks = new()
    {
        [DropKind.Coin] = new("Prefabs/CoinEffect", "coin"),
        [DropKind.EnchantStone] = new("Prefabs/EnchantStoneEffect", "enchantStone"),
        [DropKind.HeroCoin] = new("Prefabs/HeroCoinEffect", "heroCoin"),
        [DropKind.Stone] = new("Prefabs/StoneEffect"),
        [DropKind.Diamond] = new("Prefabs/DiamondEffect"),
        [DropKind.Dice] = new("Prefabs/DiceEffect", "abilityDice", 1.25f, ShowsLineAlways: true),
        [DropKind.TreeStone] = new("Prefabs/GoodsEffect_Tree", "treeStone"),
        [DropKind.PurificationSoul] = new("Prefabs/GoodsEffect", "puriSoul"),
        [DropKind.FightMoney] = new("Prefabs/GoodsEffect_Fight", "fightSoul"),
        [DropKind.SlateStone] = new("Prefabs/GoodsEffect_Slate", "slateStone"),
        [DropKind.OrbSoul] = new("Prefabs/GoodsEffect_orb", "orbSoul"),
        [DropKind.EquipMaterial] = new("Prefabs/OrihalconEffect", "EquipMaterial"),
    };

    /// <param name="number">Which team or which chapter, where a kind has several looks.</param>
    public static GoodsLook Of(DropKind kind, int number) => kind switch
    {
        DropKind.TeamCoin => new($"Prefabs/GoodsEffect_{number}"),
        DropKind.Skein => new($"BX_tailoring_sign_0{number + 1}", $"BX_tailoring_sign_0{number + 1}"),
        DropKind.EventGoods => new("Prefabs/EventEffect", GoodsKind.Of(GoodsType.RotationGoods).Icon),
        DropKind.Essence => new(Flag + number, Flag + number, .8f),
        _ => Looks.GetValueOrDefault(kind) ?? Looks[DropKind.PurificationSoul],
    };
}
