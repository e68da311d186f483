namespace Tarnwick.Game.Battle;

// The hub's first word to a new player.
public sealed partial class EnemySpawnManager
{
    /// <summary>Once an account. The server settles by which guide quest it comes.</summary>
    public void StartFirstTalk()
    {
        var player = DB_PlayerGameData.Ins;
        int way = ZtGameSetting.Ins.i_box_reward_way;
        if (player.bossBoxRewardCount.Value != 0) return;
        if (way is not (-2 or -1) && player.questGuideNumber.Value < way) return;
        player.bossBoxRewardCount.Value = 1;
        Run(Talk());
    }

    static IEnumerator<Wait> Talk()
    {
        yield return Wait.RealSeconds(1);
        var hub = GameManager.instance;
        hub.firstUserTalk.Shown = hub.firstUserTalkBg.Shown = true;
    }
}
