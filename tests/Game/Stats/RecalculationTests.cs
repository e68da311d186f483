using static Tarnwick.Game.Core.GlobalEventModule_EventNames;

namespace Tarnwick.Game.Stats;

public class RecalculationTests : StatTest
{
    [Fact]
    public void The_same_player_gets_the_same_sheet_again()
    {
        MakeStrong();
        PlayerStatManager.instance.CalcStat();
        double[] first = Values();
        PlayerStatManager.instance.CalcStat();
        Assert.Equal(first, Values());

        static double[] Values() => [.. Enum.GetValues<Stat>().Select(static stat => PlayerStatManager.statData[stat])];
    }

    [Fact]
    public void A_change_is_told_once_to_the_magazine_and_keeps_its_shots()
    {
        PlayerStatManager.statData.SetStamina(4);
        int told = 0;
        GlobalEventModule.AddEvent(PlayerStat.OnMagazineChanged, _ => told++);
        Player.equippedWeapon.Value = 23;
        GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
        Assert.Equal((1, 4, 166), (told, PlayerStatManager.statData.GetStamina(), PlayerStatManager.statData.GetStaminaMax()));
    }

    [Fact]
    public void A_new_stage_fills_the_magazine_with_the_buffs_that_still_run()
    {
        PlayerStatBuffManager.instance.AddBuff(BuffTypes.StaminaMax, .5f);
        PlayerStatManager.instance.InitStat();
        PlayerStatBuffManager.instance.ClearBuff();
        Assert.Equal((24, 16), (PlayerStatManager.statData.GetStamina(), PlayerStatManager.statData.GetStaminaMax()));
    }

    [Fact]
    public void From_the_first_stage_on_it_is_the_sheet_of_who_has_signed_in()
    {
        PlayerStatManager.instance.CalcStat();
        RunningGame.Current.Put(new DB_PlayerGameData());
        PlayerStatManager.instance.InitStat();
        Player.equippedCharacter.Value = Wizard;
        Player.fateLevel.Value = Player.southTeamLevel.Value = 100;
        GlobalEventModule.EmitEvent(PlayerStat.OnStatChanged);
        var stats = PlayerStatManager.statData;
        Assert.Equal((1, 1, 13 * 2 * 2), (stats[Stat.plusVardolinItem], stats[Stat.multiplyDamage], stats.GetDamage()));
    }

    [Fact]
    public void Recalculating_allocates_nothing()
    {
        MakeStrong();
        for (int i = 0; i < 3; i++) PlayerStatManager.instance.CalcStat();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 10; i++) PlayerStatManager.instance.CalcStat();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>A little of everything.</summary>
    static void MakeStrong()
    {
        Player.fateLevel.Value = 120;
        Player.petGrade.Value = 10;
        Player.equippedWeapon.Value = Player.equippedRing.Value = 27;
        Player.fightSetOnOff.Value = 1;
        Set(Player.subCharacterEquipArr, 1, 2, 3, 4);
        foreach (var values in new[] { Player.weaponLevel, Player.ringLevel, Player.weaponAwakening, Player.characterUnlockArr, Player.characterCollectionList })
            foreach (var value in values) value.Value = 1;
        foreach (var item in Player.presetForgeList[0]) item.Rare.Value = 11;
        foreach (var level in Player.essenceLevel) level.Value = 10;
    }
}
