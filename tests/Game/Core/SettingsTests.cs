/*
 * Checks the settings of the game in their three states: the values before the first load, those
 * set by InitGameSettingAtClient, and those taken from a JSON set of the server. A set is first
 * saved and then read by InitGameSettingAtClient, and InitGameSettingForVisible tells listeners
 * about hot time.
 */
using System.Text.Json;

namespace Tarnwick.Game.Core;

public class SettingsTests : CoreTest
{
    static ZtGameSetting Settings => ZtGameSetting.Ins;

    [Fact]
    public void Before_the_first_load_some_settings_are_others()
    {
        // Code that reads settings before the first load works with other limits, such as 16
        // letters for a nickname instead of 8.
        Assert.Equal((5, 16, 37), (Settings.f_delay_cloud_save_block_min, Settings.i_nickname_max, Settings.i_rot_idx_sr));
        Settings.InitGameSettingAtClient();
        Assert.Equal((2, 8, 23), (Settings.f_delay_cloud_save_block_min, Settings.i_nickname_max, Settings.i_rot_idx_sr));
        Assert.Equal((116, .005f, 900), (Settings.i_character_opennum, Settings.f_first_chapter, Settings.i_delay_cloud_save));
        Assert.Equal((6, 3500000000000000000), (Settings.l_min_hp[1], Settings.l_max_hp[91]));
        Assert.Equal((40, 32, 120), (Settings.i_stage_gap.First, Settings.i_stage_gap[40], Settings.i_stage_gap[91]));
    }

    [Fact]
    public void A_set_of_the_server_is_taken_by_the_beginning_of_its_keys()
    {
        Take("""
            {
                "i_chat_need_lv": 50, "i_popup_idx_14": "1", "l_max_hp_3": 9000000000, "f_fishing_rate_bate_2_uc": 0.5,
                "i_roulette_mailCode_0": 7, "s_ntMsg1": "Hello", "i_delay_cloud_save": 30, "f_gc_cooltime": 5,
                "f_pury_rate_n": 1, "dc_more": 1.5, "x_other": 1, "i_stage_max": "many"
            }
            """);
        // The number in a key is the index, at the end or in the middle: f_fishing_rate_bate_2_uc
        // fills entry 2. Numbers written as text are accepted.
        Assert.Equal((50, 1, 9000000000), (Settings.i_chat_need_lv, Settings.i_popup_idx[14], Settings.l_max_hp[3]));
        Assert.Equal((.5f, 7), (Settings.f_fishing_rate_bate_uc[2], Settings.i_roulette_mailcode[0]));
        Assert.Equal("Hello", Settings.noticeMsg_01);
        // Not all values are taken as sent: the set says 5 and 1 for the last two, but they read
        // 10 and .406.
        Assert.Equal((30, 10, .406f), (Settings.i_delay_cloud_save, Settings.f_gc_cooltime, Settings.f_pury_rate_n));
        // "many" is no number, so the setting keeps its value.
        Assert.Equal(9099, Settings.i_stage_max);
        // Keys that begin with dc_ go to the store as decimals, while a key with an unknown
        // beginning is dropped.
        Assert.Equal(1.5m, Store.Get("dc_more", 0m));
        Assert.False(Store.Has("x_other"));
    }

    [Fact]
    public void Hot_time_is_on_while_any_bonus_is()
    {
        var shown = new List<bool>();
        Settings.HotTimeSettled += shown.Add;
        Settings.InitGameSettingForVisible();
        Take("""{ "f_hottime_item": 0.5 }""");
        // Taking a set doesn't raise the event; each call of this method does, so two calls give
        // two entries.
        Settings.InitGameSettingForVisible();
        Assert.Equal([false, true], shown);
    }

    static void Take(string set)
    {
        Settings.SaveGameSettingAtClient(JsonDocument.Parse(set).RootElement);
        Settings.InitGameSettingAtClient();
    }
}
