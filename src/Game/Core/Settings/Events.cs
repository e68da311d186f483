namespace Tarnwick.Game.Core;

public sealed partial class ZtGameSetting
{
    // World raid and rankings
    public readonly NumberedSetting<int> i_raid_rank_reset = new(0, [0, 0, 0, 0, 0, 0]);
    public int i_raid_rank_reset_0 => i_raid_rank_reset[0];
    public int i_raid_rank_reset_1 => i_raid_rank_reset[1];
    public int i_raid_rank_reset_2 => i_raid_rank_reset[2];
    public int i_raid_rank_reset_3 => i_raid_rank_reset[3];
    public int i_raid_rank_reset_4 => i_raid_rank_reset[4];
    public int i_raid_rank_reset_5 => i_raid_rank_reset[5];

    [Loads(1000000)] public int i_world_raid_min;
    [Loads(1)] public int i_world_raid_rwd_type;
    [Loads(1)] public int i_world_raid_on_off;
    public int i_world_raid_reward_on_off;
    public int i_world_raid_rotation_no = 1;

    public readonly NumberedSetting<int> i_raid_diamond_reward = new(0, [1000, 2000, 2500, 4000, 6000, 8000, 10000, 12500, 15000, 20000]);
    public int i_raid_diamond_reward_0 => i_raid_diamond_reward[0];
    public int i_raid_diamond_reward_1 => i_raid_diamond_reward[1];
    public int i_raid_diamond_reward_2 => i_raid_diamond_reward[2];
    public int i_raid_diamond_reward_3 => i_raid_diamond_reward[3];
    public int i_raid_diamond_reward_4 => i_raid_diamond_reward[4];
    public int i_raid_diamond_reward_5 => i_raid_diamond_reward[5];
    public int i_raid_diamond_reward_6 => i_raid_diamond_reward[6];
    public int i_raid_diamond_reward_7 => i_raid_diamond_reward[7];
    public int i_raid_diamond_reward_8 => i_raid_diamond_reward[8];
    public int i_raid_diamond_reward_9 => i_raid_diamond_reward[9];

    public readonly NumberedSetting<int> i_raid_courage_reward = new(0, [10, 15, 20, 30, 50, 100, 200, 500, 1000, 3000]);
    public int i_raid_courage_reward_0 => i_raid_courage_reward[0];
    public int i_raid_courage_reward_1 => i_raid_courage_reward[1];
    public int i_raid_courage_reward_2 => i_raid_courage_reward[2];
    public int i_raid_courage_reward_3 => i_raid_courage_reward[3];
    public int i_raid_courage_reward_4 => i_raid_courage_reward[4];
    public int i_raid_courage_reward_5 => i_raid_courage_reward[5];
    public int i_raid_courage_reward_6 => i_raid_courage_reward[6];
    public int i_raid_courage_reward_7 => i_raid_courage_reward[7];
    public int i_raid_courage_reward_8 => i_raid_courage_reward[8];
    public int i_raid_courage_reward_9 => i_raid_courage_reward[9];

    // Events
    public int i_tavrimo_can;
    public string s_tavrimo_endtime = "2024.12.30 12:00";
    public int i_seven_attendance_reset;
    [NotLoaded] public int i_pick_evt_point_reset;

    // Mini games
    public int i_mini_tap_lock = 1;
    public int i_mini_event_no;
    public string s_mini_event_endtime = "2024.8.2 12:00";
    public string s_mini2_event_endtime = "2024.8.23 12:00";
    public string s_mini3_event_endtime = "2024.10.28 00:00";
    public string s_mini4_event_endtime = "2024.12.31 00:00";

    // Roulette
    public int i_lock_roulette_1;
    public int i_roulette_normal_cnt = 2;
    public int i_roulette_ad_cnt = 3;
    public int i_roulette_cool = 300;

    [StoredAs("i_roulette_mailCode_#")]
    public readonly NumberedSetting<int> i_roulette_mailcode = new(0, [102, 301, 102, 104, 202, 102, 104, 202, 301, 301]);
    public int i_roulette_mailcode_0 => i_roulette_mailcode[0];
    public int i_roulette_mailcode_1 => i_roulette_mailcode[1];
    public int i_roulette_mailcode_2 => i_roulette_mailcode[2];
    public int i_roulette_mailcode_3 => i_roulette_mailcode[3];
    public int i_roulette_mailcode_4 => i_roulette_mailcode[4];
    public int i_roulette_mailcode_5 => i_roulette_mailcode[5];
    public int i_roulette_mailcode_6 => i_roulette_mailcode[6];
    public int i_roulette_mailcode_7 => i_roulette_mailcode[7];
    public int i_roulette_mailcode_8 => i_roulette_mailcode[8];
    public int i_roulette_mailcode_9 => i_roulette_mailcode[9];

    public readonly NumberedSetting<int> i_roulette_value = new(0, [100000, 100, 1000, 100, 1, 15000, 300, 3, 10, 500]);
    public int i_roulette_value_0 => i_roulette_value[0];
    public int i_roulette_value_1 => i_roulette_value[1];
    public int i_roulette_value_2 => i_roulette_value[2];
    public int i_roulette_value_3 => i_roulette_value[3];
    public int i_roulette_value_4 => i_roulette_value[4];
    public int i_roulette_value_5 => i_roulette_value[5];
    public int i_roulette_value_6 => i_roulette_value[6];
    public int i_roulette_value_7 => i_roulette_value[7];
    public int i_roulette_value_8 => i_roulette_value[8];
    public int i_roulette_value_9 => i_roulette_value[9];

    public readonly NumberedSetting<float> f_roulette_rate = new(0, [.0001f, .01f, .1f, .2f, .25f, .015f, .03f, .0946f, .3f, .0003f]);
    public float f_roulette_rate_0 => f_roulette_rate[0];
    public float f_roulette_rate_1 => f_roulette_rate[1];
    public float f_roulette_rate_2 => f_roulette_rate[2];
    public float f_roulette_rate_3 => f_roulette_rate[3];
    public float f_roulette_rate_4 => f_roulette_rate[4];
    public float f_roulette_rate_5 => f_roulette_rate[5];
    public float f_roulette_rate_6 => f_roulette_rate[6];
    public float f_roulette_rate_7 => f_roulette_rate[7];
    public float f_roulette_rate_8 => f_roulette_rate[8];
    public float f_roulette_rate_9 => f_roulette_rate[9];

    // Hot time
    public float f_hottime_gold;
    public float f_hottime_exp;
    public float f_hottime_item;
}
