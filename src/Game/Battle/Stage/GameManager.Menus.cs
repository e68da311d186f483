using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

// What the main screen offers, by progress.
public sealed partial class GameManager
{
    static Openings Openings => RunningGame.Current.Get<Openings>();

    /// <summary>The friend's two rewards: the choice of an SR heroine, and what follows it.</summary>
    public HudItem srSelectMainButton { get; } = new();
    public HudItem srSelectMainButton_Two { get; } = new();

    /// <summary>Skills can be summoned.</summary>
    public HudItem skillSummonTab { get; } = new();

    /// <summary>Gold, experience or goods are raised by the server for a while.</summary>
    public HudItem hotTimeGo { get; } = new();

    public HudItem enterCoupon { get; } = new();

    public GiftBoxes GiftBoxes { get; } = new();

    /// <summary>A place of the main screen by its name in menu-unlocks.csv.</summary>
    public HudItem MenuPlace(string name) => unlockMenuGoArr[Openings.MenuPlaceOf(name)];

    /// <summary>Brings everything in line with the player's progress; it may run at any time.</summary>
    public void UpdateUI()
    {
        for (int entry = 0; entry < Openings.MenuPlaces; entry++) unlockMenuGoArr[entry].Shown = Openings.IsOpen(entry);
        ShowFightButtons();
        ShowFriendRewards();
        GiftBoxes.BringNext();
        redDotManager.Review();
        GlobalEventModule.EmitEvent(DataChanged.OnFishingChanged);
        UnlockEffectStart();
    }

    public void SetHotTime(bool isOn) => hotTimeGo.Shown = isOn;

    public void CouponOnOffIos() => enterCoupon.Shown = ZtGameSetting.Ins.i_coupon_on_android != 0;

    /// <summary>The player has met the button of automatic bosses: it needs no more attention.</summary>
    public void AutoBossEffectOff() => Saved.autoBossEffect.Value = false;

    public bool AutoBossButtonCalls => Saved.autoBossEffect.Value && Saved.questGuideNumber.Value <= 250;

    public void OpenSrSelect() => PopupManager.instance.Popup(GameScenePopupIndex.SrSelectPopup);

    public void OpenSrSelect_Two()
    {
        PopupManager.instance.Popup(GameScenePopupIndex.SrSelectPopup_Two);
        QuestManager.instance.Count(EQuestType.CheckNpcTwo);
    }

    void ShowFightButtons()
    {
        bool isCampaign = EnemySpawnManager.instance is not { } enemies || enemies.dungeonType.IsCampaign();
        bossBtn.Shown = QuestGate.IsOpen("Fight/Boss") && isCampaign;
        autoBossBtn.Shown = QuestGate.IsOpen("Fight/AutoBoss") && isCampaign;
        skillSummonTab.Shown = QuestGate.IsOpen("Summon/Skills");
    }

    void ShowFriendRewards()
    {
        var settings = ZtGameSetting.Ins;
        int affinity = Affinity.Now, taken = Saved.npcDialogueRewardCnt.Value;
        srSelectMainButton.Shown = affinity <= 100 && taken <= 2 && settings.i_lock_npc_guide == 0;
        srSelectMainButton_Two.Shown = Saved.questGuideNumber.Value >= 250 && affinity is >= 101 and <= 201 && taken is >= 3 and <= 10
            && settings.i_lock_npc_guide_2 == 0;
    }
}
