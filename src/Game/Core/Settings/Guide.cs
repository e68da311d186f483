namespace Tarnwick.Game.Core;

public sealed partial class ZtGameSetting
{
    public int i_guide_kill_2 = 20;
    public int i_guide_kill_a = 8;
    public int i_guide_kill_b = 10;
    public int i_guide_kill_c = 12;
    public int i_guide_kill_d = 16;
    public int i_guide_kill_e = 20;

    public readonly NumberedSetting<int> i_box_quest_times = new(0, [1, 3, 5, 5]);
    public int i_box_quest_times_0 => i_box_quest_times[0];
    public int i_box_quest_times_1 => i_box_quest_times[1];
    public int i_box_quest_times_2 => i_box_quest_times[2];
    public int i_box_quest_times_3 => i_box_quest_times[3];

    public int i_lock_npc_guide;
    public int i_lock_npc_guide_2;
    public int i_lock_attendance_seven;
    public float f_delay_npc_time = 2;
    public int i_reward_box_cool = 540;
    public int i_reward_box2_cool = 1200;
    public int i_reward_box3_cool = 3600;
    public string s_first_cha_list = "111";
    public int i_tutorial_story_skip = 1;
    public int i_box_reward_way = 3;
    public int i_guide_way;
}
