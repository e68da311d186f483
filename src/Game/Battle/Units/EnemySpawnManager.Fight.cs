namespace Tarnwick.Game.Battle;

// The start of a fight, and which controls go with it.
public sealed partial class EnemySpawnManager
{
    const int WavesOfStage = 7;

    bool _hasFought;

    /// <summary>Begins a fight of the present mode with its first wave. A raid passes the number of its enemies.</summary>
    public void InitStage(int stageIndex, StageDataScriptableObject stageData)
    {
        if (_hasFought) ClearEnemies();
        var mode = Mode;
        Begin(stageIndex, stageData, mode.Waves);
        SetControls(GameManager.instance, mode);
        foreach (var mission in mode.Missions) MissionCounts.Raise(mission);
        SpawnEnemyWave(stageIndex, mode.FirstWaveAt, isRaid: _current.IsRaid);
    }

    /// <summary>The first fight of a new player; its wave waits where the opening lands.</summary>
    public void FirstInitStage(StageDataScriptableObject stageData)
    {
        Begin(0, stageData, WavesOfStage);
        GameManager.instance.exitBtn.Shown = false;
        SpawnEnemyWave(0, -7.5f, isRaid: false);
    }

    public void End() => HasEnded = true;

    void Begin(int stageIndex, StageDataScriptableObject stageData, int waves)
    {
        (this.stageIndex, this.stageData, waveCount) = (stageIndex, stageData, waves);
        (waveIndex, leftEnemyCount, _hasFought, HasEnded) = (0, 0, true, false);
        GameManager.instance.UpdateUI();
        SubSkillManager.instance?.RemoveAllBuff();
        Player.instance?.OffBuff();
    }

    void SetControls(GameManager hub, BattleMode mode)
    {
        bool isCampaign = dungeonType.IsCampaign();
        hub.exitBtn.Shown = dungeonType != DungeonType.NORMAL;
        hub.exitBtn.PutAt(mode.ExitX, mode.ExitY);
        if (!isCampaign) hub.bossBtn.Shown = hub.autoBossBtn.Shown = hub.MenuPlace("Dungeons").Shown = false;
        if (dungeonType == DungeonType.NORMAL_BOSS || isCampaign && QuestGate.IsOpen("Fight/Boss")) hub.bossBtn.Shown = true;
        if (isCampaign && QuestGate.IsOpen("Fight/AutoBossInFight")) hub.autoBossBtn.Shown = true;
    }
}
