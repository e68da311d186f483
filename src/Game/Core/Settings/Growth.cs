namespace Tarnwick.Game.Core;

public sealed partial class ZtGameSetting
{
    // Purification
    public float f_puri_9chap_percent = 1;
    public float f_puri_10chap_percent = 2;
    public int i_puri_avg_kill = 400;
    public int i_puri_soul_limit = 11520;
    public int i_puri_sweep_lev = 300;

    [NotLoaded]
    public readonly NumberedSetting<int> i_pury_slot_lev = new(0, [100, 200, 300, 400, 500, 600, 700, 800, 1000]);

    [NotLoaded] public float f_pury_rate_n = .406f;
    [NotLoaded] public float f_pury_rate_c = .285f;
    [NotLoaded] public float f_pury_rate_uc = .186f;
    [NotLoaded] public float f_pury_rate_r = .099f;
    [NotLoaded] public float f_pury_rate_sr = .023f;
    [NotLoaded] public float f_pury_rate_ur = .001f;

    // Fighting soul
    public float f_fight_11chap_percent = 1;
    public float f_fight_12chap_percent = 2;
    public float f_fight_base = .5f;
    public int i_fight_avg_kill = 500;
    [Loads(14400)] public int i_fight_soul_limit = 280000;
    public int i_fight_sweep_lev = 300;

    // Tree
    public float f_tree_7chap_percent = 1;
    public float f_tree_8chap_percent = 2;
    public int i_tree_avg_kill = 300;
    public int i_tree_soul_limit = 11520;
    public int i_tree_sweep_lev = 300;

    [NotLoaded]
    public readonly NumberedSetting<int> i_tree_slot_lev = new(0, [100, 200, 300, 400, 500, 600, 700, 800, 1000]);

    [NotLoaded] public float f_tree_rate_n = .406f;
    [NotLoaded] public float f_tree_rate_c = .285f;
    [NotLoaded] public float f_tree_rate_uc = .186f;
    [NotLoaded] public float f_tree_rate_r = .099f;
    [NotLoaded] public float f_tree_rate_sr = .023f;
    [NotLoaded] public float f_tree_rate_ur = .001f;

    // Slate
    public float f_slate_13chap_percent = 1;
    public float f_slate_14chap_percent = 2;
    public int i_slate_avg_kill = 500;
    public int i_slate_soul_limit = 14400;
    public int i_slate_sweep_lev = 300;

    public readonly NumberedSetting<int> i_slate_slot_lev = new(0, [100, 200, 300, 400, 500, 600, 700, 800, 900, 1000]);

    [NotLoaded] public float f_slate_rate_n = .406f;
    [NotLoaded] public float f_slate_rate_c = .285f;
    [NotLoaded] public float f_slate_rate_uc = .186f;
    [NotLoaded] public float f_slate_rate_r = .099f;
    [NotLoaded] public float f_slate_rate_sr = .023f;
    [NotLoaded] public float f_slate_rate_ur = .001f;

    // Orbs
    public float f_orb_15chap_percent = 1;
    [Loads(1)] public float f_orb_16chap_percent = 2;
    public int i_orb_avg_kill = 500;
    public int i_orb_soul_limit = 14400;
    public int i_orb_sweep_lev = 300;

    public readonly NumberedSetting<float> f_orb_rate_c = new(0, [1, .9f, .8f, .7f, .5f]);

    public readonly NumberedSetting<float> f_orb_rate_uc = new(0, [.8f, .7f, .6f, .5f, .4f]);

    public readonly NumberedSetting<float> f_orb_rate_r = new(0, [.45f, .4f, .35f, .3f, .25f]);

    public readonly NumberedSetting<float> f_orb_rate_sr = new(0, [.35f, .25f, .2f, .15f, .1f]);

    public readonly NumberedSetting<float> f_orb_rate_ur = new(0, [.25f, .2f, .15f, .1f, .05f]);

    // Characters, abilities, skills and enchanting
    public float f_base_stamina_c;
    public float f_base_stamina_rate_c = 1;
    public float f_base_stamina_r;
    public float f_base_stamina_rate_r = 1;
    public float f_base_stamina_sr;
    public float f_base_stamina_rate_sr = 1;
    public float f_base_stamina_ur;
    public float f_base_stamina_rate_ur = 1;

    public readonly NumberedSetting<int> i_ability_unlock = new(1, [10, 20, 50, 80, 100, 150]);

    public readonly NumberedSetting<int> i_skill_unlock = new(1, [90, 120, 150, 200, 300, 400, 500]);

    public float f_ex_enchant_multiply = 10;
}
