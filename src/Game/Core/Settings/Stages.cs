namespace Tarnwick.Game.Core;

public sealed partial class ZtGameSetting
{
    // Drops
    public float f_event_goods_percent = 1;
    public float f_dice_percent = 1;

    // Dungeons
    public float f_gold_dungeon_item = 1;
    public float f_enchant_dungeon_item = 1;
    public float f_hero_dungeon_item = 1;
    [Loads(26)] public int i_dice_stage_max = 27;
    [Loads(1)] public float f_dice_hp_hurdle;
    [Loads(1)] public float f_dice_armor_hurdle;
    [Loads(1)] public float f_dice_reward_hurdle;
    [Loads(1)] public float f_multiply_explore;
    public int i_stage_dungeon_can = 1;

    // Stages, waves and offline reward
    [StoredAs("f_one_chapter"), Loads(.005f)] public float f_first_chapter;
    [Loads(1.5f)] public float f_stage_hurdle;
    [Loads(1.5f)] public float f_hurdle_gold;
    [Loads(1.5f)] public float f_hurdle_exp;
    [Loads(1)] public int i_chapter1_move_buff;
    public int i_offline_max = 86400;
    [Loads(9099)] public int i_stage_max = 1999;
}
