namespace Tarnwick.Game.Core;

public sealed partial class ZtGameSetting
{
    // Kinds of heartbeat
    public const int GMCK_JUST_DOING = -1;
    public const int GMCK_DO_TOUCH = 1;
    public const int GMCK_NON_TOUCH = 10;
    public const int GMCK_GAME_MANAGER_FIRST = 900;
    public const int GMCK_PAYLOAD_PURCHASED_SUCCESS = 200;
    public const int GMCK_COUPON_GET_REWARD_SUCCESS = 300;
    public const int GMCK_MAIL_RECOVERY = 400;

    // Reasons of a cloud save; the first is also the heartbeat of a player who comes back
    public const int CLOUD_SAVE_FOCUS_FALSE = 2001;
    public const int CLOUD_SAVE_PAUSE_TRUE = 2002;
    public const int CLOUD_SAVE_PURCHASE_SUCCESS = 920;
    public const int CLOUD_SAVE_MAIL_GET_REWARD = 930;
    public const int CLOUD_SAVE_SERVER_MAINTAINANCE = 940;
    public const int CLOUD_SAVE_QUEST_UNIQUE = 9053;
    public const int CLOUD_SAVE_QUEST_REPEAT = 9054;
    public const int CLOUD_SAVE_AND_QUIT_LOGOUT = 1001;
    public const int CLOUD_SAVE_AND_QUIT = 1003;
    public const int CLOUD_SAVE_AT_SETTING_POPUP = 9055;
}
