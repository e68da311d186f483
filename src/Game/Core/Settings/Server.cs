namespace Tarnwick.Game.Core;

public sealed partial class ZtGameSetting
{
    // Error reports
    public int i_error_log_user_no = -1;

    public readonly NumberedSetting<int> i_err_log_db = new(1, [1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1]);

    // Cloud save
    public int i_cloud_save_all = 1;
    [Loads(2)] public float f_delay_cloud_save_block_min = 5;
    public float f_delay_cloud_save_cooltime = 60;
    public float i_delay_cloud_save = 900;
    public float i_delay_cloud_save_non_touch = 1800;
    public int i_stage_clear_cloud_save_cnt = 10;
    public int i_gacha_cloud_no = 5;

    // Heartbeat and connection
    public int i_delay_game_main_check_all = 120;
    public int i_delay_game_main_check_all_non_touch = 180;
    public int i_delay_non_touch_check_time = 300;
    public int i_limit_game_main_check_all_cnt = 3;
    public int i_attendance_synk;
    public int i_server_fail_return = 1;

    // Preference store, memory and timing
    public int i_pref_save_interval_count = 10;
    public float f_gc_cooltime = 180;
    public int i_gc_coolcount = 10;
    public float f_delay_local_notification_send = 3600;
    public int i_non_play_reward_limit = 43200;
    public float f_first_delay = .5f;
    public int i_backkey_onoff = 1;

    // Regions, languages and sign-in
    public int i_language_select = 1;
    public int i_region_select = 1;
    public int i_world_korea;
    public int i_world_us;
    public int i_world_japan;
    public int i_world_taiwan;
    public int i_world_asia;
    public int i_world_europe;
    public int i_world_global;
    [NotLoaded] public int i_agree_alram = 1;
    [NotLoaded] public int i_open_korea = 1;
    [NotLoaded] public int i_open_us;
    [NotLoaded] public int i_open_japan = 1;
    [NotLoaded] public int i_open_taiwan;
    [NotLoaded] public int i_open_asia;
    [NotLoaded] public int i_open_europe;
    [NotLoaded] public int i_open_global;
    [NotLoaded] public int i_first_server;

    // Analytics, attribution and ads
    [NotLoaded] public int i_firebase_analytics_log_on = 1;
    [NotLoaded] public int i_appsflyer_can = 1;
    [NotLoaded] public int i_appsflyer_log = 1;
    [NotLoaded] public int i_appsflyer_eng = 1;
    [NotLoaded] public int i_appsflyer_kor = 1;
    [NotLoaded] public int i_appsflyer_jpn = 1;
    [NotLoaded] public int i_appsflyer_ger = 1;
    [NotLoaded] public int i_appsflyer_fra = 1;
    [NotLoaded] public int i_appsflyer_spa = 1;
    [NotLoaded] public int i_appsflyer_chn = 1;
    [NotLoaded] public int i_appsflyer_twn = 1;
    [NotLoaded] public int i_appsflyer_ita = 1;

    // Nickname, ranking, coupons, mail and sharing
    [Loads(1)] public int i_nickname_min = 2;
    [Loads(8)] public int i_nickname_max = 16;
    [Loads(180)] public int i_ranking_refresh_sec = 60;
    public int i_coupon_setting = 1;
    public int i_coupon_unlock_quest = 127;
    public int i_coupon_on_android = 1;
    public int i_mail_recovery_onoff = 1;
}
