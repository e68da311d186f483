using Tarnwick.Game.Stats;
using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Battle;

public class EquippedSkillTests : SkillTest
{
    const int Fate = 8;

    [Fact]
    public void A_stage_begins_with_all_skills_ready_and_the_next_volley_casts_them()
    {
        Equip(0, 9);
        Skills.DisposeSkillAll();
        Skills.InitSkillAll(true);
        Assert.Equal([0, 0], Cooldowns(0, 1));

        Volley();
        Assert.Equal([15, 10], Cooldowns(0, 1));
        Assert.Equal(.05f + .02f * 5, Buffs.GetBuffValue(BuffTypes.Damage), 4);
        Run(3.1);
        Assert.Equal(0, Buffs.GetBuffValue(BuffTypes.Damage));
        Assert.Equal(11.9f, Cooldowns(0).Single(), 1);
    }

    [Fact]
    public void A_new_skill_cools_down_first_and_only_casts_are_hastened()
    {
        Buffs.AddBuff(BuffTypes.SkillCooldown, .5f);
        Equip(12);
        Volley();
        Assert.Equal([30], Cooldowns(0));
        Skills.cooltimeSlots[0].cooldown = 0;
        Volley();
        Assert.Equal([20], Cooldowns(0));
    }

    [Theory]
    [InlineData(1, 10, BuffTypes.Accuracy, .3f)]
    [InlineData(5, 20, BuffTypes.CriticalPercent, .45f)]
    [InlineData(19, 20, BuffTypes.AttackRange, 2.3f)]
    [InlineData(16, 20, BuffTypes.Accuracy, -.1f)]
    [InlineData(18, 20, BuffTypes.AttackRange, 2)]
    [InlineData(21, 20, BuffTypes.Damage, 1.5f)]
    [InlineData(21, 20, BuffTypes.StaminaRecoveryTime, .3f)]
    [InlineData(23, 20, BuffTypes.Damage, 0)]
    [InlineData(23, 20, BuffTypes.ContinuousAttack, 1.5f)]
    public void Skills_give_more_with_their_level(int skill, int level, BuffTypes kind, float value)
    {
        Data.skillLevel[skill].Value = level;
        Skills.SetSkill(0, skill);
        Skills.cooltimeSlots[0].cooldown = 0;
        Volley();
        Assert.Equal(value, Buffs.GetBuffValue(kind) + Buffs.GetBuffValue_Plus(kind), 4);
        Skills.SetSkill(0, -1);
        Run(6);
        Assert.Equal(0, Buffs.GetBuffValue(kind) + Buffs.GetBuffValue_Plus(kind));
    }

    [Fact]
    public void A_new_cast_takes_the_place_of_one_that_still_works()
    {
        Equip(12);
        foreach (int _ in new[] { 1, 2 })
        {
            Skills.cooltimeSlots[0].cooldown = 0;
            Volley();
            Run(2);
        }
        Assert.Equal(.35f, Buffs.GetBuffValue(BuffTypes.AttackSpeed), 4);
        Run(1.1);
        Assert.Equal(0, Buffs.GetBuffValue(BuffTypes.AttackSpeed));
    }

    [Fact]
    public void Skills_that_stack_grow_with_ten_volleys_of_a_stage()
    {
        Equip(20, 17);
        for (int volley = 1; volley <= 12; volley++)
        {
            Volley();
            Assert.Equal(.045f * Math.Min(volley, 10), Buffs.GetBuffValue(BuffTypes.AttackSpeed), 4);
        }
        Assert.Equal(.45f, Buffs.GetBuffValue(BuffTypes.Damage), 4);
        Skills.InitSkillAll(true);
        Assert.Equal(0, Buffs.GetBuffValue(BuffTypes.Damage));
    }

    [Fact]
    public void Skill_3_loads_shots_while_she_fires()
    {
        Data.skillLevel[3].Value = 20;
        Skills.SetSkill(0, 3);
        Skills.cooltimeSlots[0].cooldown = 0;
        Buffs.AddBuff(BuffTypes.StaminaMax, 25f / Sheet.GetStaminaMax() - 1);
        Sheet.SetStamina(0);
        Volley();
        int[] loaded = [.. Enumerable.Range(0, 5).Select(_ =>
        {
            Run(.65);
            return Sheet.GetStamina();
        })];
        Assert.Equal([2, 5, 7, 10, 10], loaded);
    }

    [Fact]
    public void With_skill_16_shots_are_free_for_a_while()
    {
        Equip(16);
        Skills.cooltimeSlots[0].cooldown = 0;
        Volley();
        Assert.True(Heroine.isRecoveryBuff);
        Run(4.1);
        Assert.False(Heroine.isRecoveryBuff);
    }

    [Fact]
    public void With_skill_15_each_kill_brings_the_others_closer()
    {
        Data.skillLevel[15].Value = 10;
        Equip(15, 0, 9, 12);
        Skills.SetSkillFate(0, 15);
        (Skills.cooltimeSlots[1].cooldown, Skills.cooltimeSlots[2].cooldown, Skills.cooltimeSlots[3].cooldown) = (5, .3f, 0);
        GlobalEventModule.EmitEvent(InGameEvent.OnEnemyKilled);
        Assert.Equal(4.2f, Skills.cooltimeSlots[1].cooldown, 4);
        Assert.True(Skills.cooltimeSlots[2].cooldown < 0);
        Assert.Equal(0, Skills.cooltimeSlots[3].cooldown);
    }

    [Fact]
    public void A_skill_can_work_for_the_preset_and_for_fate_at_once()
    {
        Equip(0);
        Skills.SetSkillFate(1, 0);
        Skills.InitSkillAll(true);
        Volley();
        Assert.Equal(.3f, Buffs.GetBuffValue(BuffTypes.Damage), 4);
        Assert.Equal(15, Skills.cooltimeSlots[Fate + 1].cooldown);
        Run(3.1);
        Assert.Equal(0, Buffs.GetBuffValue(BuffTypes.Damage));
    }

    [Fact]
    public void A_preset_changes_at_once_on_a_normal_stage_and_after_a_question_elsewhere()
    {
        Equip(4, 1);
        Skills.SetSkillFate(0, 4);
        Skills.SetPreset(1);
        Assert.Equal(.2f, Buffs.GetBuffValue(BuffTypes.Damage), 4);
        Assert.Equal(0, Buffs.GetBuffValue(BuffTypes.Accuracy));
        Data.skillInventory[0][2].Value = 12;

        Enemies.SetDungeonType(DungeonType.NORMAL_BOSS);
        var boxes = RunningGame.Current.Get<MessageBoxes>();
        Skills.SetPreset(0);
        boxes.Press(boxes.Open[0], boxes.Open[0].Buttons[1]);
        Assert.Equal((1, DungeonType.NORMAL_BOSS), (Data.skillPresetIndex.Value, Enemies.dungeonType));
        Skills.SetPreset(0);
        boxes.Press(boxes.Open[0], boxes.Open[0].Buttons[0]);
        Assert.Equal((0, DungeonType.NORMAL), (Data.skillPresetIndex.Value, Enemies.dungeonType));
        Assert.Equal(.4f, Buffs.GetBuffValue(BuffTypes.Damage), 4);
        Assert.Equal([0], Cooldowns(2));
    }

    /// <summary>From the first place on, at level 5 where they have none.</summary>
    void Equip(params int[] skills)
    {
        for (int place = 0; place < skills.Length; place++)
        {
            var level = Data.skillLevel[skills[place]];
            level.Value = Math.Max(level.Value, 5);
            Skills.SetSkill(place, skills[place]);
        }
    }

    float[] Cooldowns(params int[] places) => [.. places.Select(place => Skills.cooltimeSlots[place].cooldown)];
}
