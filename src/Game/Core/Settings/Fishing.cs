namespace Tarnwick.Game.Core;

public sealed partial class ZtGameSetting
{
    [Loads(80)] public int i_fishing_day = 100;
    public float f_fishing_rate_miss = .1f;
    public int i_fishing_rec = 30;
    public int i_fishing_open_stg = 100;
    public int i_fishing_open_time = 86400;
    public int i_fishing_open_quest = 30;
    public int i_fishing_premium_lock;
    public int i_fishing_package_lock;

    [StoredAs("f_fishing_rate_bate_#_n")]
    public readonly NumberedSetting<float> f_fishing_rate_bate_n = new(0, [.499999f, .349f, .26f, .1f]);

    [StoredAs("f_fishing_rate_bate_#_c")]
    public readonly NumberedSetting<float> f_fishing_rate_bate_c = new(0, [.3f, .35f, .28f, .2f]);

    [StoredAs("f_fishing_rate_bate_#_uc")]
    public readonly NumberedSetting<float> f_fishing_rate_bate_uc = new(0, [.15f, .23f, .27f, .37f]);

    [StoredAs("f_fishing_rate_bate_#_r")]
    public readonly NumberedSetting<float> f_fishing_rate_bate_r = new(0, [.04f, .05f, .15f, .25f]);

    [StoredAs("f_fishing_rate_bate_#_sr")]
    public readonly NumberedSetting<float> f_fishing_rate_bate_sr = new(0, [.01f, .02f, .035f, .07f]);

    [StoredAs("f_fishing_rate_bate_#_ur")]
    public readonly NumberedSetting<float> f_fishing_rate_bate_ur = new(0, [.000001f, .001f, .005f, .01f]);
}
