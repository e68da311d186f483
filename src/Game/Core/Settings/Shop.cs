namespace Tarnwick.Game.Core;

public sealed partial class ZtGameSetting
{
    // Shop and packs
    public int i_diamond_oneplus_bonus = 50;
    public int i_diamond_oneplus_plus = 1;
    public int i_diamond_oneplus_max = 50;
    public int i_shop_open_no = 18;
    public int i_halvesk_pack_onoff = 1;
    [Loads(1)] public int i_mileage_on_off;
    public string s_event_pack_limit = "2024.06.30";
    public int i_seven_buy_can;
    public int i_event_shop_rotation_no = 1;

    // Character summon, pick-up and rotation
    public float f_pickup_per = 50;

    public readonly NumberedSetting<int> i_pickup_idx = new(1, [-1, -1, -1]);

    public int i_event_character_pickup;
    public int i_event_rotation_no;
    public int i_max_ur_no = 37;
    public int i_rot_idx_ur = 36;
    [Loads(23)] public int i_rot_idx_sr = 37;
    public int i_character_illust_effect;
    [Loads(1)] public int i_select_motion;
    [StoredAs("i_character_OpenNum")] public int i_character_opennum = DB_PlayerGameData.characterAllCount;

    [StoredAs("s_pickup_#_endtime")]
    public readonly NumberedSetting<string> s_pickup_endtime = new(1, ["2024.2.19 23:59", "2024.2.19 23:59", "2024.2.19 23:59"]);

    public string s_rotation_endtime = "2024.2.19 23:59";

    // Passes and event tabs
    public int i_vardolin_pass;
    public int i_awaken_pass;
    public int i_level_pass;
    public int i_share_evt_tab = 1;
}
