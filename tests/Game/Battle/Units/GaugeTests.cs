using Tarnwick.Game.Stats;

namespace Tarnwick.Game.Battle;

public class GaugeTests : FightTest
{
    const int Support = 3;

    readonly ShowReader<ShownCutIn> _cutIns;

    public GaugeTests()
    {
        _cutIns = new(BattleShow.Ins.CutIns);
        (Stats[Stat.attackSpeed], Stats[Stat.staminaMax], Stats[Stat.attackRange]) = (60, 1_000_000, 0);
        Sheet.SetStamina(1_000_000);
        Data.equippedCharacter.Value = 0;
        Fight(DungeonType.NORMAL);
        Face();
    }

    [Theory]
    [InlineData(CharacterClass.Warrior, 100)]
    [InlineData(CharacterClass.Commander, 34)]
    [InlineData(CharacterClass.Wizard, 40)]
    public void Her_class_settles_how_many_volleys_call_the_supporters(CharacterClass heroine, int volleys)
    {
        Data.equippedCharacter.Value = CharacterInfoManager.instance.characters.First(info => info.characterClass == heroine).index;
        Party(110);
        RunUntil(() => Heroine.isSubAttack);
        Assert.Equal(volleys, Heroine.volleys);
    }

    [Fact]
    public void Each_supporter_attacks_once_a_round_and_never_beside_herself()
    {
        Party(7, 0, 7, 9);
        Heroine.atkCurrentCount[Support] = 100;
        Run(.6);
        Assert.Equal([7], CutIns());
        Run(1);
        Assert.Equal([9], CutIns());
        Run(1);
        Assert.InRange(Heroine.cooltimeSupport, 4, 5);
        Run(4.6);
        Assert.Equal((false, 0f), (Heroine.isSubAttack, Heroine.cooltimeSupport));
        Assert.Empty(CutIns());
    }

    [Fact]
    public void When_the_same_stage_goes_on_supporters_rest_instead_of_striking_twice()
    {
        Party(7, 9);
        Heroine.atkCurrentCount[Support] = 100;
        Run(.6);
        Enemies.SetDungeonType(DungeonType.NORMAL);
        Heroine.StopSubAttack();
        Run(4);
        Assert.Equal([7], CutIns());
        Heroine.StopSubAttack();
        Run(1.5);
        Assert.Empty(CutIns());
        Assert.InRange(Heroine.atkCurrentCount[Support], 1, 100);
    }

    [Fact]
    public void Another_mode_begins_with_empty_gauges()
    {
        Party(7);
        Run(1);
        Assert.NotEqual(0, Heroine.atkCurrentCount[0]);
        Heroine.skillCoolTimer[0] = 9;
        Enemies.SetDungeonType(DungeonType.NORMAL_BOSS);
        Heroine.StopSubAttack();
        Assert.Equal([0, 0, 0, 0], Heroine.atkCurrentCount);
        Assert.Equal(0, Heroine.skillCoolTimer[0]);
        Heroine.FillSupportForBoss();
        Assert.Equal(1, Heroine.supportFill);
    }

    static void Party(params int[] supporters)
    {
        for (int i = 0; i < supporters.Length; i++) Data.subCharacterEquipArr[i].Value = supporters[i];
    }

    List<int> CutIns()
    {
        var shown = new List<int>();
        while (_cutIns.TryRead(out var cutIn)) shown.Add(cutIn.Character);
        return shown;
    }
}
