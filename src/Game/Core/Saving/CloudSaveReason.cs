namespace Tarnwick.Game.Core;

/// <summary>
/// What the player has done that the server is to know at once, by its number in the log, where two share 57. Reasons of the
/// client itself are those of <see cref="ZtGameSetting"/>.
/// </summary>
public static class CloudSaveReason
{
    public const int TreasureIslandFought = 1;
    public const int MineFought = 2;
    public const int TrialsFought = 3;
    public const int DiceFought = 4;
    public const int AbilitiesRolled = 5;
    public const int StatPointsSpent = 6;
    public const int TeamReinforced = 7;
    public const int GoldSpent = 8;
    public const int HeroineLevelled = 9;
    public const int HeroineAwakened = 10;
    public const int GearEnchanted = 11;
    public const int WeaponAwakened = 12;
    public const int RingAwakened = 13;
    public const int GearMergedUpTo = 14;
    public const int RingEnchantedInList = 17;
    public const int RingAwakenedInList = 18;
    public const int WeaponEnchantedInList = 19;
    public const int WeaponAwakenedInList = 20;
    public const int KillsClaimed = 21;
    public const int KillsClaimedAfterAd = 22;
    public const int BoxesOpened = 23;
    public const int NewcomerGiftClaimed = 24;
    public const int StageChosen = 26;
    public const int Named = 28;
    public const int TimeAwayPaid = 29;
    public const int HeroineChosen = 30;
    public const int SkillGrown = 34;
    public const int FloorsSwept = 35;
    public const int Summoned = 36;
    public const int SkillsSummoned = 37;
    public const int TreasureIslandSwept = 38;
    public const int AbilityKept = 39;
    public const int AttendanceClaimed = 40;
    public const int DiceSwept = 41;
    public const int MineSwept = 42;
    public const int TrialsSwept = 43;
    public const int RaidFought = 45;
    public const int StagesWon = 50;
    public const int FightWon = 51;
    public const int HeroineGuaranteed = 52;
    public const int BoughtForPoints = 55;
    public const int RaidHeroineCame = 56;
    public const int BoughtForRaidCoins = 57;
    public const int GearMerged = 57;
    public const int FriendsBoxOpened = 58;
    public const int MilestoneClaimed = 59;
    public const int Welcomed = 60;
    public const int HeroinesOffered = 61;
    public const int HeroineForMiniGameCoins = 62;
    public const int RaidGradePaid = 63;
    public const int RaidSeasonPaid = 64;
    public const int LaterRaidHeroineCame = 65;
    public const int PetEvolved = 101;
    public const int PetGrown = 102;
    public const int PetLevelOpened = 103;
    public const int PetFriendCame = 104;
}
