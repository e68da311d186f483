namespace Tarnwick.Game.Core;

public sealed partial class ZtGameSetting
{
    public int i_chat_available = 1;
    public int i_chat_need_lv = 119;
    public int i_chat_report_day_limit = 5;
    public int i_chat_report_cooltime = 300;
    [Loads(20)] public int i_chat_line_limit = 10;
    public int i_chat_unrank = 1000;
    public int i_chat_all_channel_on = 1;
    public int i_chat_all_chanel_start = 1;
    [Loads(10)] public int i_chat_ignore_max;
    public int i_chat_stoptime = 60;

    public readonly NumberedSetting<int> i_chat_stop = new(0, [0, 0, 0, 0, 0, 0, 0, 0, 0, 0]);

    public int i_chat_global_eng = 1;
    public int i_chat_global_kor = 1;
    public int i_chat_global_jpn = 1;
    public int i_chat_global_ger = 1;
    public int i_chat_global_fra = 1;
    public int i_chat_global_spa = 1;
    public int i_chat_global_chn = 1;
    public int i_chat_global_twn = 1;
    public int i_chat_region_korea = 1;
    public int i_chat_region_us = 1;
    public int i_chat_region_japan = 1;
    public int i_chat_region_taiwan = 1;
    public int i_chat_region_asia = 1;
    public int i_chat_region_europe = 1;
    public int i_chat_region_global = 1;
    public int i_chat_region_world = 1;
    public int i_chat_local_korea = 1;
    public int i_chat_local_us = 1;
    public int i_chat_local_japan = 1;
    public int i_chat_local_taiwan = 1;
    public int i_chat_local_asia = 1;
    public int i_chat_local_europe = 1;
    public int i_chat_local_global = 1;
    public int i_chat_local_world = 1;
}
