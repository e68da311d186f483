namespace Tarnwick.Game.Core;

public sealed partial class ZtGameSetting
{
    // Frame rate and display
    public int i_spec_frame_rate_high = 50;
    public int i_spec_frame_rate_normal = 30;
    public int i_spec_frame_rate_low = 20;
    public float f_spec_dip_scaling_high = 1;
    public float f_spec_dip_scaling_normal = .85f;
    public float f_spec_dip_scaling_low = .75f;

    // Notices
    [StoredAs("s_ntMsg1")] public string noticeMsg_01 = "";

    // Links
    public string s_menu_lock_cafe = "";
    public string s_url_event_chat = "";
    public string s_url_event_hot = "";
    public string s_url_event_setting = "";
    public string s_url_event_page = "";
}
