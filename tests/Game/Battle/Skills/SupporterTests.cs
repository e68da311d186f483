using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

public class SupporterTests : SkillTest
{
    [Fact]
    public void She_dashes_in_strikes_and_flies_back()
    {
        var supporter = Send(58);
        Run(.2);
        Assert.True(supporter.X > Heroine.x + 3.5f);
        Assert.Equal(0, Struck());
        Run(.2);
        Assert.Equal(5, Struck());
        Assert.Equal(70, Enemies.currentWave[0].armor);
        Assert.Equal(.2f, Buffs.GetBuffValue(BuffTypes.Damage));
        Run(1);
        Assert.Equal((true, Heroine.x - 6), (supporter.isOut, supporter.X));
        Run(.3);
        Assert.False(supporter.isOut);
    }

    [Fact]
    public void Nobody_strikes_an_empty_field_or_after_she_was_called_back()
    {
        Send(3);
        Heroine.StopSubAttack();
        Run(1);
        Assert.Equal(0, Struck());

        Send(16);
        Enemies.ClearEnemies();
        Run(1);
        Assert.Equal(0, Buffs.GetBuffValue(BuffTypes.Damage));
    }

    [Fact]
    public void Supporter_2_strikes_the_front_as_often_as_there_are_enemies_up_to_three()
    {
        MeetEnemies(2);
        Enemies.currentWave[0].hp = 1;
        Send(2);
        Run(.5);
        Assert.Single(Enemies.currentWave);
        Assert.Equal(1, Struck());
    }

    [Fact]
    public void Supporter_7_wears_armor_down_for_good()
    {
        for (int strike = 0; strike < 2; strike++)
        {
            Send(7);
            Run(6);
        }
        Assert.Equal(100 * .97f * .97f, Enemies.currentWave[4].armor, 3);
    }

    [Fact]
    public void Supporter_15_strikes_later_than_the_others()
    {
        Send(15);
        Run(.5);
        Assert.Equal((0, 0), (Struck(), Buffs.GetBuffValue(BuffTypes.Accuracy)));
        Run(.1);
        Assert.Equal((1, .15f), (Struck(), Buffs.GetBuffValue(BuffTypes.Accuracy)));
    }

    /// <summary>Through the gauge, as in play.</summary>
    SubAttack Send(int heroine)
    {
        Data.subCharacterEquipArr[0].Value = heroine;
        Heroine.ResetGauges();
        Heroine.atkCurrentCount[3] = 100;
        Fire();
        return Heroine.subAttacks[0];
    }
}
