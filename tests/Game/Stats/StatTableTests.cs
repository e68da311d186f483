using System.Globalization;
using Tarnwick.Game.Data;

namespace Tarnwick.Game.Stats;

public class StatTableTests : StatTest
{
    /// <summary>Every table as long as the saved values that it is read with.</summary>
    [Fact]
    public void Tables_and_saved_values_fit_each_other()
    {
        Assert.Equal(Player.weaponLevel.Length, EquipmentStats.Weapons.Length);
        Assert.Equal(Player.ringLevel.Length, EquipmentStats.Rings.Length);
        Assert.Equal(Player.abilityEffects.Length, Rows("ability-effects"));
        Assert.Equal(Player.essenceLevel.Count(), Rows("essence-chapters"));
        Assert.Equal(Player.presetForgeList[0].Length, Rows("forge-slots"));
        Assert.Equal(
            Player.characterCollectionList.Length + Player.skillCollectionList.Length + Player.equipmentCollectionList.Length,
            Rows("collections"));
        Assert.Equal(Player.orbSlot.Length * 5, Rows("stats-orb-slots"));
        Assert.Equal(Enum.GetValues<CharacterTeam>().Length, Rows("teams"));
        Assert.Equal(3 * 10, Rows("seals"));

        static int Rows(string table) => GameTable.Open($"{table}.csv").Rows.Count;
    }

    /// <summary>What a heroine's card promises is what owning her gives.</summary>
    [Fact]
    public void Owned_heroines_give_what_is_shown()
    {
        var statOfWord = new Dictionary<string, Stat>();
        foreach (var info in CharacterInfoManager.instance.characters)
        {
            Player.characterUnlockArr[info.index].Value = 1;
            var stats = Sheet(new CharacterOwnStats());
            Player.characterUnlockArr[info.index].Value = 0;
            if (info.ownEffectValue == "")
            {
                Gives(stats);
                continue;
            }
            double shown = double.Parse(info.ownEffectValue.TrimEnd('%'), CultureInfo.InvariantCulture) / 100;
            var given = Enum.GetValues<Stat>().Single(stat => stat >= Stat.originalPlusDamage && stats[stat] != 0);
            Gives(stats, (given, shown));
            Assert.Equal(given, statOfWord.GetValueOrDefault(info.ownEffectText, given));
            statOfWord[info.ownEffectText] = given;
        }
        Assert.Equal(statOfWord.Count, statOfWord.Values.Distinct().Count());
    }
}
