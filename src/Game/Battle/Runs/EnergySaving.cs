namespace Tarnwick.Game.Battle;

/// <summary>Begins and ends power saving, and sums up what the fight has earned since it began.</summary>
public sealed class EnergySaving
{
    const int LowSpec = 3;

    bool _saves;
    decimal _gold, _enchantStone, _dice, _eventGoods, _essence;

    public static bool isSaving { get => Ins._saves; set => Ins._saves = value; }
    public static decimal getGold { get => Ins._gold; set => Ins._gold = value; }
    public static decimal getEnchant { get => Ins._enchantStone; set => Ins._enchantStone = value; }
    public static decimal getDice { get => Ins._dice; set => Ins._dice = value; }
    public static decimal getEvtGoods { get => Ins._eventGoods; set => Ins._eventGoods = value; }
    public static decimal getEssenceGoods { get => Ins._essence; set => Ins._essence = value; }

    static EnergySaving Ins => RunningGame.Current.Get<EnergySaving>();

    public static void Begin()
    {
        getGold = getEnchant = getDice = getEvtGoods = getEssenceGoods = 0;
        isSaving = true;
        GControl.Ins.SetSpecFrameRate(LowSpec);
        SoundManager.instance.SetVolumeByGroup("BGM", 0, 0);
        EnergySavingParent.energySaveMode = true;
    }

    /// <summary>The frame rate is again the one that the player has chosen.</summary>
    public static void End()
    {
        if (!isSaving) return;
        isSaving = false;
        EnergySavingParent.energySaveMode = false;
        GControl.Ins.SetBaseSpec();
        BGMPlayer.PlayMainBGM();
    }
}
