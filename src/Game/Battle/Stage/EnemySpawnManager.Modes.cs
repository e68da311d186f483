namespace Tarnwick.Game.Battle;

// Which mode is played.
public sealed partial class EnemySpawnManager
{
    /// <summary>Below this floor nobody talks in the soul tower.</summary>
    const int FirstFloorWithTalk = 5;

    /// <summary>One normal stage follows another: gauges and cooldowns go on.</summary>
    public bool isSameNormal { get; private set; }

    /// <summary>
    /// Sets the mode of the next fight; the caller starts it then. Back in the campaign, the player has her own party again.
    /// </summary>
    public void SetDungeonType(DungeonType type)
    {
        var before = dungeonType;
        isSameNormal = type == before && type == DungeonType.NORMAL;
        dungeonType = type;
        RunParty.Ins.FollowMode(before, type);
        var hub = GameManager.instance;
        if (type != before && !(type.IsCampaign() && before.IsCampaign())) hub.StartBGM();
        if (DB_PlayerGameData.Ins.soulTowerFloor.Value < FirstFloorWithTalk) return;
        if (type == DungeonType.SOUL_TOWER) hub.StartSoulmessage();
        else hub.StopSoulmessage();
    }

    public bool GetIsBoss() => dungeonType == DungeonType.NORMAL_BOSS;
}
