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
    [StoredAs("i_nt1")] public int notice_01;
    [StoredAs("i_ntType1")] public int noticeType_01 = 1;
    [StoredAs("s_ntMsg1")] public string noticeMsg_01 = "";
    [StoredAs("s_ntImg1")] public string noticeImg_01 = "";
    [StoredAs("s_ntLink1")] public string noticeLink_01 = "";
    [StoredAs("i_nt2")] public int notice_02;
    [StoredAs("i_ntType2")] public int noticeType_02 = 1;
    [StoredAs("s_ntMsg2")] public string noticeMsg_02 = "";
    [StoredAs("s_ntImg2")] public string noticeImg_02 = "";
    [StoredAs("s_ntLink2")] public string noticeLink_02 = "";
    [StoredAs("i_nt3")] public int notice_03;
    [StoredAs("i_ntType3")] public int noticeType_03 = 1;
    [StoredAs("s_ntMsg3")] public string noticeMsg_03 = "";
    [StoredAs("s_ntImg3")] public string noticeImg_03 = "";
    [StoredAs("s_ntLink3")] public string noticeLink_03 = "";

    // Links
    public string s_menu_lock_cafe = "";
    public string s_url_event_chat = "";
    public string s_url_event_hot = "";
    public string s_url_event_setting = "";
    public string s_url_event_page = "";
}
