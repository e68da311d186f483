namespace Tarnwick.Game.Battle;

/// <summary>The three gift boxes of a new account, one after the other.</summary>
public sealed class BossBoxes
{
    const int Done = 110;

    public HudItem bossBoxReward { get; } = new();
    public HudItem bossBox2Reward { get; } = new();
    public HudItem bossBox3Reward { get; } = new();

    public void Update()
    {
        var player = DB_PlayerGameData.Ins;
        var settings = ZtGameSetting.Ins;
        var (first, second, third) = (player.bossBoxRewardCount, player.bossBoxRewardCount1, player.bossBoxRewardCount2);
        int last = settings.i_reward_box_cool / 60 + 2;
        if (first.Value >= 1 && first.Value <= last) bossBoxReward.Shown = true;
        else if (first.Value > last || player.questGuideNumber.Value < settings.i_box_reward_way)
        {
            if (first.Value is >= 1 and < Done) first.Value = Done;
            bossBoxReward.Shown = false;
        }
        bossBox2Reward.Shown = bossBox3Reward.Shown = false;
        if (first.Value < Done) return;
        if (second.Value == 0) second.Value = 1;
        bossBox2Reward.Shown = second.Value < Done;
        if (second.Value < Done) return;
        if (third.Value == 0) third.Value = 1;
        bossBox3Reward.Shown = third.Value < Done;
    }
}
