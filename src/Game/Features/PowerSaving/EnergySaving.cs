namespace Tarnwick.Game.Features.PowerSaving;

/// <summary>What the power-saving panel sums up while it is open. So far no panel opens.</summary>
public sealed partial class EnergySaving
{
    static EnergySaving Ins => RunningGame.Current.Get<EnergySaving>();

    bool _saves;
    decimal _gold, _enchantStone, _dice, _eventGoods, _essence;

    public static bool isSaving { get => Ins._saves; set => Ins._saves = value; }
    public static decimal getGold { get => Ins._gold; set => Ins._gold = value; }
    public static decimal getEnchant { get => Ins._enchantStone; set => Ins._enchantStone = value; }
    public static decimal getDice { get => Ins._dice; set => Ins._dice = value; }
    public static decimal getEvtGoods { get => Ins._eventGoods; set => Ins._eventGoods = value; }
    public static decimal getEssenceGoods { get => Ins._essence; set => Ins._essence = value; }
}
