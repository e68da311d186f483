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
    public float f_fishing_rate_bate_0_n => f_fishing_rate_bate_n[0];
    public float f_fishing_rate_bate_1_n => f_fishing_rate_bate_n[1];
    public float f_fishing_rate_bate_2_n => f_fishing_rate_bate_n[2];
    public float f_fishing_rate_bate_3_n => f_fishing_rate_bate_n[3];

    [StoredAs("f_fishing_rate_bate_#_c")]
    public readonly NumberedSetting<float> f_fishing_rate_bate_c = new(0, [.3f, .35f, .28f, .2f]);
    public float f_fishing_rate_bate_0_c => f_fishing_rate_bate_c[0];
    public float f_fishing_rate_bate_1_c => f_fishing_rate_bate_c[1];
    public float f_fishing_rate_bate_2_c => f_fishing_rate_bate_c[2];
    public float f_fishing_rate_bate_3_c => f_fishing_rate_bate_c[3];

    [StoredAs("f_fishing_rate_bate_#_uc")]
    public readonly NumberedSetting<float> f_fishing_rate_bate_uc = new(0, [.15f, .23f, .27f, .37f]);
    public float f_fishing_rate_bate_0_uc => f_fishing_rate_bate_uc[0];
    public float f_fishing_rate_bate_1_uc => f_fishing_rate_bate_uc[1];
    public float f_fishing_rate_bate_2_uc => f_fishing_rate_bate_uc[2];
    public float f_fishing_rate_bate_3_uc => f_fishing_rate_bate_uc[3];

    [StoredAs("f_fishing_rate_bate_#_r")]
    public readonly NumberedSetting<float> f_fishing_rate_bate_r = new(0, [.04f, .05f, .15f, .25f]);
    public float f_fishing_rate_bate_0_r => f_fishing_rate_bate_r[0];
    public float f_fishing_rate_bate_1_r => f_fishing_rate_bate_r[1];
    public float f_fishing_rate_bate_2_r => f_fishing_rate_bate_r[2];
    public float f_fishing_rate_bate_3_r => f_fishing_rate_bate_r[3];

    [StoredAs("f_fishing_rate_bate_#_sr")]
    public readonly NumberedSetting<float> f_fishing_rate_bate_sr = new(0, [.01f, .02f, .035f, .07f]);
    public float f_fishing_rate_bate_0_sr => f_fishing_rate_bate_sr[0];
    public float f_fishing_rate_bate_1_sr => f_fishing_rate_bate_sr[1];
    public float f_fishing_rate_bate_2_sr => f_fishing_rate_bate_sr[2];
    public float f_fishing_rate_bate_3_sr => f_fishing_rate_bate_sr[3];

    [StoredAs("f_fishing_rate_bate_#_ur")]
    public readonly NumberedSetting<float> f_fishing_rate_bate_ur = new(0, [.000001f, .001f, .005f, .01f]);
    public float f_fishing_rate_bate_0_ur => f_fishing_rate_bate_ur[0];
    public float f_fishing_rate_bate_1_ur => f_fishing_rate_bate_ur[1];
    public float f_fishing_rate_bate_2_ur => f_fishing_rate_bate_ur[2];
    public float f_fishing_rate_bate_3_ur => f_fishing_rate_bate_ur[3];
}
