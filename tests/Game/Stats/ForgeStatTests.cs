namespace Tarnwick.Game.Stats;

public class ForgeStatTests : StatTest
{
    static ForgeRecord[] Items => Player.presetForgeList[0];

    [Fact]
    public void An_item_gives_its_normal_main_and_sub_stats()
    {
        var item = Items[3];
        item.Rare.Value = 6;
        item.MainN.Value = 40;
        item.PartN.Value = 12;
        (item.Sub1Stat.Value, item.Sub1StatN.Value) = (13, 5);
        (item.Sub2Stat.Value, item.Sub2StatN.Value) = (13, 2.5f);
        Gives(Sheet(new RandomEquipStat()), (Stat.multiplyDamage, .4), (Stat.plusArmorBreak, 12), (Stat.plusCriticalDamage, .075));

        item.Rare.Value = -1;
        Gives(Sheet(new RandomEquipStat()));
    }

    [Fact]
    public void Only_the_preset_that_is_worn_counts_and_a_full_one_by_its_lowest_grade()
    {
        foreach (var item in Player.presetForgeList[1]) item.Rare.Value = 7;
        Player.presetForgeList[1][8].Rare.Value = 4;
        Gives(Sheet(new RandomEquipStat()));

        Player.nowForgePresetNum.Value = 1;
        Gives(Sheet(new RandomEquipStat()), (Stat.multiplyDamage, .6));

        Player.presetForgeList[1][8].Rare.Value = -1;
        Gives(Sheet(new RandomEquipStat()));
    }

    [Theory]
    [InlineData(2, .3)]
    [InlineData(3, .5)]
    public void Three_pieces_of_a_set_give_more_when_all_are_of_the_top_grade(int topGrade, double accuracy)
    {
        for (int i = 0; i < 3; i++) Wear(i, set: 0, grade: i < topGrade ? 11 : 10);
        Gives(Sheet(new RandomEquipStat()), (Stat.multiplyAccuracy, accuracy));
    }

    [Fact]
    public void Each_step_of_a_set_looks_at_its_own_number_of_top_pieces()
    {
        for (int i = 0; i < 10; i++) Wear(i, set: 1, grade: i < 4 ? 11 : 10);
        Gives(Sheet(new RandomEquipStat()), (Stat.multiplyDamage, 4), (Stat.multiplySkillDuration, .5), (Stat.plusSkillDamage, 4),
            (Stat.multiplySpPlusGet, .25), (Stat.lastMultiplyDamage, .3));
    }

    static void Wear(int place, int set, int grade)
    {
        Items[place].Set.Value = set;
        Items[place].Rare.Value = grade;
    }
}
