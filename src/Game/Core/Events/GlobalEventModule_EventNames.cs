namespace Tarnwick.Game.Core;

/// <summary>What the parts of the game tell each other through <see cref="GlobalEventModule"/>.</summary>
public static class GlobalEventModule_EventNames
{
    public enum PlayerStat
    {
        OnStatChanged,
        OnMagazineChanged,
        OnEnergyChanged,
        OnPowerChanged,
    }

    public enum InGameStatus
    {
        OnGameInit,
        OnGameInitEnd,
        OnWaveChanged,
    }

    public enum InGameEvent
    {
        OnPlayerContactEnemy,
        OnPlayerAttack,
        OnPlayerAttackBefore,
        OnEnergyRestored,
        OnEnemyKilled,
        OnEnergySavingModeChanged,
        OnEnemyHpChanged,
        OnRaidChanged,
    }

    public enum Purchases
    {
        OnPurchaseItem,
        OnPurchaseItemUIUpdate,
    }

    public enum DataChanged
    {
        OnWeaponDataChanged,
        OnAccessoryDataChanged,
        OnDiamondChanged,
        OnSkillDataChanged,
        OnExpChanged,
        OnMailChanged,
        OnAttendance,
        OnCharacterChanged,
        OnExploreChanged,
        OnAbilityPresetChanged,
        OnHighestNormalStageIndexChanged,
        OnGiftPackageBought,
        OnNoobDailyRewardChanged,
        OnGoodsChanged,
        OnSummonChanged,
        OnPassChanged,
        OnBuffChanged,
        OnMissionChanged,
        OnEssenceChanged,
        OnRouletteChanged,
        OnDungeonChanged,
        OnSummonRewardChanged,
        OnTeamReinforceChanged,
        OnSoulTowerClearChanged,
        OnLevelUpChanged,
        OnSevenBuyChanged,
        OnFishingChanged,
        OnSkillCountChanged,
        OnRandomEquipChanged,
        OnSweepChanged,
        OnChallengeChanged,
        OnEquipdustChanged,
        OnForgeEventChanged,
        OnCollectionChanged,
        OnHalfMiniEventChanged,
        OnHalfMiniEventMissionChanged,
        OnLanguageChanged,
        OnFateChanged,
        OnPetMissionChanged,
        OnClassEquipChanged,
    }
}
